import { OFFER_WALLET_JSON } from '../../../mocks/offerWalletSamples';
import { type EntitlementResponse, getOfferWalletCategoryDetailsNoEarnRedeem } from './offerCategories';

it('reads a recorded answer, whose offers share their events', () => {
  const { available } = getOfferWalletCategoryDetailsNoEarnRedeem(
    OFFER_WALLET_JSON as EntitlementResponse,
    [],
    [],
  ).categories;
  expect(available.details).toHaveLength(10);
  expect(available.details.every(({ ExtraDescription }) => ExtraDescription?.length === 1)).toBe(true);
});

it('shows no offers of a service that broke down', () => {
  const answer = { ...(OFFER_WALLET_JSON as object), Fault: 'down' } as EntitlementResponse;
  expect(getOfferWalletCategoryDetailsNoEarnRedeem(answer, [], []).categories.available.details).toEqual([]);
});
