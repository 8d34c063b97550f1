import { inLanguage } from '../../../i18n/i18n';
import type { OfferCard, OfferRecord, PromotionBenefit } from './offerRecords';

export const offerTitle = ({ Description, ChDescription, DescriptionChi }: OfferRecord) =>
  inLanguage(Description, ChDescription || DescriptionChi) || Description || '';

export const offerCode = ({ EventCode, RefNo }: OfferRecord) => EventCode || RefNo || '';

export const offerInfo = ({ AdditionalInfo, ChAdditionalInfo }: OfferRecord) =>
  inLanguage(AdditionalInfo, ChAdditionalInfo) || AdditionalInfo;

export const benefitText = ({ PromotionBenefitDesc, PromotionBenefitChDesc }: PromotionBenefit) =>
  inLanguage(PromotionBenefitDesc, PromotionBenefitChDesc) || PromotionBenefitDesc || '';

/** The terms of an offer are those of its last benefit; a voucher has its own, with a tab before each point. */
export function retriveConditions({ ExtraDescription, Conditions, ConditionsChi }: OfferCard) {
  if (ExtraDescription) {
    const benefit = ExtraDescription.at(-1);
    return inLanguage(benefit?.Condition, benefit?.ConditionCh) ?? '';
  }
  const conditions = Conditions ? inLanguage(Conditions, ConditionsChi) : '';
  return (conditions ?? '').replaceAll('.\t', '. \n\n • ');
}

const DAY = 24 * 3600_000;

/** Null when the offer doesn't tell its end. */
export function daysLeft({ EndDateInFormat }: OfferRecord, now = Date.now()) {
  const end = new Date(EndDateInFormat ?? '').getTime();
  return Number.isNaN(end) ? null : Math.ceil(Math.max(0, end - now) / DAY);
}
