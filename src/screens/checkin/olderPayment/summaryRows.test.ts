/*
 * Gives `summaryRows` an early check-in fee, two requests and one tax that is due, and compares
 * the whole list, its order included.
 */
import type { RoomFeatureOption } from '../../../store/checkinRecords';
import { summaryRows } from './summaryRows';

it('puts the requests in one row, with the price of the one that has one', () => {
  const request = (SelectGroup: string, FeatureDesc: string, Amount: string, VpAmount: string) =>
    ({ SelectGroup, FeatureDesc, Amount, VpAmount }) as RoomFeatureOption;
  // The tourism tax below copies this with a total of `0.00`, so it gets no row.
  const tax = {
    RequestCode: 'SC',
    NoOfNights: '2',
    UnitPrice: '3.00',
    TotalAmount: '6.00',
    TotalVpAmount: '6.00',
  };
  const rows = summaryRows(
    {
      checkinRoomData: null,
      assignedRoomData: { EarlyCheckInCharge: { Amount: 50, RequestCode: 'ECI' }, EarlyCheckInVpCharge: 50 },
      tourismTaxInfo: { ...tax, TotalAmount: '0.00' },
      sustainabilityChargeInfo: tax,
      specialRequestData: [request('1', 'Twin beds', '0', '0'), request('2', 'High floor', '20.00', '20')],
      isRoomAvailable: true,
    },
    false,
  );
  // Both requests are named in `content`, but the price is that of `High floor`, as `Twin beds`
  // costs nothing.
  expect(rows).toEqual([
    { title: 'early_check_in', content: '', price: '50.00', vp: '50' },
    { title: 'special_request', content: 'Twin beds, High floor', price: '20.00', vp: '20' },
    { title: 'sustainability_charge_text', content: '', price: '6.00', vp: '6.00' },
  ]);
});
