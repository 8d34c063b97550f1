/*
 * Turns a base32 key and a time into a six-digit number, by way of an HMAC over the count of
 * steps.
 */
import { hmac } from '@noble/hashes/hmac.js';
import { sha1 } from '@noble/hashes/legacy.js';

const BASE32 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';

function fromBase32(text: string) {
  // Five bits per letter: "GE" is 00110 and 00100, whose first eight bits make 0x31. Bits left
  // over at the end are dropped.
  const bits = Array.from(text.toUpperCase(), (letter) =>
    BASE32.indexOf(letter).toString(2).padStart(5, '0'),
  ).join('');
  return Uint8Array.from(bits.match(/.{8}/g) ?? [], (byte) => Number.parseInt(byte, 2));
}

/** The time-based one-time number of RFC 6238 for a base32 key: six digits that change with each step. */
export function timeCode(key: string, time: Date, stepSeconds: number) {
  const counter = new DataView(new ArrayBuffer(8));
  // Fills the low half, big-endian; second 59 with steps of 30 gives 1.
  counter.setUint32(4, Math.floor(time.getTime() / 1000 / stepSeconds));
  const mac = hmac(sha1, fromBase32(key), new Uint8Array(counter.buffer));
  // The last four bits choose an offset of 0 to 15, so four bytes always fit into the 20 of the
  // digest.
  const number = new DataView(mac.buffer, mac.byteOffset).getUint32(mac[mac.length - 1] & 15) & 0x7fffffff;
  return String(number % 1_000_000).padStart(6, '0');
}
