/*
 * Checks when a content page offers to book, and which search its product leads to. Both tables
 * call plain functions, so no screen or engine is needed.
 */
import { canBook, hotelSearchParams } from './contentDetail';

it.each([
  [{ callToProductModel: { type: '1' } }, true],
  [{ callToAction: 1, callToProductModel: { type: '6' } }, true],
  [{ callToAction: 0, callToProductModel: { type: '1' } }, false],
  [{ callToAction: '0', callToProductModel: { type: '1' } }, false],
  [{ callToAction: '', callToProductModel: { type: '1' } }, false],
  [{ callToAction: 1, callToProductModel: { type: '7' } }, false],
  [{ callToAction: 1 }, false],
])('%j offers to book: %s', (detail, isOffered) => {
  expect(canBook(detail)).toBe(isOffered);
});

// The first case leaves `ppid` uncompared. A plan counts only beside a hotel, so '7' alone is
// dropped and the hotel list isn't skipped.
it.each([
  ['a code alone', { promocode: 'SUNNY25' }, { skipHotelList: true, promoCode: 'SUNNY25', hotelID: '' }],
  ['a plan of a hotel', { bookingID: '12', ppid: '7' }, { skipHotelList: true, ppid: '7', hotelID: '12' }],
  ['a hotel alone', { bookingID: '12' }, { skipHotelList: true, ppid: '', hotelID: '12' }],
  ['a plan without a hotel', { ppid: '7' }, { skipHotelList: false, ppid: '' }],
])('%s', (_case, product, search) => {
  expect(hotelSearchParams(product, 'Valmora Grand')).toMatchObject({ hotel: 'Valmora Grand', ...search });
});
