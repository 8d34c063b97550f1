/*
 * Holds who is signed in and the member's profile, which is put together from several answers: the
 * sign-in, the profile request, the wallet's balances and single edits. Most edits go through a
 * helper that overwrites fields of `customerdetails`; a whole profile answer is merged so that
 * derived fields without a value do not displace held ones. The slice resets itself instead of
 * using the common helper, because an expired session must leave its message behind. The
 * `loggedIn` flag is also read by the store's middleware to tell a new sign-in from a refresh.
 */
import { createReducer } from '@reduxjs/toolkit';
import { AppConfig } from '../config/appConfig';
import { formatProfileData, getMobileDetail, type MobileDetail } from '../utils/member/profileData';
import { createActions, typesOf } from './actions';
import { EwalletActions } from './ewalletSlice';

export type Address = {
  address1: string;
  address2: string;
  address3: string;
  city: string;
  state: string;
  country: string;
  postalCode: string;
};

/** What the member adapter reports of a rewards card. */
export type MemberReport = {
  VP: string;
  CustomerCardTypeCategory: string | null;
  CustomerCardTypeDescEN: string | null;
  CustomerCardTypeDescCH: string | null;
  CustomerTierPointStatusEN: string | null;
  CustomerTierPointStatusEN2: string | null;
  CustomerTierPointStatusCH: string | null;
  CustomerTierPointStatusCH2: string | null;
  TierPoint: string | null;
  ECash: string | null;
  VipSlotCredits: string | null;
  NonVipNNCredits: string | null;
  CustomerDateAdded: string | null;
  CustomerTierPointRank: string | null;
  /** Absent until the member system has answered. */
  CustomerTypeCode?: string;
};

/** The member's profile: these fields and whatever else the member adapter's own record holds. */
export type CustomerDetails = {
  /**
   * Empty text until points are reported; afterwards 0 stands for none.
   */
  POINTEARNTODAY: string | number;
  NOTIFICATION: unknown;
  PROFILEPICTURE: string;
  profile: Record<string, unknown>;
  oneid: string;
  userkey: string;
  secretkey: string;
  sessionid: string;
  /**
   * The balance is held here and in `REPORT.VP`; a new wallet list writes both.
   */
  VP: string;
  customerName: string;
  PDPS: string;
  customerID: string;
  currency2: string;
  preferredLanguage: string;
  emailAddress: string;
  dob: string;
  /**
   * The same number is also held as `ICPassportNo`, and `updateIc` writes the two together so that
   * readers of either name agree.
   */
  icPassportNumber: string;
  telephoneNumber: MobileDetail;
  address: Address;
  REPORT: MemberReport;
  drs_Details: Record<string, unknown>;
  DISABLE_CHECKIN: boolean;
  ICPassportNo?: string;
  hasNewNotification?: boolean;
  CUSTOMERPROFILE?: Record<string, unknown>;
  /**
   * Needed because `getCustomerProfile` spreads the whole answer into this object, with fields
   * that are not listed above.
   */
  [field: string]: unknown;
};

export type LinkedCard = { cardId?: string; cardType?: string; [field: string]: unknown };

/** The member record of the sign-in answer. */
export type MemberProfile = {
  email?: string;
  mobile?: string;
  firstName?: string;
  lastName?: string;
  dob?: string;
  nationality?: string;
  nricPassport?: string;
  country?: string;
  pdps?: string;
  emailVerified?: number | string;
  mobileVerified?: number | string;
  linkedCards?: LinkedCard[];
  linkedKRX?: number | string | boolean;
  editableFields?: unknown;
  eWalletStatus?: number | string;
  sessionId?: string;
  [field: string]: unknown;
};

export type UserState = {
  memberid: string | null;
  email: string | null;
  error: string | null;
  signupRequired: boolean;
  fbid: string | null;
  bioenabled: boolean | null;
  biosupported: boolean;
  krxProfileFailed: boolean;
  loggedIn: boolean;
  /**
   * Empty while there is nothing to tell. A message that is not empty arrives together with a full
   * reset of this slice, so it is the one value that outlives the member's data.
   */
  sessionExpiredMessage: string;
  isFirstTime: boolean;
  hasMigrated: boolean;
  hasPromptForMigration: boolean;
  pwChangeStatus: string | number | null;
  currency: string;
  isUpdateProfile: boolean;
  hero: Record<string, unknown>;
  customerdetails: CustomerDetails;
  profile?: MemberProfile;
  /**
   * Set by `updateDrsDetails`; it is separate from the field of the same name inside
   * `customerdetails`.
   */
  drs_Details?: { email?: string; mobile?: string } | null;
  fetching?: boolean;
  password?: string | null;
};

/**
 * Also the state after a sign-out, so a setting that has to outlive the member cannot be kept in
 * this slice alone. The optional fields are left out and therefore become absent again.
 */
const initialState: UserState = {
  memberid: null,
  email: null,
  error: null,
  signupRequired: false,
  fbid: null,
  bioenabled: null,
  biosupported: false,
  krxProfileFailed: false,
  loggedIn: false,
  sessionExpiredMessage: '',
  isFirstTime: false,
  hasMigrated: false,
  hasPromptForMigration: false,
  pwChangeStatus: null,
  currency: 'MYR',
  isUpdateProfile: true,
  hero: {},
  customerdetails: {
    POINTEARNTODAY: '',
    NOTIFICATION: '',
    PROFILEPICTURE: '',
    profile: {},
    oneid: '',
    userkey: '',
    secretkey: '',
    sessionid: '',
    VP: '',
    customerName: '',
    PDPS: '',
    customerID: '',
    currency2: '',
    preferredLanguage: '',
    emailAddress: '',
    dob: '',
    icPassportNumber: '',
    telephoneNumber: { full: '' },
    address: { address1: '', address2: '', address3: '', city: '', state: '', country: '', postalCode: '' },
    REPORT: {
      VP: '',
      CustomerCardTypeCategory: null,
      CustomerCardTypeDescEN: null,
      CustomerCardTypeDescCH: null,
      CustomerTierPointStatusEN: null,
      CustomerTierPointStatusEN2: null,
      CustomerTierPointStatusCH: null,
      CustomerTierPointStatusCH2: null,
      TierPoint: null,
      ECash: null,
      VipSlotCredits: null,
      NonVipNNCredits: null,
      CustomerDateAdded: null,
      CustomerTierPointRank: null,
    },
    drs_Details: {},
    DISABLE_CHECKIN: false,
  },
};

export const UserActions = createActions({
  loginSuccess: (memberid: string | null, pwChangeStatus?: string | number | null) => ({
    memberid,
    pwChangeStatus,
  }),
  // `signupRequired` falls back to false, so a later failure that does not mention it withdraws an
  // earlier request to sign up.
  loginFailure: (error: string | null, signupRequired = false) => ({ error, signupRequired }),
  setRetrieveProfileFailed: (isFailed: boolean) => ({ isFailed }),
  getCustomerProfile: (result: Record<string, unknown>) => ({ result }),
  /** For answers that tell nothing of the member's card but its number and type. */
  updateCardHolder: (holder: { CustomerName?: string; NATIONALITY?: string; ICPassportNo?: string }) => ({
    holder,
  }),
  logout: () => ({}),
  wipe: () => ({}),
  updateEmail: (email: string) => ({ email }),
  updateIc: (icPassportNumber: string) => ({ icPassportNumber }),
  updateMobile: (mobile: string) => ({ mobile }),
  updateAddress: (address: Address) => ({ address }),
  updatePref: (pref: { enews?: string; sms?: string }) => ({ pref }),
  updateProfileImage: (image: string) => ({ image }),
  updateLoggedin: () => ({}),
  updatePwChangeStatus: (pwChangeStatus: string | number | null) => ({ pwChangeStatus }),
  updatePdps: () => ({}),
  updateProfileVp: (vp: string) => ({ vp }),
  updateProfileEcash: (ecash: string) => ({ ecash }),
  updateOneId: (oneid: string) => ({ oneid }),
  updateMemberId: (memberid: string) => ({ memberid }),
  updateUserKey: (userkey: string) => ({ userkey }),
  updateSecretKey: (secretkey: string) => ({ secretkey }),
  updateSessionId: (sessionid: string) => ({ sessionid }),
  updateHero: (hero: Record<string, unknown>) => ({ hero }),
  updateProfileInfo: (profile: MemberProfile) => ({ profile }),
  updateDrsDetails: (details: { email?: string; mobile?: string } | null) => ({ details }),
  updateProfileStatus: (isUpdateProfile: boolean) => ({ isUpdateProfile }),
  updateHasNewNotification: (hasNew: boolean) => ({ hasNew }),
  setSessionExpiredMessage: (message: string) => ({ message }),
  updatePointDetails: (pointDetails?: { visiblePointsEarnedToday?: string | number } | null) => ({
    pointDetails,
  }),
});

/** An absent or empty field never takes the place of one that is held, such as the identity number. */
const filledFields = (fields: Record<string, unknown>, held: CustomerDetails) =>
  Object.fromEntries(
    Object.entries(fields).filter(([name, value]) => !isEmpty(value) || isEmpty(held[name])),
  );
/**
 * Looks into objects: `{ full: '' }`, an address of empty strings and `{}` are all empty. The
 * number 0, `false` and any array, even one without items, count as filled. In `filledFields` an
 * empty value still passes if the held one is empty as well, so a field may be set to its blank
 * form the first time.
 */
const isEmpty = (value: unknown): boolean =>
  value === undefined ||
  value === null ||
  value === '' ||
  (typeof value === 'object' && !Array.isArray(value) && Object.values(value).every(isEmpty));

/**
 * Only the exact text "true" gives "0"; "false", other spellings and an absent value give "3". An
 * update that names just one of the two preferences therefore sets the other to "3".
 */
const preference = (value?: string) => (value === 'true' ? '0' : '3');

export const userReducer = createReducer(initialState, (builder) => {
  /** Most actions set one field of the profile. */
  const setsDetail = <Action extends { type: string }>(
    creator: { (...values: never[]): Action; type: string },
    fields: (action: Action) => Partial<CustomerDetails>,
  ) =>
    builder.addCase(creator.type, (state, action) => {
      // The merge is shallow: a nested value such as the address or the telephone number is
      // replaced whole, so callers must supply all of its parts.
      Object.assign(state.customerdetails, fields(action as Action));
    });

  builder
    .addCase(UserActions.loginSuccess, (state, { memberid, pwChangeStatus }) => {
      // The store's middleware has compared `loggedIn` before this runs, which is how it sees
      // whether the member is new. An omitted `pwChangeStatus` is written as undefined over the
      // held one.
      Object.assign(state, { memberid, pwChangeStatus, loggedIn: true });
    })
    .addCase(UserActions.loginFailure, (state, { error, signupRequired }) => {
      // The member's id and profile are left in place; a failure is not a sign-out.
      Object.assign(state, { error, signupRequired, loggedIn: false, fetching: true });
    })
    .addCase(UserActions.setRetrieveProfileFailed, (state, { isFailed }) => {
      state.krxProfileFailed = isFailed;
    })
    .addCase(UserActions.getCustomerProfile, (state, { result }) => {
      const held = state.customerdetails as CustomerDetails;
      // The derived fields are compared with the profile as it was before this answer, so this has
      // to come before the assignment below.
      const derived = filledFields(formatProfileData(result), held);
      // Later spreads win: the raw answer goes over the held profile, and the derived fields go
      // over both. If the answer has no number and one is held, the derived blank was already
      // filtered out and cannot overwrite it.
      state.customerdetails = { ...held, ...result, ...derived };
      // A profile answer counts as signed in even without `loginSuccess`. A `loginSuccess` that
      // follows is then taken for a refresh, and the middleware begins no new sign-in for it.
      state.loggedIn = true;
    })
    .addCase(UserActions.updateCardHolder, ({ customerdetails }, { holder }) => {
      // Only an absent name keeps the held one; an empty string would replace it.
      customerdetails.customerName = holder.CustomerName ?? customerdetails.customerName;
      // Merges into the record so that its other fields survive. Spreading an absent record is
      // harmless and gives a new one. `loggedIn` is not touched.
      customerdetails.CUSTOMERPROFILE = { ...customerdetails.CUSTOMERPROFILE, ...holder };
    })
    .addCase(UserActions.wipe, (state) => {
      // Clears just these two; the member stays signed in.
      Object.assign(state, { password: null, fbid: null });
    })
    .addCase(UserActions.updateLoggedin, (state) => {
      state.loggedIn = true;
    })
    .addCase(UserActions.updatePwChangeStatus, (state, { pwChangeStatus }) => {
      state.pwChangeStatus = pwChangeStatus;
    })
    .addCase(UserActions.updatePdps, (state) => {
      // The flag is held in two records under differently cased names, and both must change
      // together. `profile` may still be absent, in which case it is created with this field
      // alone.
      state.customerdetails.PDPS = 'Y';
      state.profile = { ...state.profile, pdps: 'Y' };
    })
    .addCase(UserActions.updatePref, (state, { pref }) => {
      state.customerdetails.CUSTOMERPROFILE = {
        ...state.customerdetails.CUSTOMERPROFILE,
        ENEWS: preference(pref.enews),
        SMS: preference(pref.sms),
      };
    })
    .addCase(UserActions.updateProfileVp, (state, { vp }) => {
      state.customerdetails.REPORT.VP = vp;
    })
    .addCase(UserActions.updateProfileEcash, (state, { ecash }) => {
      state.customerdetails.REPORT.ECash = ecash;
    })
    // The wallet's balances are the profile's too, and newer.
    .addCase(EwalletActions.updateEwalletList, ({ customerdetails }, { ewallet }) => {
      // A null list changes nothing, so the last known balances stay in the profile.
      for (const { id, amount } of ewallet ?? []) {
        // Brings the text to its shortest form: "10.00" becomes "10" and "10.50" becomes "10.5".
        // An empty amount becomes "0".
        const balance = String(Number(amount));
        // The configuration gives the name of the `REPORT` field for each purse id, so a new kind
        // of purse needs an entry there too.
        Object.assign(customerdetails.REPORT, { [AppConfig.ewalletId[id]]: balance });
        if (id === 'VP') customerdetails.VP = balance;
      }
    })
    .addCase(UserActions.updateMemberId, (state, { memberid }) => {
      // Changes the id alone; neither `loggedIn` nor the count of sign-ins follows from it.
      state.memberid = memberid;
    })
    .addCase(UserActions.updateHero, (state, { hero }) => {
      state.hero = hero;
    })
    .addCase(UserActions.updateProfileInfo, (state, { profile }) => {
      state.profile = profile;
    })
    .addCase(UserActions.updateDrsDetails, (state, { details }) => {
      state.drs_Details = details;
    })
    .addCase(UserActions.updateProfileStatus, (state, { isUpdateProfile }) => {
      state.isUpdateProfile = isUpdateProfile;
    })
    .addCase(UserActions.setSessionExpiredMessage, (state, { message }) =>
      message ? { ...initialState, sessionExpiredMessage: message } : { ...state, sessionExpiredMessage: '' },
    )
    .addCase(UserActions.logout, () => initialState);

  setsDetail(UserActions.updateEmail, ({ email }) => ({ emailAddress: email }));
  // Both names get the number, since a later profile is checked field by field against what is
  // held under each name.
  setsDetail(UserActions.updateIc, ({ icPassportNumber }) => ({
    icPassportNumber,
    ICPassportNo: icPassportNumber,
  }));
  // The number is stored in its split form, the same shape that the initial state has, not as the
  // text that was passed.
  setsDetail(UserActions.updateMobile, ({ mobile }) => ({ telephoneNumber: getMobileDetail(mobile) }));
  setsDetail(UserActions.updateAddress, ({ address }) => ({ address }));
  setsDetail(UserActions.updateProfileImage, ({ image }) => ({ PROFILEPICTURE: image }));
  setsDetail(UserActions.updateOneId, ({ oneid }) => ({ oneid }));
  setsDetail(UserActions.updateUserKey, ({ userkey }) => ({ userkey }));
  setsDetail(UserActions.updateSecretKey, ({ secretkey }) => ({ secretkey }));
  setsDetail(UserActions.updateSessionId, ({ sessionid }) => ({ sessionid }));
  setsDetail(UserActions.updateHasNewNotification, ({ hasNew }) => ({ hasNewNotification: hasNew }));
  // Absent details, an absent count and an empty text all become 0; a count that came as text
  // stays text.
  setsDetail(UserActions.updatePointDetails, ({ pointDetails }) => ({
    POINTEARNTODAY: pointDetails?.visiblePointsEarnedToday || 0,
  }));
});

/**
 * The membership slice exports its own types under this name as well, so check the path when
 * importing it.
 */
export const LoginTypes = typesOf(UserActions);
