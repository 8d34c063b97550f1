import type { AdapterResponse } from '../../api/mfpAdapterRequest';
import type { LinkedCard, MemberProfile } from '../../store/userSlice';

/** A rewards card with what the member system reports of it. */
export type AccountCard = LinkedCard & {
  cardGroup?: string;
  TIERINFO?: unknown;
  ADDRESSES?: unknown;
  TELEPHONES?: unknown;
  PDPS?: string;
  CUSTOMER_TITLE?: string;
  REPORT?: Record<string, unknown> & { VP?: string };
  DISABLE_CHECKIN?: boolean;
  PROFILEPICTURE?: string;
  POINTEARNTODAY?: string;
};

/** The member's account record, as it comes with every sign-in and profile change. */
export type AccountProfile = MemberProfile & {
  oneId?: string;
  fullName?: string;
  /** For biometric sign-in; never shown. */
  loginToken?: string;
  pwChangeStatus?: number | string;
  pwForceChanged?: number | string;
  linkedCards?: AccountCard[];
  availNotificationIds?: string[];
};

export type AccountResponse<Result = AccountProfile> = AdapterResponse<Result> & { id?: string };

/** The service asks whether a sign-in shall end the session on another device. */
export const CONFIRM_SIGN_IN = 250;

export type LoginMethod = 'email' | 'mobile' | 'memberId';

export type LoginCredentials = {
  type: LoginMethod;
  email?: string;
  /** Country code and number as one text. */
  phone?: string;
  countryCode?: string;
  member?: string;
  password?: string;
  otp?: string;
  isContinueLogin?: boolean;
};
