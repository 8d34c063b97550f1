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

type Fields = Record<string, unknown>;

const toPlain = (field: unknown) => (Array.isArray(field) ? field[0] : field);

/** The service sends a value as it is or as the only element of a list. Here it becomes plain. */
export function plainRecord(record: object): Fields {
  const fields = Object.entries(record).map(([name, field]) => [
    name,
    name === 'Entitlements' ? listOf(field).map(plainRecord) : toPlain(field),
  ]);
  return Object.fromEntries(fields);
}

/** One record comes without a list around it, and an element without content as an empty text. */
export function listOf(value: unknown): object[] {
  const list = Array.isArray(value) ? value : [value];
  return list.filter((item) => typeof item === 'object' && item !== null);
}
