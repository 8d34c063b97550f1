import dayjs, { type Dayjs } from 'dayjs';

const yearsAgo = (years: number) => dayjs().startOf('day').subtract(years, 'year').toDate();

/** The dates of birth that members can have: they are of age. */
export const birthDateBounds = () => ({ minimumDate: yearsAgo(100), maximumDate: yearsAgo(18) });

/** The day on which a date picker opens: the one that is held, or the latest where there is none that can be picked. */
export const openingDate = (
  held: Dayjs | null,
  { minimumDate, maximumDate }: { minimumDate: Date; maximumDate: Date },
) => (held && !held.isBefore(minimumDate) && !held.isAfter(maximumDate) ? held.toDate() : maximumDate);
