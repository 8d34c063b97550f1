import type { Dispatch } from '@reduxjs/toolkit';
import { type AdapterResponse, MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { checkLoginSession } from '../../services/account/session';
import { CredentialCache } from '../../services/credentialCache';
import { ErrorLogService } from '../../services/errorLog';
import { MembershipActions } from '../../store/membershipSlice';
import { isTrue } from '../../utils/isTrue';
import { plainRows, toText } from '../../utils/requests/plainValues';
import { askOnce } from '../../utils/waiting/askOnce';
import { dispatchForThisSignIn } from '../../utils/waiting/currentSignIn';

const memberService = new MfpAdapterRequest('v1_5teskadapter');
const offerWallet = new MfpAdapterRequest('offerWalletAdapter');

export type PointsHistoryRow = {
  date?: string;
  title_remark?: string;
  title_pcd?: string;
  value?: string | number;
};
export type PointsHistoryReply = AdapterResponse & { EXPIRYDATE: string; HISTORY: PointsHistoryRow[] };

/** Both days are written "DDMMYYYY". */
export async function GET_TRANSACTION_HISTORY(query: {
  memberid: string;
  startdate: string;
  enddate: string;
}): Promise<PointsHistoryReply> {
  const sessionId = await checkLoginSession();
  const answer = await memberService.sendRequest('nodeGetVPTransactionHistory', { ...query, sessionId });
  return { ...answer, EXPIRYDATE: toText(answer.EXPIRYDATE), HISTORY: plainRows(answer.HISTORY) };
}

const offerRequest = async (memberid: string) => ({
  memberid,
  loginSessionId: await CredentialCache.getLoggedInSessionId(),
});
/** Asks for plain values where the service would send one-element lists. */
const PLAIN = { explicitArray: 'false' };

/** The offer wallet's screens read the store, so its lists report a failure by staying as they are. */
function logFailure(error: unknown) {
  void ErrorLogService.logError(error instanceof Error ? error.message : String(error));
  return error;
}

/** What the member may redeem; with the filter "VCDR", what can be redeemed for earned points. */
export async function GetFindEarnNRedeemEntitlements(dispatch: Dispatch, memberId: string, earnVP = '') {
  if (!memberId) return void dispatch(MembershipActions.earnredeemSuccess(null));
  const dispatchIfThere = dispatchForThisSignIn(dispatch);
  try {
    const answer = await offerWallet.sendRequest('FindEntitlementsMobile', {
      ...(await offerRequest(memberId)),
      earnVP,
    });
    // Some answers without offers say so, and others say nothing. A new record tells that one has come.
    const result = answer.result || (isTrue(answer.success) && { result: '0' });
    if (!result) return undefined;
    const { earnredeemSuccess, entitlementSuccess } = MembershipActions;
    dispatchIfThere(earnVP ? earnredeemSuccess(result) : entitlementSuccess(result));
    return result;
  } catch (error) {
    dispatchIfThere(MembershipActions.earnredeemSuccess(null));
    return logFailure(error);
  }
}

/** The vouchers that were issued to the member and are not used yet. */
export async function GetEVoucherInquiry(dispatch: Dispatch, memberId: string) {
  if (!memberId) return void dispatch(MembershipActions.inquirySuccess(''));
  const dispatchIfThere = dispatchForThisSignIn(dispatch);
  try {
    const answer = await offerWallet.sendRequest('EVoucherInquiry', {
      ...(await offerRequest(memberId)),
      ...PLAIN,
    });
    dispatchIfThere(MembershipActions.inquirySuccess(answer));
    return answer;
  } catch (error) {
    return logFailure(error);
  }
}

/** The vouchers that the member has used. */
export async function GetEVoucherInquiryHistory(dispatch: Dispatch, memberId: string) {
  if (!memberId) return undefined;
  const dispatchIfThere = dispatchForThisSignIn(dispatch);
  try {
    const request = { ...(await offerRequest(memberId)), ...PLAIN };
    dispatchIfThere(
      MembershipActions.historySuccess(await offerWallet.sendRequest('EVoucherInquiryHistory', request)),
    );
  } catch (error) {
    return logFailure(error);
  }
}

type VoucherStatus = { StatusCode?: { CDATA?: unknown }; StatusDescription?: { CDATA?: string } };
export type VoucherIssueReply = AdapterResponse & {
  IssueVoucherResponse?: { IssueVoucherResult?: { IssueVoucher?: { Status?: VoucherStatus } } };
};

/** Redeems an offer; of one that leaves a choice, the benefits that the member has chosen. */
export const GetIssueVoucher = async (
  memberId: string,
  eventCode: string | string[] = '',
  benefitCodes: string[] = [],
): Promise<VoucherIssueReply> =>
  offerWallet.sendRequest('IssueVoucher', {
    ...(await offerRequest(memberId)),
    eventCode: Array.isArray(eventCode) ? eventCode[0] : eventCode,
    ...(benefitCodes.length > 0 && { strPBCodeList: benefitCodes.join() }),
    ...PLAIN,
  });

/** Puts an offer's picture into the store; without a name it takes all pictures out. */
export async function GetImageFileByFileName(dispatch: Dispatch, fileName = '') {
  if (!fileName) return void dispatch(MembershipActions.clearImageData());
  const dispatchIfThere = dispatchForThisSignIn(dispatch);
  try {
    const answer = await askOnce(`picture ${fileName}`, () =>
      offerWallet.sendRequest('DownloadImageFileByFileName', { fileName }),
    );
    if (!isTrue(answer.isSuccessful) || !isTrue(answer.success)) throw new Error(fileName);
    const imageString = String(answer.imageString ?? '');
    dispatchIfThere(MembershipActions.downloadImageSuccess({ imageString, fileName }));
  } catch (error) {
    logFailure(`Failed to download image string: ${(error as Error).message}`);
  }
}
