import type { Dispatch } from '@reduxjs/toolkit';
import { engine } from '../../api/bookingEngine/client';
import { type EngineRecord, readText } from '../../api/bookingEngine/records';
import { HomeActions } from '../../store/homeSlice';
import { type RootState, store } from '../../store/store';
import { generateMID } from '../../utils/engine/memberSignature';
import { isTrue } from '../../utils/isTrue';
import { identityNumber } from '../../utils/member/identityNumber';
import { addZeroToFront } from '../../utils/text/numbers';
import { isValidMemberId } from '../../utils/text/validation';
import { askOnce } from '../../utils/waiting/askOnce';
import { dispatchForThisSignIn, forThisSignIn } from '../../utils/waiting/currentSignIn';
import { CredentialCache } from '../credentialCache';
import { applyPreferredCurrency } from './currency';

type OcuidRecord = EngineRecord<
  'a:OCUID' | 'a:MemberID' | 'a:CardTypeID' | 'a:CardTypeCode' | 'a:NationalityID'
>;

const sessionText = (memberId: string) => `Mob${addZeroToFront(memberId)}.${Date.now()}`;

/** What the engine knows a member by, and prices for them. */
const detailsOf = ({ user }: RootState) =>
  JSON.stringify([user.memberid, identityNumber(user), user.profile?.nationality]);

/** The member's details when the held session was opened. */
let openedWith: string | undefined;

/** Opens the member's session with the booking engine. Its outcome reaches the screens through the store. */
export async function GETOCUID(dispatch: Dispatch, memberid: string, mid: string) {
  const isStillThere = forThisSignIn();
  const dispatchIfThere = dispatchForThisSignIn(dispatch);
  const details = detailsOf(store.getState());
  const isFirst = !store.getState().home.ocuid;
  dispatchIfThere(HomeActions.setIsRetrievingOcuid(true));
  try {
    const loginSessionId = await CredentialCache.getLoggedInSessionId();
    const answer = await engine.sendRequest<{ RetrieveOCUIDResult?: OcuidRecord[] }>('nodeRetrieveOCUID', {
      memberid,
      mid,
      loginSessionId,
    });
    const row = answer.result?.RetrieveOCUIDResult?.[0];
    const ocuid = readText(row, 'a:OCUID');
    if (!isTrue(answer.success) || !row || !ocuid || ocuid === '0')
      throw new Error('The engine gave no session.');
    dispatchIfThere(
      HomeActions.updateOcSession(
        ocuid,
        // The engine knows the member's cart by it.
        store.getState().home.ipsession || sessionText(readText(row, 'a:MemberID') || memberid),
        mid,
        readText(row, 'a:CardTypeID'),
        readText(row, 'a:CardTypeCode'),
        readText(row, 'a:NationalityID') || '196',
      ),
    );
    if (isStillThere()) openedWith = details;
  } catch {
    // A session that is held already still serves.
    dispatchIfThere(isFirst ? HomeActions.ocuidFailed() : HomeActions.setIsRetrievingOcuid(false));
    return;
  }
  if (isFirst) await applyPreferredCurrency(dispatch, isStillThere);
}

export const UPDATEIPSESSION = (dispatch: Dispatch, ocuid: string, session: string, mid: string) =>
  dispatch(HomeActions.updateIpSession(ocuid, session, mid));

/** A fresh session text for the same engine customer: after a failed booking step, or when a cart was left. */
export function renewEngineSession(dispatch: Dispatch) {
  const { home, user } = store.getState();
  if (home.ocuid) UPDATEIPSESSION(dispatch, home.ocuid, sessionText(user.memberid ?? ''), home.mid);
}

async function openSession(dispatch: Dispatch) {
  const { user } = store.getState();
  const [paddedId, mid] = await generateMID(user.memberid ?? '', identityNumber(user));
  await GETOCUID(dispatch, paddedId, mid);
}

/**
 * Sees to it that bookings have an engine session, wherever one starts, and waits for one that is being opened, its
 * currency included. It opens a session when none is held or the member's details have changed since, and renews the
 * text of one whose cart was emptied: the next ticket would land in a cart that shows as empty. True when a session is
 * held afterwards.
 */
export async function ensureEngineSession(dispatch: Dispatch): Promise<boolean> {
  // By the sign-in: what is under way for the member before this one is of no use here.
  await askOnce(`engine ${store.getState().user.profile?.sessionId}`, async () => {
    const state = store.getState();
    const isHeld = state.home.ocuid && (!openedWith || openedWith === detailsOf(state));
    if (!isHeld && isValidMemberId(state.user.memberid ?? '')) await openSession(dispatch);
  });
  const { home } = store.getState();
  if (home.ocuid && !home.ipsession) renewEngineSession(dispatch);
  return Boolean(home.ocuid);
}

export const PASS_OTCID = (dispatch: Dispatch, otcsmid: string, otcid: string, deviceip: string) =>
  dispatch(HomeActions.passOtcid(otcsmid, otcid, deviceip));

export const SET_PAYMENT_BY_VP = (dispatch: Dispatch, isPaymentByVp: boolean) =>
  dispatch(HomeActions.setPaymentByVp(isPaymentByVp));

export const SET_AFTER_BNBL_PURCHASE = (dispatch: Dispatch, hasPurchased: boolean) =>
  dispatch(HomeActions.setPurchasedBnbl(hasPurchased));

type CartSession = Partial<Record<'otcsmid' | 'otcid' | 'ocuid' | 'ipsession' | 'memberid', string | null>>;

/** Releases the booking engine's cart. Its answer may come late, and says nothing of a cart begun since. */
export async function CLEAR_CART(
  dispatch: Dispatch,
  { otcsmid, otcid, ocuid, ipsession, memberid }: CartSession,
) {
  const isStillThere = forThisSignIn();
  const isInUse = () => {
    const { home } = store.getState();
    return isStillThere() && home.otcid === (otcid || '') && home.ipsession === (ipsession || '');
  };
  try {
    const answer = await engine.sendRequest('LogOutRemoveTempCart', {
      otcsmid: otcsmid || '',
      otcid: otcid || '',
      ocuid: ocuid || '',
      device_id: ipsession || '',
      member_id: memberid || '',
    });
    if (isTrue(answer.isSuccessful) && isTrue(answer.success) && isInUse()) dispatch(HomeActions.clearCart());
  } catch {
    // The engine releases an abandoned cart by itself.
  }
}
