import { ok, type Params, type Procedure, refuse } from '../adapter';
import { findMember, members } from '../members';
import { codeActions, redeemCode } from '../oneTimeCodes';
import { endSessions, sessionIdOf } from '../sessions';
import { contactOf, isDocumentTaken, isSameDocument, isTaken, textOf } from './contacts';
import { identityFields, memberProfile } from './profile';
import { refusals } from './refusals';

type IdentityField = (typeof identityFields)[number];

/** The personal details that a form would change. It always sends all of them, missing ones as "". */
function changedDetails(params: Params, held: Record<IdentityField, string>) {
  const changes: Partial<Record<IdentityField, string>> = {};
  for (const name of identityFields) {
    const text = textOf(params, name).toUpperCase();
    const isSame =
      name === 'nricPassport' ? isSameDocument(text, held[name]) : text === held[name].toUpperCase();
    if (text && !isSame) changes[name] = text;
  }
  return changes;
}

const updateProfile: Procedure = ({ member, params }) => {
  const answer = () =>
    ok(
      {
        ...memberProfile(member),
        sessionId: sessionIdOf(params),
      },
      { code: 200, msg: 'Your profile is updated.', msgZH: '您的资料已更新。' },
    );
  if (params.pdps === 'true') {
    member.hasConsented = true;
    return answer();
  }

  const changes = changedDetails(params, member);
  if (member.card && Object.keys(changes).length > 0)
    return refuse(
      'Please visit a rewards counter to change these details.',
      '如需更改这些资料，请前往会员服务柜台。',
    );
  if (isDocumentTaken(changes.nricPassport, member)) return refusals.documentTaken();
  Object.assign(member, changes);
  member.documentType = member.nationality === 'MALAYSIA' ? 'I' : 'P';
  if (identityFields.every((name) => member[name])) member.isFirstTime = false;
  return answer();
};

/** Stores a new e-mail address or mobile number, proved by the code that went there. */
const activateContact: Procedure = ({ member, params }) => {
  const contact = contactOf(params);
  if (!contact) return refusals.noContact();
  if (isTaken(contact, member)) return refusals.taken(contact);
  if (!redeemCode(contact.value, codeActions.changeContact, params.otp)) return refusals.wrongCode();
  member[contact.kind] = contact.value;
  if (contact.kind === 'email') member.isEmailVerified = true;
  else member.isMobileVerified = true;
  return ok(undefined, { msg: 'Your contact is updated.', msgZH: '您的联系方式已更新。' });
};

const deleteProfile: Procedure = ({ member }) => {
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
