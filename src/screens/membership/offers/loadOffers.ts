import type { Dispatch } from '@reduxjs/toolkit';
import type { ApiStatus, FeatureFlagNode } from '../../../store/apiStatus';
import { MembershipActions } from '../../../store/membershipSlice';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { GetEVoucherInquiry, GetEVoucherInquiryHistory, GetFindEarnNRedeemEntitlements } from '../api';
import { type HeldOffers, tellsOfVouchers } from './storedOffers';

type OfferData = keyof HeldOffers;

const FOR_EARNED_POINTS = 'VCDR';

export const isOn = (apiStatus: ApiStatus | null, part: 'vcvs' | 'evoucher' | 'earnRedeem') =>
  isTrue((apiStatus?.offerwallet?.[part] as FeatureFlagNode | undefined)?.active);

/** What the features that are on have to show. */
const neededOffers = (apiStatus: ApiStatus | null): OfferData[] => [
  ...(isOn(apiStatus, 'vcvs') ? (['entitlementData'] as const) : []),
  ...(isOn(apiStatus, 'evoucher') ? (['inquiryData', 'historyData'] as const) : []),
];

/** What the wallet's list lacks. A refusal is an answer too: some say so that there are no vouchers. */
export const missingOffers = (held: HeldOffers, apiStatus: ApiStatus | null) =>
  neededOffers(apiStatus).filter((name) => !held[name]);

/** What a visit asks for: besides what is missing, the vouchers of which an answer has told nothing. */
export const offersToLoad = (held: HeldOffers, apiStatus: ApiStatus | null) =>
  neededOffers(apiStatus).filter((name) =>
    name === 'entitlementData' ? !held[name] : !tellsOfVouchers(held[name]),
  );

/** Counts redemptions: what was asked for before one still holds the offer that is gone. */
let redemptions = 0;

/** Asks for some of the member's offers, or for all of them. Tells whether all have come, or are asked for anew. */
export async function loadOffers(
  dispatch: Dispatch,
  memberId: string,
  wanted: OfferData[] = neededOffers(store.getState().home.apiStatus),
) {
  const { membership: before, home } = store.getState();
  const begunAfter = redemptions;
  const isOutdated = () => redemptions !== begunAfter;
  const dispatchInTime: Dispatch = (action) => (isOutdated() ? action : dispatch(action));
  const load = {
    entitlementData: () =>
      Promise.all([
        GetFindEarnNRedeemEntitlements(dispatchInTime, memberId),
        isOn(home.apiStatus, 'earnRedeem') &&
          GetFindEarnNRedeemEntitlements(dispatchInTime, memberId, FOR_EARNED_POINTS),
      ]),
    inquiryData: () => GetEVoucherInquiry(dispatchInTime, memberId),
    historyData: () => GetEVoucherInquiryHistory(dispatchInTime, memberId),
  };
  await Promise.all(wanted.map((name) => load[name]()));
  const after = store.getState().membership;
  return isOutdated() || wanted.every((name) => after[name] !== before[name]);
}

/** After a redemption: an offer that is gone must not be shown, nor redeemed, again. */
export function forgetOffers(dispatch: Dispatch) {
  redemptions += 1;
  dispatch(MembershipActions.entitlementSuccess(null));
  void GetFindEarnNRedeemEntitlements(dispatch, '');
  void GetEVoucherInquiry(dispatch, '');
}
