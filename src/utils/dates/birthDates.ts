import dayjs from 'dayjs';

const yearsAgo = (years: number) => dayjs().startOf('day').subtract(years, 'year').toDate();

/** The dates of birth that members can have: they are of age. */
export const birthDateBounds = () => ({ minimumDate: yearsAgo(100), maximumDate: yearsAgo(18) });
