/*
 * Checks what is asked for and what counts as success, using the real store with only the sending
 * of requests replaced. The store keeps its membership data from one test to the next.
 */
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import type { ApiStatus } from '../../../store/apiStatus';
import { HomeActions } from '../../../store/homeSlice';
import { store } from '../../../store/store';
import { forgetOffers, loadOffers, missingOffers, offersToLoad } from './loadOffers';

/**
 * Without earnRedeem, so a load asks for the entitlements once and not twice.
 */
const apiStatus = {
  offerwallet: { vcvs: { active: true }, evoucher: { active: true } },
} as unknown as ApiStatus;

it('shows an answer that tells of no vouchers as none, and asks again on the next visit', () => {
  const held = {
    entitlementData: { result: '0' },
    inquiryData: { success: false, msg: 'No record found' },
    historyData: { success: true, EVoucherInquiryHistoryResponse: {} },
  };
  expect(missingOffers(held, apiStatus)).toEqual([]);
  expect(offersToLoad(held, apiStatus)).toEqual(['inquiryData']);
});

const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
beforeEach(() => void store.dispatch(HomeActions.setApiStatus(apiStatus)));

it('hears each time that there is nothing to redeem', async () => {
  send.mockImplementation(async () => ({ success: true }));
  expect(await loadOffers(store.dispatch, '10045821')).toBe(true);
  // Success is read from a changed reference in the store, so the same empty answer must still
  // replace the earlier one.
  expect(await loadOffers(store.dispatch, '10045821')).toBe(true);
});

it('brings back no redeemed offer with an answer that was asked for before, and calls that no failure', async () => {
  send.mockImplementation(async () => ({ success: true, result: 'offers' }));
  // Not awaited, so that the redemption falls between the request and its answer.
  const earlier = loadOffers(store.dispatch, '10045821');
  forgetOffers(store.dispatch);
  expect(await earlier).toBe(true);
  expect(store.getState().membership.entitlementData).toBeNull();
});
