/*
 * Turns a member and a card into one nested record of address, telephone, tier and balances,
 * without changing either. memberRecord assembles the whole and takes the REPORT part from
 * tierReport, which finds the tier names by the card's line and rank. The card is passed
 * separately, so it need not be the one linked to the account.
 */
import type { Card, Member } from '../members/members';

/**
 * Lowest tier first: a card's rank is its position here counted from 1, so the order carries
 * meaning.
 */
const tiers = {
  casino: [
    ['Classic', '经典卡'],
    ['Silver', '银卡'],
    ['Gold', '金卡'],
    ['Platinum', '白金卡'],
  ],
  themePark: [
    ['CirraClassic', 'Cirra经典卡'],
    ['CirraSilver', 'Cirra银卡'],
    ['CirraGold', 'Cirra金卡'],
  ],
};
/** Tier points that the next tier takes. */
const thresholds = [101, 301, 10000];

/**
 * For amounts held in sen: 1250 becomes "12.50". The eCash and gaming credits are formatted
 * without this division.
 */
const ringgit = (sen: number) => (sen / 100).toFixed(2);
const flag = (value: boolean) => (value ? '1' : '0');

/**
 * Last name "TAN" and first name "CHLOE" give "[TAN] CHLOE"; without a first name the trailing
 * blank is trimmed.
 */
export const fullNameOf = (member: Member) => `[${member.lastName}] ${member.firstName}`.trim();

/** The card's balances and tier, every value a text. */
function tierReport(member: Member, card: Card) {
  const names = tiers[card.line];
  const [name, nameZH] = names[card.rank - 1];
  // Undefined at the highest rank, which selects the closing message instead of a count.
  const next = names[card.rank];
  // At rank 1 with 40 tier points, 101 - 40 leaves 61 to earn. Points beyond the threshold give 0,
  // not a negative number, and so does a rank that has no threshold.
  const missing = Math.max(0, (thresholds[card.rank - 1] ?? 0) - card.tierPoints);
  return {
    VP: String(member.points),
    CustomerTypeCode: card.cardType,
    CustomerCardTypeCategory: card.line === 'casino' ? '1' : '2',
    CustomerCardTypeDescEN: name,
    CustomerCardTypeDescCH: nameZH,
    CustomerTierPointRank: String(card.rank),
    CustomerTierPointStatusEN: next
      ? `Earn ${missing} more tier points to reach ${next[0]}.`
      : 'You have reached the highest tier.',
    CustomerTierPointStatusEN2: '',
    CustomerTierPointStatusCH: next ? `再赚取 ${missing} 级别积分即可升至${next[1]}。` : '您已达到最高级别。',
    CustomerTierPointStatusCH2: '',
    TierPoint: String(card.tierPoints),
    CustomerDateAdded: '2019-03-01T00:00:00',
    ECash: member.eCash.toFixed(2),
    VipSlotCredits: member.gamingCredits.vip.toFixed(2),
    NonVipNNCredits: member.gamingCredits.nonVip.toFixed(2),
    VINN: member.gamingCredits.vip.toFixed(2),
    NVNN: member.gamingCredits.nonVip.toFixed(2),
    CPI: member.gamingCredits.incentive.toFixed(2),
    MAP: '0.00',
    SLCC: ringgit(member.wallet.cash),
    SLRC: ringgit(member.wallet.treats),
    isCompSuspended: false,
    isBarred: false,
  };
}

/** What the member system holds of a card's owner. Values inside address and telephone rows are one-element lists. */
export function memberRecord(member: Member, card: Card) {
  const { lines, city, postCode } = member.address;
  return {
    ADDRESSES: {
      Address: [
        {
          AddressDescription: ['HOME_APP'],
          CorrespondenceFlag: ['1'],
          Address1: [lines[0]],
          Address2: [lines[1]],
          Address3: [lines[2]],
          City: [city],
          State: [member.state],
          Country: [member.country],
          PostCode: [postCode],
        },
      ],
    },
    TELEPHONES: {
      Telephone: [
        {
          BestNumberFlag: ['1'],
          BestSMSNumberFlag: ['1'],
          TelDescription: ['HP_APP'],
          TelNumber: [member.mobile],
        },
      ],
    },
    PDPS: member.hasConsented ? 'Y' : 'N',
    CUSTOMER_TITLE: member.title,
    TIERINFO: { IsCasino: flag(card.line === 'casino'), IsFpxAllowed: flag(card.line === 'casino') },
    REPORT: tierReport(member, card),
    DISABLE_CHECKIN: 'false',
    PROFILEPICTURE: '',
    POINTEARNTODAY: String(member.pointsEarnedToday),
  };
}
