/*
 * Signs up a new member from the app's form. The register procedure returns at the first check
 * that fails, and adds the finished member to the shared members list only after the last one, so
 * a refused request leaves no half-made account behind.
 */
import { randomInt } from 'node:crypto';
import { type OpenProcedure, ok, refuse } from '../adapter';
import { decipher } from '../credentials';
import { memberDefaults } from '../members/memberDefaults';
import { type Member, members } from '../members/members';
import { codeActions, redeemCode } from '../oneTimeCodes';
import { type Contact, contactOf, destinationOf, isDocumentTaken, isTaken, textOf } from './contacts';
import { newCard } from './linkedCards';
import { identityFields } from './profile';
import { refusals } from './refusals';

/**
 * The upper bound of randomInt is exclusive, so the tail has four digits, 1000 to 9999. It makes
 * equal ids unlikely for two sign-ups in the same millisecond.
 */
const newOneId = () => `42${Date.now()}${randomInt(1000, 10_000)}`;

const register: OpenProcedure = ({ params }) => {
  const destination = destinationOf(params);
  if (!destination) return refusals.noContact();
  const contacts = [contactOf({ email: params.email }), contactOf({ mobile: params.mobile })].filter(
    (contact): contact is Contact => !!contact,
  );
  // Both contacts must be free, not just the one that the code is checked against.
  const used = contacts.find((contact) => isTaken(contact));
  if (used) return refusals.taken(used);

  const wantsCard = params.regKRX === 'true';
  const identity = Object.fromEntries(identityFields.map((name) => [name, textOf(params, name)])) as Record<
    (typeof identityFields)[number],
    string
  >;
  // Blank identity details stop a sign-up only when a card is wanted.
  if (wantsCard && Object.values(identity).some((text) => !text)) return refusals.incomplete();
  if (isDocumentTaken(identity.nricPassport)) return refusals.documentTaken();
  const digest = decipher(params.password);
  if (!digest) return refuse('Please enter a valid password.', '请输入有效的密码。');
  // Comes after the other checks, so a form refused above can be corrected and sent again with its
  // code still unredeemed.
  if (!redeemCode(destination.value, codeActions.register, params.otp)) return refusals.wrongCode();

  // The defaults are spread first so that the details below win over them.
  const member: Member = {
    ...memberDefaults(),
    ...identity,
    oneId: newOneId(),
    title: '',
    address: { lines: ['', '', ''], city: '', postCode: '' },
    documentType: identity.nationality === 'MALAYSIA' ? 'I' : 'P',
    language: 'EN',
    email: textOf(params, 'email'),
    mobile: textOf(params, 'mobile'),
    isEmailVerified: destination.kind === 'email',
    isMobileVerified: destination.kind === 'mobile',
    passwordDigests: [digest],
    isFirstTime: !wantsCard,
    card: wantsCard ? newCard('31A') : undefined,
    note: 'Signed up in the app',
  };
  members.push(member);
  return ok(
    { oneId: member.oneId, cardId: member.card?.cardId ?? '' },
    { code: 200, msg: 'Your account has been created.', msgZH: '您的帐号已创建。' },
  );
};

export const registrationProcedures = { open: { register } };
