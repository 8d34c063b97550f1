/*
 * Checks which picture the points card gets for a line, a tier and a language, and which cards the
 * slider holds with a wallet, without one and while its purses are still loading.
 */
import i18n from '../../../i18n/i18n';
import type { MemberReport } from '../../../store/userSlice';
import { Images } from '../../../theme/images';
import { toPurses } from '../../../utils/money/purses';
import { pointsCardArt, sliderCards } from './sliderCards';

const { casinoCards, cirraCards } = Images.rewardCards;

it.each([
  ['1', '4', 'mandarin', casinoCards.platinum.mandarin],
  ['1', '0', 'en', casinoCards.classic.en],
  ['2', 'gold', 'mandarin', cirraCards.cirraClassic.mandarin],
  ['2', '3', 'en', cirraCards.cirraGold.en],
  // A tier that its line doesn't have.
  ['2', '4', 'mandarin', cirraCards.cirraClassic.en],
] as const)('draws line %s, tier %s in %s', async (line, tier, language, art) => {
  // The art follows the current language, so this has to come first. The setting outlasts the
  // case, which is why each one sets its own.
  await i18n.changeLanguage(language);
  const report = { CustomerCardTypeCategory: line, CustomerTierPointRank: tier };
  expect(pointsCardArt(report)).toBe(art);
});

const REPORT = { VP: '900', CustomerCardTypeCategory: '2' } as MemberReport;
const cardsWith = (purses: ReturnType<typeof toPurses> | null, hasWallet = true) =>
  sliderCards({ REPORT }, { hasWallet, purses }).map(
    ({ unit, value, isLoading }) => `${isLoading ? '…' : value} ${unit}`,
  );

it('shows the purses around the points, whose balance is then the wallet’s', () => {
  const purses = toPurses([
    { pointType: 'SLCC', amount: 12345 },
    { pointType: 'VP', amount: 125000 },
    { pointType: 'OTHER', amount: 1 },
  ]);
  // Amounts arrive in hundredths, so 12345 becomes 123.45. The entry of type OTHER matches no
  // purse and is dropped.
  expect(purses.map(({ amount }) => amount)).toEqual(['123.45', '1250.00']);
  // Going through Number turns 1250.00 into 1250, and the treats purse that the list lacks counts
  // as 0.
  expect(cardsWith(purses)).toEqual(['123.45 ZC', '1250 VP', '0 ZT']);
  // While the purses are null, the points card shows the 900 of the report instead of waiting with
  // the others.
  expect(cardsWith(null)).toEqual(['… ZC', '900 VP', '… ZT']);
  expect(cardsWith(null, false)).toEqual(['900 VP']);
});
