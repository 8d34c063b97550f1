/*
 * Checks how replies of the service become offers: from a recorded answer, from failed ones, and
 * by matching benefits to events.
 */
import { OFFER_WALLET_JSON } from '../../../mocks/offerWalletSamples';
import {
  type EntitlementResponse,
  getOfferWalletCategoryDetails,
  getPromotionBenefit,
} from './offerCategories';

it('reads a recorded answer, whose offers share their events', () => {
  const offers = getOfferWalletCategoryDetails().categories.available?.details ?? [];
  expect(offers).toHaveLength(10);
  expect(offers.every(({ ExtraDescription }) => ExtraDescription?.length === 1)).toBe(true);
});

it.each([{ Fault: 'down' }, { isSuccessful: false }])('shows no offers of an answer with %p', (failure) => {
  // The failure overrides one field of a good answer, so it alone empties the result.
  const answer = { ...(OFFER_WALLET_JSON as object), ...failure } as EntitlementResponse;
  expect(getOfferWalletCategoryDetails(answer).categories).toEqual({});
});

it('finds the benefits of an event in a record that numbers them', () => {
  // Such a record has no length; the search walks from 0 until a position is missing.
  const [dinner, show, spa] = ['E1', 'E2', 'E1'].map((EventCode) => ({ EventCode }));
  expect(getPromotionBenefit({ 0: dinner, 1: show, 2: spa }, 'E1')).toEqual([dinner, spa]);
});
