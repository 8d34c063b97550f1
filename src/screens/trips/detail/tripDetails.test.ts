/*
 * Checks how a ticket event, once made a trip item by toEventItem, becomes QR codes and labelled
 * rows.
 */
import i18n from '../../../i18n/i18n';
import { toEventItem } from '../../../utils/trips/tripItems';
import { detailRows, qrEntries } from './tripDetails';

const codes = { 'c:string': ['A', 'B'] };

it('encodes the ticket’s bar code where it has one', () => {
  const codesOf = (TPBarCode?: string) =>
    qrEntries(toEventItem({ QrCode: codes, TPBarCode }), i18n.t).map(({ qrCode }) => qrCode);
  expect(codesOf()).toEqual(['A', 'B']);
  // The bar code replaces the text of both codes but not their number, so two entries remain.
  expect(codesOf('123')).toEqual(['123', '123']);
  expect(qrEntries(toEventItem({}), i18n.t)).toEqual([]);
});

it('leaves out what a ticket doesn’t have', () => {
  // A venue of one space counts as absent, and the entrance is trimmed to 2, but the seat keeps
  // its leading space. The date row stays even when empty.
  const event = {
    ProductName: 'Musical',
    ProductType: 'VIP',
    VenueDesc: ' ',
    ShowSeat: ' G1',
    Entrance: ' 2 ',
  };
  expect(detailRows(toEventItem(event), i18n.t).map(({ name, value }) => [name, value])).toEqual([
    ['Name', 'Musical'],
    ['Date & Time', ''],
    ['Type', 'VIP'],
    ['Gate', '2'],
    ['Seat No.', ' G1'],
  ]);
});
