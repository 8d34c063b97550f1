import dayjs from 'dayjs';
import { timeCode } from '../../../utils/credentials/timeCode';

/** How long a payment code is good. Its one-time number changes as often. */
export const CODE_SECONDS = 60;

export type WalletKeys = { userkey: string; secretkey: string };

const insertAt = (text: string, position: number, added: string) =>
  text.slice(0, position) + added + text.slice(position);

/** A digit from 1 to 8. */
const getRandomNumber = () => String(1 + Math.floor(Math.random() * 8));

/** The text of the code that merchants and kiosks scan. */
export function customQRCode({ userkey, secretkey }: WalletKeys, now: Date) {
  const date = dayjs(now);
  const first = getRandomNumber();
  const marked = insertAt(insertAt(String(userkey), 8, first), 17, getRandomNumber());
  const number = timeCode(secretkey.replaceAll('=', ''), now, CODE_SECONDS);
  return [date.format('YY'), first, number, date.format('MM'), marked, date.format('DD')].join('');
}
