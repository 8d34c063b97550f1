import { fullNameOf, memberRecord } from '../accounts/memberRecord';
import { type Adapter, ok, type Procedure, refuse } from '../adapter';
import { members } from './members';

const slashed = (day: string) => day && `${day.slice(6)}/${day.slice(4, 6)}/${day.slice(0, 4)}`;

/** What the front desk may see of a card holder, for the guest form of the online check-in. */
const nodeGetMemberDetailHome: Procedure = ({ params }) => {
  const member = members.find(({ card }) => card && card.cardId === params.memberid);
  if (!member?.card) return refuse('Invalid Membership ID', '会员号码无效');
  const { ADDRESSES, TELEPHONES, CUSTOMER_TITLE, TIERINFO, REPORT, DISABLE_CHECKIN } = memberRecord(
    member,
    member.card,
  );
  return ok({
    CUSTOMERPROFILE: {
      CustomerID: member.card.cardId,
      CustomerTitle: CUSTOMER_TITLE,
      CustomerName: fullNameOf(member),
      ICPassportNo: member.nricPassport,
      DateOfBirth: slashed(member.dob),
      NATIONALITY: member.nationality,
      Addresses: ADDRESSES,
      Telephones: TELEPHONES,
      TIERINFO,
    },
    REPORT,
    DISABLE_CHECKIN,
  });
};

/** "DDMMYYYY" as the local day's first moment. */
const dayOf = (text = '') =>
  new Date(Number(text.slice(4)), Number(text.slice(2, 4)) - 1, Number(text.slice(0, 2)));

/** Points of the last days aren't settled: the member system lists them whatever end the app asks for. */
const SETTLING = 3 * 24 * 3600_000;

const nodeGetVPTransactionHistory: Procedure = ({ member, params }) => {
  const start = dayOf(params.startdate).getTime();
  const end = dayOf(params.enddate).getTime() + 24 * 3600_000;
  const unsettled = Date.now() - SETTLING;
  const rows = member.pointsHistory.filter(
    ({ at }) => at.getTime() >= start && (at.getTime() < end || at.getTime() > unsettled),
  );
  return {
    success: true,
    EXPIRYDATE: `31 Dec ${new Date().getFullYear() + 1}`,
    HISTORY: rows.map(({ at, title, points }) => ({
      date: at.toISOString(),
      title_remark: title,
      title_pcd: 'Valmora Points',
      value: String(points),
    })),
  };
};

/** Card holders' details and points, from the member system. */
export const memberDetailsAdapter: Adapter = {
  name: 'v1_5teskadapter',
  procedures: { nodeGetMemberDetailHome, nodeGetVPTransactionHistory },
};
