import { type Answer, type Call, ok, refuse } from '../adapter';
import { findMember, type Member, memberIdOf } from '../members/members';
import { isValidSignature } from '../signature';
import { engineRow } from './wire';

/** The id that the engine knows a customer by. */
export const customerIdOf = (member: Member) => `8${member.oneId.slice(-6)}`;

const MALAYSIA = '196';
const ELSEWHERE = '110';

/** Opens a member's session with the engine, for the right signature. */
export function retrieveOcuid({ params, member }: Call & { member: Member }): Answer {
  if (findMember(params.memberid) !== member || !isValidSignature(params.memberid, params.mid))
    return refuse('The booking system doesn’t know this member.', '预订系统无法识别此会员。');
  const row = engineRow({
    OCUID: customerIdOf(member),
    MemberID: memberIdOf(member),
    CardTypeID: member.card ? 10 + member.card.rank : 1,
    CardTypeCode: member.card?.cardType ?? 'EO',
    NationalityID: member.nationality === 'MALAYSIA' ? MALAYSIA : ELSEWHERE,
  });
  return ok({ RetrieveOCUIDResult: [row] });
}
