import { NEVER, NO_DATE, sampleDays } from './engineAnswer';

/** A stay has a row for each night; the month's last day must not be among them. */
function stay(ProductType: string, RefNo: string, month: string, from: number, rates: number[]) {
  const nights = sampleDays(month, from, rates.length + 1);
  return rates.map((rate, at) => ({
    ProductID: ProductType === 'Deluxe Room' ? 'HO100013' : 'HO100011',
    ProductName: 'Brennock Hotel',
    CheckInDate: nights[0],
    CheckOutDate: nights[rates.length],
    Duration: '0',
    ProductTime: '2018-09-04T00:00:00',
    ProductDate: nights[at],
    ProductType,
    ProductRate: String(rate),
    RefNo,
    Currency: 'MYR',
    RowStatus: '7',
  }));
}

const show = (ProductID: string, ProductName: string, day: string, ProductType: string, RefNo: string) => ({
  ProductID,
  ProductName,
  CheckInDate: NEVER,
  CheckOutDate: NO_DATE,
  Duration: '120',
  // Only the time of day counts.
  ProductTime: '2018-09-04T20:00:00',
  ProductDate: `${day}T00:00:00`,
  ProductType,
  ProductRate: '99',
  RefNo,
  Currency: 'MYR',
  RowStatus: '7',
});

const Hotels = [
  ...stay('Standard Room', '10042101AD', '2018-09', 16, [400, 111, 145, 161]),
  ...stay('Deluxe Room', '10042102AD', '2018-09', 7, [106, 450, 450, 450]),
  ...stay('Standard Room', '10042103AD', '2018-10', 14, [95, 106, 95, 95, 95, 95, 145]),
];
// One booking can hold a stay and tickets.
const Events = [
  show('SH102569', 'One Night of Jazz', '2018-12-01', 'VIP', '10042104AD'),
  show('SH102567', 'Lights of the North', '2018-09-17', 'PS2', '10042101AD'),
  show('SH102567', 'Lights of the North', '2018-09-17', 'PS2', '10042102AD'),
];

/** Of "GetValidTransactionHistoryWithSessionID": a member's trips. */
export const ITINERARY_JSON = {
  success: true,
  result: [{ TripCount: Hotels.length + Events.length, Hotels, Events }],
};
