/** An item of an offer, or a milestone of one that grows with the member's points. */
export type Entitlement = { description?: string; subDescription?: string; vpValue?: number | string };

export type PromotionBenefit = {
  PromotionBenefitCode?: string;
  /** The offer to which it belongs. */
  EventCode?: string;
  PromotionBenefitDesc?: string;
  PromotionBenefitChDesc?: string;
  Condition?: string;
  ConditionCh?: string;
  VoucherValidity?: string;
};

/** What the voucher service tells of an offer, or of a voucher that was issued for one. */
export type OfferRecord = {
  EventTypeCode?: string;
  EventCode?: string;
  RefNo?: string;
  Description?: string;
  ChDescription?: string;
  DescriptionChi?: string;
  AdditionalInfo?: string;
  ChAdditionalInfo?: string;
  SerialNo?: string;
  Status?: string;
  Barcode?: string;
  BatchName?: string;
  EndDate?: string;
  ExpiryDate?: string;
  EndDateInFormat?: string;
  isRedeemed?: unknown;
  ImageFileName?: string;
  /** How many of the benefits the member may choose. */
  NoOfBEnefitSelection?: number | string;
  /** The points programme of the offer is running. */
  isActive?: unknown;
  EarnPointValue?: number | string;
  EarnedPoints?: number | string;
  EarnedVP?: number | string;
  Entitlements?: Entitlement[];
  nextDescription?: string;
  Conditions?: string;
  ConditionsChi?: string;
};

export type OfferCardType = 'findPromotionEntitlements' | 'evoucherInquiry' | 'evoucherInquiryHistory';

/** An entry of the offer wallet. */
export type OfferCard = OfferRecord & {
  OfferCardType: OfferCardType;
  /** The benefits of an offer that can still be redeemed. */
  ExtraDescription?: PromotionBenefit[];
};
