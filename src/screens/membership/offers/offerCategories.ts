import { shownLanguage } from '../../../i18n/i18n';
import type { InEachLanguage } from '../../../i18n/languages';
import { OFFER_WALLET_JSON } from '../../../mocks/offerWalletSamples';
import { isTrue } from '../../../utils/isTrue';
import { listOf, plainRows } from '../../../utils/requests/plainValues';
import type { OfferCard, OfferCardType, OfferRecord, PromotionBenefit } from './offerRecords';

type OfferSection = { title: string; details: OfferCard[] };
export type CategoryName = 'available' | 'redeemed' | 'utilized';
export type OfferSections = Record<CategoryName, OfferSection>;
export type OfferWalletCategories = { categories: OfferSections };

export type VoucherInquiry = { EVoucher?: unknown };

type ResponseList = { Response?: unknown } | { Response?: unknown }[];
type PromotionEntitlements = { PEList?: ResponseList; PBList?: ResponseList };

/** A `result` of 0 says that there is nothing. */
export type EntitlementResult = { FindPromotionEntitlements?: PromotionEntitlements; result?: unknown };

/** What can be redeemed, in the form of the service's own reply; an empty list when there is nothing. */
export type EntitlementResponse =
  | []
  | {
      FindPromotionEntitlementsResponse?: {
        FindPromotionEntitlementsResult?: EntitlementResult;
      };
      isSuccessful?: unknown;
      /** The service broke down. */
      Fault?: unknown;
    };

/** The benefits of an event, out of a list or of a record that numbers them: "0", "1" and so on. */
export function getPromotionBenefit(
  benefits: { readonly [position: number]: PromotionBenefit },
  eventCode?: string,
) {
  const found: PromotionBenefit[] = [];
  for (let position = 0; benefits[position]; position += 1)
    if (String(benefits[position].EventCode) === String(eventCode)) found.push(benefits[position]);
  return found;
}

const recordsOf = <Row>(list?: ResponseList) =>
  plainRows<Row>(listOf<{ Response?: unknown }>(list)[0]?.Response);

function availableOffers(response: EntitlementResponse): OfferCard[] {
  if (Array.isArray(response) || response.Fault) return [];
  const answer = response.FindPromotionEntitlementsResponse?.FindPromotionEntitlementsResult;
  const found = answer?.FindPromotionEntitlements;
  const benefits = recordsOf<PromotionBenefit>(found?.PBList);
  return recordsOf<OfferRecord>(found?.PEList).map((offer) => ({
    ...offer,
    Entitlements: plainRows(offer.Entitlements),
    OfferCardType: 'findPromotionEntitlements',
    ExtraDescription: getPromotionBenefit(benefits, offer.EventCode),
  }));
}

const voucherCards = (vouchers: unknown, OfferCardType: OfferCardType): OfferCard[] =>
  plainRows<OfferRecord>(vouchers)
    .filter((voucher) => Object.keys(voucher).length > 0)
    .map((voucher) => ({ ...voucher, OfferCardType }));

const TITLES: Record<CategoryName, InEachLanguage> = {
  available: { en: 'Available', mandarin: '可兑换' },
  redeemed: { en: 'Redeemed', mandarin: '已兑换' },
  utilized: { en: 'Utilized', mandarin: '已使用' },
};

/** The sections of the offer wallet: what the member may redeem, has redeemed and has used. */
export const getOfferWalletCategoryDetailsNoEarnRedeem = (
  entitlements: EntitlementResponse,
  history: unknown,
  inquiry: VoucherInquiry | [],
): OfferWalletCategories => ({
  categories: {
    available: { title: TITLES.available[shownLanguage()], details: availableOffers(entitlements) },
    redeemed: {
      title: TITLES.redeemed[shownLanguage()],
      details: voucherCards('EVoucher' in inquiry && inquiry.EVoucher, 'evoucherInquiry'),
    },
    utilized: {
      title: TITLES.utilized[shownLanguage()],
      details: voucherCards(history, 'evoucherInquiryHistory'),
    },
  },
});

/**
 * The same while the resort lets members redeem earned points, whose offers have no sections of their own. An answer
 * that failed gives no sections; a call without one reads the recorded answer.
 */
export function getOfferWalletCategoryDetails(
  entitlements: EntitlementResponse | null = OFFER_WALLET_JSON as EntitlementResponse,
  history: unknown = [],
  inquiry: VoucherInquiry | [] = [],
): { categories: Partial<OfferSections> } {
  const hasFailed =
    !entitlements ||
    Array.isArray(entitlements) ||
    !isTrue(entitlements.isSuccessful) ||
    !!entitlements.Fault;
  return hasFailed
    ? { categories: {} }
    : getOfferWalletCategoryDetailsNoEarnRedeem(entitlements, history, inquiry);
}
