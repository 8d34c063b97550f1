/*
 * Feeds raw service answers through `storedOffers`, with `isEarnRedeemOn` false, and checks the
 * sections that come out. The builders below make the three answers the store can hold; `read`
 * fills in voucher answers without vouchers, so that a test names just what it is about.
 */
import i18n from '../../../i18n/i18n';
import type { OfferSections } from './offerCategories';
import { storedOffers } from './storedOffers';

const benefit = (EventCode: string, PromotionBenefitCode: string) => ({ EventCode, PromotionBenefitCode });
/**
 * Wraps each field's value in a list of one, so `EventCode: 'TEA'` becomes `['TEA']`; both shapes
 * must read alike.
 */
const inLists = (record: object) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, [value]]));

/**
 * TEA comes twice and must stay two cards, in this order.
 */
const offers = [
  { EventCode: 'TEA', EarnedVP: 5, Entitlements: [{ vpValue: [10] }] },
  { EventCode: 'RIDE' },
  { EventCode: 'TEA' },
];
/**
 * R3 stands apart from R1 and R2, so the three for RIDE are found by code and not by position.
 * GONE matches no offer and must add no card.
 */
const benefits = [benefit('RIDE', 'R1'), benefit('RIDE', 'R2'), benefit('GONE', 'G1'), benefit('RIDE', 'R3')];

const vouchers = (EVoucher: unknown) => ({
  success: true,
  EVoucherInquiryResponse: { Inquiry: { EVoucherInquiry: { VoucherInquiry: { EVoucher } } } },
});
const none = {
  success: true,
  EVoucherInquiryResponse: { Inquiry: { EVoucherInquiry: { VoucherInquiry: '' } } },
};

const read = (found: object, inquiryData: unknown = none, historyData: unknown = none) =>
  storedOffers({ entitlementData: found, inquiryData, historyData }, false) as OfferSections;

it.each([
  ['lists', { PEList: [{ Response: offers.map(inLists) }], PBList: [{ Response: benefits.map(inLists) }] }],
  ['plain values', { PEList: { Response: offers }, PBList: { Response: benefits } }],
])('reads offers with their benefits from %s', (_, FindPromotionEntitlements) => {
  const { details } = read({ FindPromotionEntitlements }).available;
  expect(details.map(({ EventCode, ExtraDescription }) => [EventCode, ExtraDescription?.length])).toEqual([
    ['TEA', 0],
    ['RIDE', 3],
    ['TEA', 0],
  ]);
  expect(details[0]).toMatchObject({ EarnedVP: '5', OfferCardType: 'findPromotionEntitlements' });
});

it('reads one voucher, several and none', () => {
  const one = vouchers({ RefNo: '1' });
  // The entry without a `RefNo` isn't counted: three entries give two used vouchers. The `result`
  // of '0' below leaves no offers available.
  const several = vouchers([{ RefNo: '1' }, {}, { RefNo: '2' }]);
  const counts = (inquiry: unknown, history: unknown) => {
    const { available, redeemed, utilized } = read({ result: '0' }, inquiry, history);
    return [available, redeemed, utilized].map(({ details }) => details.length);
  };
  expect(counts(one, several)).toEqual([0, 1, 2]);
  expect(counts(none, one)).toEqual([0, 0, 1]);
});

it('names its sections in the shown language', async () => {
  await i18n.changeLanguage('mandarin');
  expect(read({}).available.title).toBe('可兑换');
  await i18n.changeLanguage('en');
});
