import dayjs from 'dayjs';
import { toCheckInItem, toEventItem, tripDay } from './tripItems';

const atResort = (time: string) => Date.parse(`${time}+08:00`);

it('shows a performance at the resort’s time, whichever system tells of it', () => {
  for (const time of ['2026-01-02T07:30:00', new Date(atResort('2026-01-02T07:30:00')).toISOString()]) {
    const { ProductDate, ProductTime } = toEventItem({ ProductDate: time, ProductTime: time });
    expect(dayjs(ProductDate).format('DD MMM')).toBe('02 Jan');
    expect(dayjs(ProductTime).format('hh:mm a')).toBe('07:30 am');
    expect(tripDay(time)).toBe('2026-01-02');
  }
});

it('has an empty folio for a stay that the hotels don’t know yet', () => {
  const stay = { ProductName: 'Tarrow Hotel', CheckInDate: '2026-01-02T15:00:00' };
  expect(toCheckInItem(stay)).toMatchObject({ FolioID: '', ProductTime: '03:00 PM', desc: 'Check-in' });
  expect(toCheckInItem({ ...stay, FolioID: '7001' }).FolioID).toBe('7001');
});
