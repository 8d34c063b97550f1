import { OFFER_WALLET_JSON } from '../../../mocks/offerWalletSamples';
import { type EntitlementResponse, getOfferWalletCategoryDetails } from './offerCategories';

it('reads a recorded answer, whose offers share their events', () => {
  const offers = getOfferWalletCategoryDetails().categories.available?.details ?? [];
  expect(offers).toHaveLength(10);
  expect(offers.every(({ ExtraDescription }) => ExtraDescription?.length === 1)).toBe(true);
});

it.each([{ Fault: 'down' }, { isSuccessful: false }])('shows no offers of an answer with %p', (failure) => {
  const answer = { ...(OFFER_WALLET_JSON as object), ...failure } as EntitlementResponse;
  expect(getOfferWalletCategoryDetails(answer).categories).toEqual({});
});
