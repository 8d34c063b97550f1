/** What a member holds: an online account alone, a card of type "EO", or a rewards card. */
export const MEMBER_TYPE = { ORG: -1, EO: 0, KRX: 1 } as const;
type MemberType = (typeof MEMBER_TYPE)[keyof typeof MEMBER_TYPE];

type UserWithCards = { profile?: { linkedCards?: readonly { cardType?: string }[] | null } | null };

export function checkMemberType({ profile }: UserWithCards): MemberType {
  const firstCard = profile?.linkedCards?.[0];
  if (!firstCard) return MEMBER_TYPE.ORG;
  return firstCard.cardType === 'EO' ? MEMBER_TYPE.EO : MEMBER_TYPE.KRX;
}
