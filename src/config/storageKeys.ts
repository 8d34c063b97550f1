/**
 * The names under which the app keeps small values. Installed apps hold data under them, so they
 * never change, the blank in front of "misc.noVhpmsRecord" included.
 */
export const StorageKeys = {
  auth: {
    lastLoginMethod: 'auth.loginMethod',
    loggedInOneId: 'auth.loggedOneId',
    loginSessionID: 'auth.sessionId',
    biometricLoginToken: 'auth.biologinToken',
    lastLoginEmail: 'auth.email',
    lastLoginMobile: 'auth.mobile',
    lastLoginMobileCountryCode: 'auth.mobileCountryCode',
    lastLoginKrxID: 'auth.krxId',
  },
  enabledBiometric: 'settings.enabledBiometric',
  preferredLanguage: 'settings.preferredLanguage',
  preferredCurrency: 'settings.preferredCurrency',
  isNotFirstLaunch: 'misc.isNotFirstLaunch',
  shortcutData: 'misc.shortcutData',
  errorDetails: 'misc.errorDetails',
  errorId: 'misc.errorId',
  noVhpmsRecord: ' misc.noVhpmsRecord',
  recordDate: 'misc.recordDate',
  afterPaymentDelay: 'misc.afterPaymentDelay',
  fcmToken: 'notificationToken.fcm',
  hwPushToken: 'notificationToken.hwPush',
  downloadedNotifIds: 'notification.downloadedMessageIds',
} as const;

/** Credentials: only the platform's protected storage holds them. */
export const VAULT_KEYS = [
  StorageKeys.auth.loginSessionID,
  StorageKeys.auth.biometricLoginToken,
  'EWalletAccessToken',
] as const;

/** Keys of single features. */
const FEATURE_KEYS = [
  'loginNoticePrompt',
  'sentCode',
  'hasBnBlInCart',
  'flagPreActivate',
  'contactsExplained',
  'firstECash',
  'firstVerification',
  'tableGame',
] as const;

/** Keys that a member's id follows. */
const MEMBER_KEYS = [
  'accountDeletion',
  'digitalKey',
  'language',
  'openPayments',
  'profilePicture',
  'stayPayments',
  'queuePlace',
] as const;

/**
 * Excluding objects drops the nested auth group from the union; AuthKey puts its strings back.
 */
type AppWideKey = Exclude<(typeof StorageKeys)[keyof typeof StorageKeys], object> | AuthKey;
type AuthKey = (typeof StorageKeys.auth)[keyof typeof StorageKeys.auth];

export type VaultKey = (typeof VAULT_KEYS)[number];
/**
 * Vault keys are taken out, so the type checker rejects them wherever a StorageKey is expected.
 * The template part accepts any ending after a member key, even none.
 */
export type StorageKey =
  Exclude<AppWideKey, VaultKey> | (typeof FEATURE_KEYS)[number] | `${(typeof MEMBER_KEYS)[number]}${string}`;

/**
 * The filter skips the nested auth object, whose values are spread separately. Two vault keys get
 * in this way, which is why isStorageKey has to rule them out itself.
 */
const plainKeys = new Set<string>([
  ...Object.values(StorageKeys.auth),
  ...Object.values(StorageKeys).filter((key) => typeof key === 'string'),
  ...FEATURE_KEYS,
]);

/**
 * The cast is needed because includes on the literal tuple would not accept an arbitrary string.
 */
export const isVaultKey = (key: string): key is VaultKey => (VAULT_KEYS as readonly string[]).includes(key);

/**
 * 'auth.sessionId' fails although plainKeys has it, 'digitalKey42' passes by its start, and
 * 'misc.noVhpmsRecord' without its leading blank fails. A member key matches as a mere prefix, so
 * whatever follows it is not checked.
 */
export const isStorageKey = (key: string): key is StorageKey =>
  !isVaultKey(key) && (plainKeys.has(key) || MEMBER_KEYS.some((start) => key.startsWith(start)));
