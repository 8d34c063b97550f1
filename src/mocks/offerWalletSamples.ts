/* Answers of the voucher system: the offers that a member may redeem, and the benefits that each one grants. */

const PICTURE = 'https://images.resort.example/offers/offer.jpg';

/** The month in which the offers of an event end, and the event's benefit. */
const EVENTS = {
  ROOM1: { EndDate: '30/8/2018 11:59:00 PM', benefit: 'ONE FREE BREAKFAST', benefitZH: '免费早餐一份' },
  DINE2: { EndDate: '30/6/2018 11:59:00 PM', benefit: 'ONE FREE LUNCH', benefitZH: '免费午餐一份' },
  SHOW3: { EndDate: '30/6/2018 11:59:00 PM', benefit: 'ONE FREE SEAT', benefitZH: '免费座位一个' },
  RIDE4: { EndDate: '30/6/2018 11:59:00 PM', benefit: 'ONE FREE RIDE', benefitZH: '免费乘坐一次' },
};
/**
 * Limits offers to the events above, because `entitlement` looks up the end date there and an
 * unknown code would have none.
 */
type EventCode = keyof typeof EVENTS;

/**
 * An offer takes its `EndDate` from its event, so offers of one event end together. `more` is
 * spread last and may add fields or replace the ones above; left out, it adds nothing. Its type
 * parameter keeps the added fields visible in the result's type.
 */
const entitlement = <More extends object>(
  EventTypeCode: string,
  CategoryId: string,
  EventCode: EventCode,
  more?: More,
) => ({
  EventTypeCode,
  CategoryId,
  AdditionalInfo: 'A TREAT FOR MEMBERS',
  ChDescription: '会员专享优惠',
  Description: 'MEMBERS’ OFFER',
  BenefitSelection: 'N',
  NoOfBEnefitSelection: '0',
  EndDate: EVENTS[EventCode].EndDate,
  TargetOnly: 'N',
  EventCode,
  xmlns: '',
  ImageFileName: PICTURE,
  ChAdditionalInfo: '会员礼遇',
  ...more,
});

const TERMS =
  'VALID FOR THE MEMBER NAMED ON THE CARD ONLY. PLEASE SHOW THE CARD BEFORE YOU ORDER. NOT TO BE COMBINED WITH OTHER OFFERS, NOR EXCHANGED FOR CASH. THE RESORT MAY CHANGE THESE TERMS AT ANY TIME AND WITHOUT NOTICE. SUBJECT TO AVAILABILITY.';

/**
 * One benefit for each event, tied to the offers by `EventCode`. The picture depends on the
 * position in `EVENTS`: the first three get a name that ends in their index, and index 3, now
 * `RIDE4`, gets the one named file. An event inserted before it would shift these pictures.
 */
const benefits = Object.entries(EVENTS).map(([EventCode, { benefit, benefitZH }], at) => ({
  PromotionBenefitCode: `${EventCode}A`,
  EventCode,
  PromotionBenefitDesc: `[INFO] ${benefit}`,
  PromotionBenefitChDesc: benefitZH,
  Condition: TERMS,
  ConditionCh: '仅限卡上所示会员使用，不可兑换现金。',
  VoucherValidity: '1 DAY FROM THE DATE OF ISSUANCE',
  ImageFileName: at === 3 ? 'F&B_Mass.png' : `20180601120000000${at}.jpg`,
  EarnPoints: 'False',
  EarnPointValue: '0.00',
  DeductPoint: 'False',
  DeductPointType: '0',
  DeductPointValue: '0.00',
  DeductionPointValue: '0',
  AwardPoint: 'False',
  AwardPointType: '0',
  AwardPointValue: '0.00',
  DeductCredit: 'False',
  DeductCreditType: '0',
  DeductCreditValue: '0.00',
  DeductionCreditValue: '0',
  AwardCredit: 'False',
  AwardCreditType: '0',
  AwardCreditValue: '0.00',
  xmlns: '',
}));

/**
 * Here a text is wrapped in an object, not in a one-element list as in the booking engine's
 * answers.
 */
const status = (CDATA: string) => ({ xmlns: '', CDATA });

/**
 * Puts the offers into the voucher system's nesting. Whatever offers it is given, the answer holds
 * the same list of four benefits, so several offers can point to one of them.
 */
const answerWith = <Offer>(offers: Offer[]) => ({
  FindPromotionEntitlementsResponse: {
    xmlns: 'http://vouchers.resort.example/',
    FindPromotionEntitlementsResult: {
      FindPromotionEntitlements: {
        Status: { StatusDescription: status('OK'), StatusCode: status('0') },
        PEList: { Response: offers },
        PBList: { Response: benefits },
      },
    },
  },
  isSuccessful: true,
});

/**
 * Eight offers of one type in five categories. The first five share the event `ROOM1`; the last
 * four share a category and differ in their event. None has `Entitlements`.
 */
export const OFFER_WALLET_CATEGORY_RESPONSE = answerWith([
  entitlement('FREEG', 'FGCAT002', 'ROOM1'),
  entitlement('FREEG', 'FGCAT003', 'ROOM1'),
  entitlement('FREEG', 'FGCAT004', 'ROOM1'),
  entitlement('FREEG', 'ERCAT01', 'ROOM1'),
  entitlement('FREEG', 'FGCAT005', 'ROOM1'),
  entitlement('FREEG', 'FGCAT005', 'DINE2'),
  entitlement('FREEG', 'FGCAT005', 'SHOW3'),
  entitlement('FREEG', 'FGCAT005', 'RIDE4'),
]);

/**
 * Numbers the lines from 100, so `lines(2)` ends in 10042100 and 10042101. The fields of `more`
 * are copied into each line.
 */
const lines = (count: number, more = {}) =>
  Array.from({ length: count }, (_, at) => ({ description: `SET MEAL - 10042${100 + at}`, ...more }));
/**
 * Goes only to the lines of the two `FREEG-multiple` offers.
 */
const served = { subDescription: '11 AM TO 3 PM' };
/**
 * Tier 2, for example, has a `vpValue` of 20 and a discount of 50, found at index 1. The two
 * `TierBenefit` offers below fall between tiers: an `EarnedVP` of 26 is past 10 and 20 but short
 * of 30, and 13 is past the first alone.
 */
const tiers = [1, 2, 3].map((tier) => ({
  description: `MILESTONE - 10042${200 + tier}`,
  vpValue: tier * 10,
  discount: [25, 50, 100][tier - 1],
}));

/** One offer of each kind that the offer wallet knows. */
export const OFFER_WALLET_JSON = answerWith<object>([
  entitlement('FREEG-single', 'FGCAT002', 'ROOM1', { Entitlements: lines(1) }),
  entitlement('VPOffer', 'FGCAT002', 'ROOM1', { Entitlements: lines(2) }),
  entitlement('FREEG-single', 'FGCAT002', 'ROOM1', { Entitlements: lines(1), isRedeemed: true }),
  entitlement('FREEG-multiple1', 'FGCAT003', 'ROOM1', { Entitlements: lines(2, served) }),
  entitlement('FREEG-multiple2', 'FGCAT004', 'ROOM1', { Entitlements: lines(3, served) }),
  entitlement('EarnVP', 'ERCAT01', 'ROOM1', { Entitlements: lines(1), isActive: false, EarnPointValue: '8' }),
  entitlement('EarnVP', 'FGCAT005', 'ROOM1', {
    Entitlements: lines(1),
    isActive: true,
    EarnPointValue: '8',
    EarnedPoints: '3',
  }),
  entitlement('EarnVPAndSpend', 'FGCAT005', 'DINE2', { isActive: true }),
  entitlement('TierBenefit', 'FGCAT005', 'SHOW3', { Entitlements: tiers, isActive: false, EarnedVP: 26 }),
  entitlement('TierBenefit', 'FGCAT005', 'RIDE4', { Entitlements: tiers, isActive: true, EarnedVP: 13 }),
]);
