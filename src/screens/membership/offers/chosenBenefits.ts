import { isTrue } from '../../../utils/isTrue';
import type { OfferCard, OfferRecord } from './offerRecords';

/** How many of its benefits an offer lets the member choose; other kinds offer no choice. */
const CHOICES: Record<string, number | undefined> = {
  'FREEG-multiple1': 1,
  TierBenefit2: 1,
  'FREEG-multiple2': 2,
};

/** Only lists of three are shown, to choose from or to read. */
export const LISTED_BENEFITS = 3;

export const choiceOf = ({ EventTypeCode = '', ExtraDescription = [] }: OfferCard) =>
  ExtraDescription.length === LISTED_BENEFITS ? (CHOICES[EventTypeCode] ?? 0) : 0;

/** The codes chosen after a press. A single choice is replaced by the next one, and can't be taken back. */
export function pressBenefit(chosen: readonly string[], code: string, choice: number) {
  if (choice === 1) return [code];
  if (chosen.includes(code)) return chosen.filter((other) => other !== code);
  return chosen.length < choice ? [...chosen, code] : [...chosen];
}

/** An offer for earned points opens once these are enough. */
export const isRedeemedButtonEnabled = ({
  EventTypeCode,
  isActive,
  EarnedPoints,
  EarnPointValue,
}: OfferRecord) =>
  EventTypeCode !== 'EarnVP' || !isTrue(isActive) || Number(EarnedPoints ?? 0) >= Number(EarnPointValue ?? 0);

/** An offer that leaves a choice waits for it; one of two benefits is enough. */
export const canRedeem = (offer: OfferCard, chosen: readonly string[]) =>
  isRedeemedButtonEnabled(offer) && (choiceOf(offer) === 0 || chosen.length > 0);
