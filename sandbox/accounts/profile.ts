import type { Member } from '../members/members';
import { fullNameOf, memberRecord } from './memberRecord';

export const identityFields = [
  'firstName',
  'lastName',
  'dob',
  'nationality',
  'nricPassport',
  'country',
  'state',
] as const;

/** The app counts a contact as verified when it reads 2. */
const verified = (isVerified: boolean) => (isVerified ? 2 : 1);

const linkedCards = (member: Member) =>
  member.card
    ? [
        {
          cardGroup: '0',
          cardType: member.card.cardType,
          cardId: Number(member.card.cardId),
          ...memberRecord(member, member.card),
        },
      ]
    : [];

/** The rewards programme has checked a card holder's identity: only a counter can open it to changes again. */
export const editableFields = (member: Member): string[] => [
  ...(member.card && !member.isIdentityOpen ? [] : identityFields),
  'email',
  'mobile',
  'password',
];

/** The account record as the member service sends it. */
export const memberProfile = (member: Member) => ({
  id: member.oneId,
  oneId: member.oneId,
  fullName: member.lastName || member.firstName ? fullNameOf(member) : '',
  firstName: member.firstName,
  lastName: member.lastName,
  dob: member.dob,
  nationality: member.nationality,
  nricPassport: member.nricPassport,
  ICPassportType: member.documentType,
  country: member.country,
  state: member.state,
  pdps: member.hasConsented ? 'Y' : 'N',
  preference: { language: member.language, currency: 'RM' },
  isFirstTimeLogin: member.isFirstTime,
  isFirstTimeUpdate: member.isFirstTime,
  firstLogin: member.isFirstTime,
  lockEditStatus: false,
  completeProfile: identityFields.every((name) => member[name]),
  email: member.email,
  mobile: member.mobile,
  emailVerified: verified(member.isEmailVerified),
  mobileVerified: verified(member.isMobileVerified),
  activeStatus: 2,
  pwForceChanged: member.mustChangePassword ? 1 : 2,
  pwChangeStatus: member.mustChangePassword ? 1 : 2,
  eWalletStatus: member.wallet.status,
  linkedKRX: member.card ? 'True' : '0',
  linkedCards: linkedCards(member),
  migrationPrompted: true,
  migration: true,
  editableFields: editableFields(member),
  availNotificationIds: member.waitingMessageIds,
});

/** The record as an answer to a change has it: of a card it tells only what names it. */
export const changedProfile = (member: Member) => ({
  ...memberProfile(member),
  linkedCards: linkedCards(member).map(({ cardGroup, cardType, cardId }) => ({
    cardGroup,
    cardType,
    cardId,
  })),
});
