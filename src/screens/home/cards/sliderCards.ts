/*
 * Turns the member's report and the wallet's purses into the slider's cards. Purses that are null
 * are still loading, while a purse missing from a list that has come counts as 0. Balances leave
 * here without grouping; the card adds the commas when it draws.
 */
import type { ImageSourcePropType } from 'react-native';
import { inLanguage } from '../../../i18n/i18n';
import type { WalletPurse } from '../../../store/ewalletSlice';
import type { CustomerDetails, MemberReport } from '../../../store/userSlice';
import { Images } from '../../../theme/images';

export type SliderCard = {
  art: ImageSourcePropType;
  isLoading: boolean;
  value: string;
  /**
   * Also the card's key in the slider and the id by which its purse is found, so no two cards may
   * share one.
   */
  unit: WalletPurse['id'];
};

const { casinoCards, cirraCards } = Images.rewardCards;
const CASINO_LINE = '1';
const CASINO_TIERS = [casinoCards.classic, casinoCards.silver, casinoCards.gold, casinoCards.platinum];
const PARK_TIERS = [cirraCards.cirraClassic, cirraCards.cirraSilver, cirraCards.cirraGold];

export function pointsCardArt(report: Partial<MemberReport>) {
  const tiers = report.CustomerCardTypeCategory === CASINO_LINE ? CASINO_TIERS : PARK_TIERS;
  // Tiers count from 1. A rank that is missing, 0 or no number, such as "gold", becomes 1. A rank
  // past the end, such as 4 on the three park tiers, finds no art and gets the English
  // cirraClassic card.
  const tier = Number(report.CustomerTierPointRank) || 1;
  const art = tiers[tier - 1];
  return art ? inLanguage(art.en, art.mandarin) : cirraCards.cirraClassic.en;
}

const amountOf = (purses: WalletPurse[] | null, id: WalletPurse['id']) =>
  purses?.find((purse) => purse.id === id)?.amount;

const purseCard = (
  art: ImageSourcePropType,
  unit: WalletPurse['id'],
  purses: WalletPurse[] | null,
): SliderCard => ({
  art,
  unit,
  value: String(Number(amountOf(purses, unit)) || 0),
  isLoading: !purses,
});

/** The member's points card; between the cash and the treats purse when the member has a wallet. */
export function sliderCards(
  { REPORT: report }: Pick<CustomerDetails, 'REPORT'>,
  { hasWallet, purses }: { hasWallet: boolean; purses: WalletPurse[] | null },
): SliderCard[] {
  // Undefined without a wallet, while the purses load and when they lack VP; in all three cases
  // the report's balance is shown.
  const pointsInWallet = hasWallet ? amountOf(purses, 'VP') : undefined;
  const points: SliderCard = {
    art: pointsCardArt(report),
    unit: 'VP',
    value: pointsInWallet === undefined ? String(report.VP ?? '') : String(Number(pointsInWallet)),
    isLoading: !report.CustomerCardTypeCategory,
  };
  if (!hasWallet) return [points];
  // The slider starts at index 1 when there are several cards, so the points have to stay second.
  return [
    purseCard(Images.zinCards.zinCash, 'ZC', purses),
    points,
    purseCard(Images.zinCards.zinTreats, 'ZT', purses),
  ];
}
