/*
 * Turns the lines of `chargeLines` and the two taxes into rows for the table: other charges first,
 * then the requests as one row, then the taxes.
 */
import type { HotelTaxItem } from '../../../store/checkinRecords';
import { type Charges, chargeLines } from '../summary/charges';

type TitleKey =
  | 'early_check_in'
  | 'pre_assigned_room'
  | 'special_request'
  | 'tourismtax_text'
  | 'sustainability_charge_text';

export type CheckinSummaryItem = { title: TitleKey; content: string; price: string; vp?: string };

/**
 * Gives a list so that a missing or zero tax spreads into no row at all.
 */
const taxRow = (title: TitleKey, tax: HotelTaxItem | null): CheckinSummaryItem[] =>
  tax && Number(tax.TotalAmount) > 0
    ? [{ title, content: '', price: tax.TotalAmount, vp: tax.TotalVpAmount }]
    : [];

/** The charges with all special requests in one row, and the taxes among the rest. */
export function summaryRows(charges: Charges, isAutoCheckIn: boolean): CheckinSummaryItem[] {
  const lines = chargeLines(charges, isAutoCheckIn);
  // A request's title is a plain string, while the other lines carry a translation key in
  // `title.key`.
  const requests = lines.filter(({ title }) => typeof title === 'string');
  // The last request with points sets the row's price; without one it reads `0.00` and `0`.
  const priced = requests.findLast(({ points }) => points !== undefined);
  return [
    ...lines.flatMap(({ title, price, points }) =>
      typeof title === 'string' ? [] : [{ title: title.key, content: '', price, vp: points }],
    ),
    ...(requests.length > 0
      ? [
          {
            title: 'special_request' as const,
            content: requests.map(({ title }) => title).join(', '),
            price: priced?.price ?? '0.00',
            vp: priced?.points ?? '0',
          },
        ]
      : []),
    ...taxRow('tourismtax_text', charges.tourismTaxInfo),
    ...taxRow('sustainability_charge_text', charges.sustainabilityChargeInfo),
  ];
}
