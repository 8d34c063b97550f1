/*
 * Gathers what the top of the profile shows from several places in the `user` state into one plain
 * object, with a fallback for a missing name, tier or rank.
 */
import { useTranslation } from 'react-i18next';
import { memberPhoto } from '../../../components/contact/memberPhoto';
import { inLanguage } from '../../../i18n/i18n';
import { hotelIdOf } from '../../../services/hotelSystem/memberGuest';
import { useAppSelector } from '../../../store/hooks';
import { isTrue } from '../../../utils/isTrue';
import { withoutBrackets } from '../../../utils/member/memberNames';

/** The signed-in member as the top of the profile shows them. */
export function useMember() {
  const { t } = useTranslation();
  const details = useAppSelector(({ user }) => user.customerdetails);
  const cardId = useAppSelector(({ user }) => hotelIdOf(user));
  const hasCard = useAppSelector(({ user }) => isTrue(user.profile?.linkedKRX));
  // Only the first linked card counts; without one the type is undefined and the member isn't an
  // online member.
  const cardType = useAppSelector(({ user }) => user.profile?.linkedCards?.[0]?.cardType);
  const { REPORT: report, PROFILEPICTURE: photo, customerName } = details;

  // Chosen while rendering, and `useTranslation` renders again after a change of language, so the
  // tier's wording follows it.
  const tier = inLanguage(report?.CustomerCardTypeDescEN, report?.CustomerCardTypeDescCH);
  return {
    hasCard,
    /** An online membership, which can still become a rewards card. */
    isOnlineMember: hasCard && cardType === 'EO',
    name: withoutBrackets(customerName) || t('guest_text'),
    cardId,
    tier: tier ?? '',
    tierRank: report?.CustomerTierPointRank ?? 0,
    photo: memberPhoto(photo),
  };
}

/**
 * Derived from the hook, so a field added there reaches the components without a second
 * declaration.
 */
export type Member = ReturnType<typeof useMember>;
