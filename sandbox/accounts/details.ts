/*
 * Lets members edit their profile, prove a new contact, delete their account and read their
 * points. Each procedure is handed the member and writes straight to that shared object, so other
 * requests see the change at once. Profile edits are first collected as differences and stored
 * together once the identity number is found to be free.
 */
import { ok, type Params, type Procedure } from '../adapter';
import { findMember, type Member, members } from '../members/members';
import { codeActions, redeemCode } from '../oneTimeCodes';
import { endSessions, sessionIdOf } from '../sessions';
import { contactOf, isDocumentTaken, isGiven, isSameDocument, isTaken, textOf } from './contacts';
import { changedProfile, editableFields, identityFields } from './profile';
import { refusals } from './refusals';

type IdentityField = (typeof identityFields)[number];

/** What the form would change of the fields that are open to the member. An empty text clears a field. */
function changedDetails(params: Params, member: Member) {
  const changes: Partial<Record<IdentityField, string>> = {};
  const open = editableFields(member);
  for (const name of identityFields) {
    // Closed and missing fields are passed over without an error, so a form may send them all.
    if (!open.includes(name) || !isGiven(params, name)) continue;
    const text = textOf(params, name).toUpperCase();
    // Dashes don't count: 990305-10-5318 against a stored 990305105318 is no change, and the
    // stored spelling stays.
    const isSame =
      name === 'nricPassport' ? isSameDocument(text, member[name]) : text === member[name].toUpperCase();
    if (!isSame) changes[name] = text;
  }
  return changes;
}

const updateProfile: Procedure = ({ member, params }) => {
  if (params.pdps === 'true') member.hasConsented = true;
  const changes = changedDetails(params, member);
  // An unchanged number is absent from the changes and an absent one matches nobody, so only a new
  // number can be refused.
  if (isDocumentTaken(changes.nricPassport, member)) return refusals.documentTaken();
  Object.assign(member, changes);
  member.documentType = member.nationality === 'MALAYSIA' ? 'I' : 'P';
  // Only ever switched off: clearing a field later doesn't make the member a first-time one again.
  if (identityFields.every((name) => member[name])) member.isFirstTime = false;
  return ok(
    { ...changedProfile(member), sessionId: sessionIdOf(params) },
    { code: 200, msg: 'Your profile is updated.', msgZH: '您的资料已更新。' },
  );
};

/** Stores a new e-mail address or mobile number, proved by the code that went there. */
const activateContact: Procedure = ({ member, params }) => {
  const contact = contactOf(params);
  if (!contact) return refusals.noContact();
  if (isTaken(contact, member)) return refusals.taken(contact);
  // Redeemed last, so that a contact already taken doesn't cost the member the code.
  if (!redeemCode(contact.value, codeActions.changeContact, params.otp)) return refusals.wrongCode();
  member[contact.kind] = contact.value;
  if (contact.kind === 'email') member.isEmailVerified = true;
  else member.isMobileVerified = true;
  return ok(undefined, { msg: 'Your contact is updated.', msgZH: '您的联系方式已更新。' });
};

const deleteProfile: Procedure = ({ member }) => {
  // The member must still be in the list, for splice counts an index of -1 from the end.
  members.splice(members.indexOf(member), 1);
  endSessions('revoked', member);
  return ok(undefined, { msg: 'Your account has been deleted.', msgZH: '您的帐号已删除。' });
};

const getMemberPointDetails: Procedure = ({ member, params }) =>
  findMember(params.memberId) === member
    ? ok({ visiblePointsEarnedToday: member.pointsEarnedToday, points: member.points })
    : refusals.noCard();

export const detailProcedures = {
  procedures: { updateProfile, activateContact, deleteProfile, getMemberPointDetails },
};
