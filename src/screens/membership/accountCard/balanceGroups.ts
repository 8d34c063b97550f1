/*
 * Decides which balances a member has and which of them are drawn. A fixed table gives the groups,
 * their order and a rule per balance; pointBalances drops what is closed to the member and adds
 * label and amount, and isShown later applies the display flags to each entry. Membership is
 * settled in the first step, so isShown never looks at it.
 */
import type { TextKey } from '../../../i18n/textKeys';

type PointType = 'SLRC' | 'MAP' | 'CPI' | 'ECash' | 'SLCC' | 'VINN' | 'NVNN';

type PointRule = {
  type: PointType;
  casinoMemberOnly?: boolean;
  /**
   * Shown at zero even while the group is closed, as ECash is.
   */
  alwaysDisplay?: boolean;
  /**
   * Hidden at zero even while the group is open, as MAP is.
   */
  hideIfNoBalance?: boolean;
};

type PointBalanceGroup = {
  subheader: TextKey;
  casinoMemberOnly?: boolean;
  points: PointRule[];
};

/**
 * The const assertion keeps the exact key as the type, so a misspelt one fails to compile.
 */
const subheader = (name: 'pointsCredits' | 'eCash' | 'gamingNn') =>
  `accountCard.accountPointBalance.subheaders.${name}` as const;

const POINT_BALANCE_GROUPS: PointBalanceGroup[] = [
  {
    subheader: subheader('pointsCredits'),
    points: [
      { type: 'SLRC' },
      { type: 'MAP', hideIfNoBalance: true },
      { type: 'CPI', casinoMemberOnly: true },
    ],
  },
  {
    subheader: subheader('eCash'),
    points: [{ type: 'ECash', casinoMemberOnly: true, alwaysDisplay: true }, { type: 'SLCC' }],
  },
  {
    subheader: subheader('gamingNn'),
    casinoMemberOnly: true,
    points: [
      { type: 'VINN', casinoMemberOnly: true },
      { type: 'NVNN', casinoMemberOnly: true },
    ],
  },
];

export type PointBalanceEntry = PointRule & { label: TextKey; value: number };

/** The member's balances in their groups. Casino credits are shown to casino members alone. */
export function pointBalances(report: Readonly<Record<string, unknown>>, isCasinoMember: boolean) {
  // Serves groups and single rules alike, since both carry the same optional flag.
  const isOpen = ({ casinoMemberOnly }: { casinoMemberOnly?: boolean }) =>
    isCasinoMember || !casinoMemberOnly;
  // An amount of "12.50" becomes 12.5, while "n/a" or a missing field parses to NaN and falls back
  // to 0.
  return POINT_BALANCE_GROUPS.filter(isOpen).map(({ subheader, points }) => ({
    subheader,
    entries: points.filter(isOpen).map(
      (rule): PointBalanceEntry => ({
        ...rule,
        label: `accountCard.accountPointBalance.points.${rule.type.toLowerCase()}` as TextKey,
        value: Number.parseFloat(String(report[rule.type])) || 0,
      }),
    ),
  }));
}

/** A group that is closed shows only what there is. */
export const isShown = ({ alwaysDisplay, hideIfNoBalance, value }: PointBalanceEntry, isExpanded: boolean) =>
  alwaysDisplay || value > 0 || (isExpanded && !hideIfNoBalance);
