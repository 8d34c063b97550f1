/*
 * Checks when an offer can be redeemed, by its kind, number of benefits and chosen codes.
 */
import { canRedeem } from './chosenBenefits';
import type { OfferCard } from './offerRecords';

it.each([
  ['FREEG-multiple1', 3, [], false],
  ['FREEG-multiple1', 3, ['A'], true],
  ['FREEG-multiple2', 3, [], false],
  ['FREEG-multiple2', 3, ['A'], true],
  // Nothing is shown to choose from.
  ['FREEG-multiple1', 2, [], true],
  ['FREEG', 3, [], true],
])('an offer of the kind %s with %d benefits and %j chosen: %s', (EventTypeCode, count, chosen, expected) => {
  // None of these kinds is EarnVP, so points never block and the choice alone decides.
  const offer: OfferCard = {
    OfferCardType: 'findPromotionEntitlements',
    EventTypeCode,
    ExtraDescription: Array(count).fill({}),
  };
  expect(canRedeem(offer, chosen)).toBe(expected);
});
