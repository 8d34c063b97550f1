import { createHmac } from 'node:crypto';
import { type Member, members } from '../members/members';
import { BASE32, secretKeyOf, userKeyOf } from './session';

const STEP_SECONDS = 60;

function fromBase32(text: string) {
  const bits = [...text].map((letter) => BASE32.indexOf(letter).toString(2).padStart(5, '0')).join('');
  return Buffer.from((bits.match(/.{8}/g) ?? []).map((byte) => Number.parseInt(byte, 2)));
}

/** The time-based one-time number of RFC 6238, with six digits. */
function oneTimeNumber(key: string, step: number) {
  const counter = Buffer.alloc(8);
  counter.writeUInt32BE(step, 4);
  const mac = createHmac('sha1', fromBase32(key)).update(counter).digest();
  const number = mac.readUInt32BE(mac[mac.length - 1] & 15) & 0x7fffffff;
  return String(number % 1_000_000).padStart(6, '0');
}

/** A code lives for one step, and may have been made late in it. The phone's clock may be a little ahead. */
const isOfNow = (key: string, number: string) => {
  const now = Math.floor(Date.now() / 1000 / STEP_SECONDS);
  return [now - 1, now, now + 1].some((step) => oneTimeNumber(key, step) === number);
};

/** "YYMMDD" on the phone's calendar, which may be a day away from this server's. */
const isOfToday = (day: string) =>
  [-1, 0, 1].some((days) => {
    const date = new Date(Date.now() + days * 24 * 3600_000);
    const parts = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
    return parts.map((part) => String(part).slice(-2).padStart(2, '0')).join('') === day;
  });

const CODE = /^(\d\d)([1-8])(\d{6})(\d\d)(.+)(\d\d)$/;

/**
 * The member whose phone shows a payment code: year, a random digit, the one-time number, month, the member's
 * key with two random digits in it, day. Nobody when it is made up, or older than it may be.
 */
export function ownerOfCode(code: string): Member | undefined {
  const [, year, digit, number, month, marked, day] = CODE.exec(code) ?? [];
  if (!marked || marked[8] !== digit || !isOfToday(year + month + day)) return undefined;
  const key = marked.slice(0, 8) + marked.slice(9, 17) + marked.slice(18);
  const member = members.find((one) => userKeyOf(one) === key);
  return member && isOfNow(secretKeyOf(member), number) ? member : undefined;
}
