import { type EngineCurrency, type EngineMember, VP_Detail } from '../../api/bookingEngine/session';
import type { RootState } from '../../store/store';

/** Who books and with which cart, as the booking engine's operations take it. */
export const engineMember = ({ home, user }: RootState): EngineMember => ({
  memberid: user.memberid ?? '',
  device_id: home.ipsession,
  ocuid: home.ocuid,
  cardtypeid: home.cardtypeid,
  cardtypecode: home.cardtypecode || user.customerdetails.REPORT?.CustomerTypeCode || '',
  nationalityid: home.nationalityid,
  otcid: home.otcid,
  otcsmid: home.otcsmid,
});

/** The currency that the member has chosen in the profile. */
export const memberCurrency = ({ home }: RootState): EngineCurrency => ({
  dccode: home.dccode,
  dpmid: home.dpmid,
  dcid: home.dcid,
  exchangerate: home.exchangerate,
});

/** What the next booking is paid with: points while the switch for them is on. */
export const paymentCurrency = (state: RootState): EngineCurrency =>
  state.home.isPaymentByVP ? VP_Detail : memberCurrency(state);

/** Lists and rates of tickets take points as a way to pay alone; the currency stays the member's own. */
export const ticketCurrency = (state: RootState): EngineCurrency => ({
  ...memberCurrency(state),
  ...(state.home.isPaymentByVP && { dpmid: VP_Detail.dpmid }),
});
