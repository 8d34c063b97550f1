import dayjs from 'dayjs';

/** Date and time of a transaction; the present ones when the casino has told none that can be read. */
export function completionTime(text: string | undefined) {
  const told = dayjs(text);
  const time = told.isValid() ? told : dayjs();
  return { date: time.format('DD MMM YYYY'), time: time.format('h:mm a') };
}
