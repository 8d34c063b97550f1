import type { Dispatch } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { removeItem } from '../../platform/storage/plainStorage';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { isTrue } from '../../utils/isTrue';
import { getMobileDetail } from '../../utils/member/profileData';
import { AppAnalytics } from '../analytics';
import { CredentialCache } from '../credentialCache';
import { ErrorLogService } from '../errorLog';
import { checkHasNewNotifications } from '../notifications/inbox';
import type { AccountProfile, AccountResponse, LoginCredentials } from './accountTypes';
import { buildLegacyCustomerProfile } from './legacyProfile';

type SignInResult = {
  response: AccountResponse;
  /** What the member signed in with; nothing for biometrics and for a refresh. */
  credentials?: LoginCredentials;
  /** False once the member has signed out, or another one has signed in, since the request. */
  isStillThere: () => boolean;
};

/** The record in the older shape that some screens read. */
export function setCustomerData(dispatch: Dispatch, profile: AccountProfile) {
  dispatch(UserActions.getCustomerProfile(buildLegacyCustomerProfile(profile)));
  dispatch(UserActions.setRetrieveProfileFailed(false));
}

const cardOf = ({ linkedCards }: AccountProfile = {}) => linkedCards?.[0];

/** Who changes the contact that they sign in with finds the new one in the sign-in form. */
export async function rememberContacts({ email, mobile }: Pick<AccountProfile, 'email' | 'mobile'>) {
  const { countryCode } = getMobileDetail(mobile);
  try {
    if (email) await CredentialCache.setLastLoginEmail(email);
    if (mobile && countryCode) await CredentialCache.setLastLoginMobile({ mobile, countryCode });
  } catch {
    // A phone that can't store them leaves it to the member to type them.
  }
}

/** The record in all the places that screens read it from. */
export function showProfile(dispatch: Dispatch, profile: AccountProfile) {
  const card = cardOf(profile);
  const heldCard = cardOf(store.getState().user.profile);
  dispatch(UserActions.updateProfileInfo(profile));
  dispatch(UserActions.updateEmail(profile.email ?? ''));
  dispatch(UserActions.updateIc(profile.nricPassport ?? ''));
  dispatch(UserActions.updateMobile(profile.mobile ?? ''));
  // Some answers tell only a card's number and type: what is known of the same card stays, its balances for one.
  if (card && !card.TIERINFO && String(card.cardId) === String(heldCard?.cardId)) {
    const { fullName: CustomerName, nationality: NATIONALITY, nricPassport: ICPassportNo } = profile;
    dispatch(UserActions.updateCardHolder({ CustomerName, NATIONALITY, ICPassportNo }));
  } else setCustomerData(dispatch, profile);
  void rememberContacts(profile);
}

async function rememberIdentifiers({ type, email, phone, countryCode, member }: LoginCredentials) {
  await CredentialCache.setLastLoginMethod(type);
  if (email) await CredentialCache.setLastLoginEmail(email);
  if (phone && countryCode) await CredentialCache.setLastLoginMobile({ mobile: phone, countryCode });
  if (member) await CredentialCache.setLastLoginKrxID(member);
}

async function cacheCredentials({ oneId, sessionId, loginToken }: AccountProfile) {
  if ((await CredentialCache.getLoggedInOneId()) !== oneId) {
    // The former member's token must not open that account for whoever holds the phone now.
    await CredentialCache.setIsBiologinEnabled(false);
    await CredentialCache.setBiometricLoginToken('');
  }
  // Storing a session ends the wallet's, so a refresh within the same session leaves it alone.
  if (sessionId && sessionId !== (await CredentialCache.getLoggedInSessionId()))
    await CredentialCache.setLoggedInSessionId(sessionId);
  if (oneId) {
    await CredentialCache.setLoggedInOneId(oneId);
    // Their account is there: a deletion without an answer wasn't made.
    await removeItem(`accountDeletion${oneId}`);
    void ErrorLogService.updateErrorLogWithOneId(oneId);
  }
  if (loginToken) await CredentialCache.setBiometricLoginToken(loginToken);
}

function showMember(dispatch: Dispatch, profile: AccountProfile) {
  const cardId = profile.linkedCards?.[0]?.cardId;
  dispatch(UserActions.loginSuccess(String(cardId || profile.oneId || ''), profile.pwChangeStatus));
  dispatch(UserActions.updateOneId(profile.oneId ?? ''));
  dispatch(UserActions.updateSessionId(profile.sessionId ?? ''));
  showProfile(dispatch, profile);
  void checkHasNewNotifications(dispatch, profile.availNotificationIds);
}

/** A hotel that lacked a booked stay is asked again on the next day. */
async function clearOldNoRecordFlag() {
  const raisedOn = Number(await CredentialCache.getNoRecordDate());
  if (dayjs().startOf('day').valueOf() > raisedOn) await CredentialCache.clearNoRecordFlag();
}

/** Every successful sign-in and refresh ends here: it fills the credential cache, then the store. */
export async function handleLoginResponse(
  dispatch: Dispatch,
  { response, credentials, isStillThere }: SignInResult,
) {
  if (!isTrue(response.success)) return;
  void AppAnalytics.currentInstance.trackEvent(`Login via ${credentials?.type ?? 'auto'} Success`);
  if (isStillThere()) void AppAnalytics.currentInstance.setUser(response.id);

  const profile = response.result;
  if (profile && isStillThere()) {
    try {
      await cacheCredentials(profile);
      if (credentials) await rememberIdentifiers(credentials);
    } catch {
      // A phone that can't store them signs in by password next time.
    }
    if (!isStillThere()) return;
    showMember(dispatch, profile);
  }
  await clearOldNoRecordFlag().catch(() => undefined);
}
