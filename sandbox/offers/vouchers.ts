import { randomInt } from 'node:crypto';
import dayjs from 'dayjs';
import type { Member } from '../members/members';
import { type Offer, offers, type Words } from './catalogue';

export type Voucher = {
  event?: string;
  title: Words;
  reference: string;
  serial: string;
  barcode: string;
  endsAt: Date;
  isUsed: boolean;
};

/** A tab begins the next point. */
const conditions: Words = [
  'Show this code at the counter.\tNot valid with other offers.\tNo cash is paid out.',
  '请在柜台出示此代码.\t不可与其他优惠同时使用.\t不可兑换现金.',
];

/** The voucher service writes the day first, with a 12-hour clock. */
export const dayAndTime = (date: Date) => dayjs(date).format('D/M/YYYY h:mm:ss A');

/** The last moment of a day. */
export const endOfDay = (days: number) => dayjs().add(days, 'day').endOf('day').toDate();

const digits = (count: number) => String(randomInt(10 ** count)).padStart(count, '0');

function makeVoucher(title: Words, days: number, more: Partial<Voucher> = {}): Voucher {
  return {
    title,
    reference: `RF${digits(8)}`,
    serial: `SN${digits(10)}`,
    barcode: `EV${digits(12)}`,
    endsAt: endOfDay(days),
    isUsed: false,
    ...more,
  };
}

/** Offers go to card holders who have ever earned points. */
const isOffered = ({ card, pointsHistory }: Member) => !!card && pointsHistory.length > 0;

/** What a member holds before the first redemption: several of each, or one, or nothing. */
function firstVouchers(member: Member) {
  if (!isOffered(member)) return [];
  const breakfast = makeVoucher(['Breakfast at the Market Hall', '市集大厅早餐'], 20);
  if ((member.card?.rank ?? 0) < 3) return [breakfast];
  return [
    breakfast,
    makeVoucher(['A cup of coffee', '咖啡一杯'], -10, { isUsed: true }),
    makeVoucher(['RM 20 off at the souvenir shop', '纪念品店 RM 20 折扣'], 55),
    makeVoucher(['Umbrella for a rainy day', '雨天用伞一把'], -30, { isUsed: true }),
  ];
}

const held = new Map<Member, Voucher[]>();

export function vouchersOf(member: Member) {
  const vouchers = held.get(member) ?? firstVouchers(member);
  held.set(member, vouchers);
  return vouchers;
}

export const resetVouchers = () => held.clear();

/** An event can be redeemed once. */
export function offersOf(member: Member) {
  if (!isOffered(member)) return [];
  const redeemed = new Set(vouchersOf(member).map(({ event }) => event));
  return offers.filter(({ event }) => !redeemed.has(event));
}

/** Gives the member a voucher for each benefit: those that were chosen, else the first ones. */
export function issueVouchers(
  member: Member,
  { event, title, benefits = [], choice }: Offer,
  chosen: string[],
) {
  const wanted = benefits.filter(({ code }) => chosen.includes(code));
  const given = wanted.length ? wanted.slice(0, choice) : benefits.slice(0, choice);
  const titles = given.length ? given.map(({ text }) => text) : [title];
  vouchersOf(member).unshift(...titles.map((words) => makeVoucher(words, 30, { event })));
}

/** As the voucher service tells of it. */
export const voucherRecord = ({ title, reference, serial, barcode, endsAt, isUsed }: Voucher) => ({
  RefNo: reference,
  Description: title[0],
  ChDescription: title[1],
  SerialNo: serial,
  Status: isUsed ? 'Utilized' : 'Issued',
  Barcode: barcode,
  BatchName: title[0],
  ExpiryDate: dayAndTime(endsAt),
  Conditions: conditions[0],
  ConditionsChi: conditions[1],
});
