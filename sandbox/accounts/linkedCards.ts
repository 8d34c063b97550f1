/*
 * Links waiting cards to accounts, settles differing contacts, hands out rewards cards and
 * activates the e-wallet. A member has one place for a linked card and one for a card still to be
 * linked, and the procedures move cards between them on the shared member object. Linking runs
 * from finding the card, through a code sent to its contact, to linkCards and, where contacts
 * differ, syncContacts. The wallet needs a linked card and a payment PIN before its last step.
 */
import { randomInt } from 'node:crypto';
import { type Answer, ok, type Procedure, refuse } from '../adapter';
import { type Card, type Member, members } from '../members/members';
import { codeActions, redeemCode } from '../oneTimeCodes';
import { sessionIdOf } from '../sessions';
import { type Contact, contactOf, isSameContact, isSameDocument, isTaken } from './contacts';
import { changedProfile, identityFields } from './profile';
import { refusals } from './refusals';

const newCardId = (): string => {
  // The upper bound is exclusive, so the numbers run from 30000000 to 99999998 and have eight
  // digits without padding.
  const cardId = String(randomInt(30_000_000, 99_999_999));
  // Draws again for as long as a linked card already has the number.
  return members.some((member) => member.card?.cardId === cardId) ? newCardId() : cardId;
};

export const newCard = (cardType: string): Card => ({
  cardId: newCardId(),
  cardType,
  line: 'themePark',
  rank: 1,
  tierPoints: 0,
});

/**
 * The card's own contact goes first; the account's fills in where the card has none.
 */
const contactsOf = (member: Member, card: Card) => ({
  email: card.email ?? member.email,
  mobile: card.mobile ?? member.mobile,
});

/** Whether the member has a card to link that is known under this contact. */
export const isCardContact = (member: Member, { kind, value }: Contact) =>
  !!member.unlinkedCard && isSameContact(contactsOf(member, member.unlinkedCard)[kind], value);

const retrieveCardsByICPassport: Procedure = ({ member, params }) => {
  const { unlinkedCard: card } = member;
  if (!card || !isSameDocument(member.nricPassport, params.nricPassport)) return refusals.noCard();
  return ok({ ...contactsOf(member, card), cardId: card.cardId });
};

/** Joins card and account. When their contacts differ, the member is asked which one is to stay. */
const linkCards: Procedure = ({ member, params }) => {
  const contact = contactOf(params);
  const card = member.unlinkedCard;
  if (!card || !contact || !isCardContact(member, contact)) return refusals.noCard();
  // Comes after the other checks because a successful redemption uses the code up.
  if (!redeemCode(contact.value, codeActions.linkCards, params.otp)) return refusals.wrongCode();

  const held = contactsOf(member, card);
  // The link is made before the contacts are compared. It therefore stands even when the answer
  // below is a refusal, and syncContacts, which needs a linked card, can follow.
  member.card = card;
  member.unlinkedCard = undefined;
  const profile = { ...changedProfile(member), sessionId: sessionIdOf(params) };
  // The mobile number is compared first, so when both contacts differ only 222 is answered. A card
  // without a contact of its own takes the account's and raises no question, nor does a contact
  // that the account lacks.
  for (const [kind, code] of [
    ['mobile', 222],
    ['email', 221],
  ] as const)
    if (member[kind] && !isSameContact(held[kind], member[kind]))
      return refuse('Please choose your primary contact.', '请选择您的主要联系方式。', {
        code,
        result: { ...profile, orgContact: member[kind], drsContact: held[kind] },
      });
  return ok(profile, { code: 200, msg: 'Your card is linked.', msgZH: '您的会员卡已关联。' });
};

/** Makes one contact the primary one for both: the account's ("ORG") or the card's ("DRS"). */
const syncContacts: Procedure = ({ member, params }): Answer => {
  const kind = params.contactType === 'email' ? 'email' : 'mobile';
  if (!member.card) return refusals.noCard();
  // Any source other than "ORG" means the card's contact, just as any type other than "email"
  // means the mobile number.
  const value = params.syncSource === 'ORG' ? member[kind] : contactsOf(member, member.card)[kind];
  if (isTaken({ kind, value }, member)) return refusals.taken({ kind, value });
  // Written to both account and card, so that contactsOf gives the same value for either from now
  // on.
  member[kind] = value;
  member.card[kind] = value;
  return ok(
    { ...changedProfile(member), sessionId: sessionIdOf(params) },
    { msg: 'Your primary contact is updated.', msgZH: '您的主要联系方式已更新。' },
  );
};

/**
 * An empty text counts as missing, so a cleared field makes the profile incomplete again.
 */
const isComplete = (member: Member) => identityFields.every((name) => member[name]);
const hasRewardsCard = (member: Member) => !!member.card && member.card.cardType !== 'EO';

/** Gives an online account a rewards card; an online membership keeps its number. */
const upgradeToKRX: Procedure = ({ member }) => {
  if (hasRewardsCard(member)) return refuse('You already have a rewards card.', '您已持有会员卡。');
  if (!isComplete(member)) return refusals.incomplete();
  if (member.unlinkedCard && member.unlinkedCard.cardType !== 'EO')
    return refuse(
      'You already have a rewards card. Please link it to your account.',
      '您已持有会员卡，请关联至您的帐号。',
    );
  const card = newCard('31A');
  // Only an online membership can still be here as the linked card, and its number is kept. Rank
  // and tier points start anew at 1 and 0.
  member.card = { ...card, cardId: member.card?.cardId ?? card.cardId };
  member.unlinkedCard = undefined;
  return ok(undefined, { msg: 'Welcome! Your rewards card is ready.', msgZH: '欢迎！您的会员卡已开通。' });
};

/** Prepares the wallet: it hangs on a card, so a member without one gets an online membership to link. */
const preActivateEwallet: Procedure = ({ member }) => {
  if (!isComplete(member)) return refusals.incomplete();
  // An existing card to link is kept, so asking twice gives the same card number. This line also
  // guarantees that one of the two cards exists below.
  if (!member.card) member.unlinkedCard ??= newCard('EO');
  const card = member.card ?? member.unlinkedCard!;
  return ok(
    { cardLinked: member.card ? 2 : 0, cardId: card.cardId, ...contactsOf(member, card) },
    {
      msg: 'Please verify your contact to activate your e-wallet.',
      msgZH: '请验证您的联系方式以启用电子钱包。',
    },
  );
};

/** The last step, once the payment PIN is set. The answer is read like an e-wallet answer. */
const activateEwallet: Procedure = ({ member }) => {
  if (!member.card || !member.wallet.pin) {
    const refusal = refuse('Please set your payment PIN first.', '请先设置您的支付密码。');
    return { ...refusal, error: { message: refusal.msg, messages: { CN: refusal.msgZH } } };
  }
  member.wallet.status = 2;
  return ok(changedProfile(member), { msg: 'Your e-wallet is active.', msgZH: '您的电子钱包已启用。' });
};

export const cardProcedures = {
  procedures: {
    retrieveCardsByICPassport,
    linkCards,
    syncContacts,
    upgradeToKRX,
    preActivateEwallet,
    activateEwallet,
  },
};
