/*
 * Gathers the app's fixed settings into one object: addresses, codes, limits and sets of names.
 * Build values and the hotel table are read once, when the module loads, and small helpers turn
 * them into full addresses, name sets and property codes. Later changes to those sources therefore
 * don't reach the strings built here.
 */
import { HOTELS } from '../constants/hotels';
import { BuildConfig, isSwitchedOn } from './buildConfig';
import release from './release.json';

/**
 * Makes an object whose values equal its keys: 'fcm' and 'hms' give { fcm: 'fcm', hms: 'hms' }.
 * The cast restores the exact names, which Object.fromEntries widens to plain strings.
 */
const sameNames = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };

/**
 * Joins without adding a slash, so each path must start with one.
 */
const site = (path: string) => `${BuildConfig.SITE_URL}${path}`;

/**
 * Reduces each hotel to its code under the same name, so a hotel added to HOTELS turns up in
 * PROPERTY_CODE by itself.
 */
const propertyCodes = Object.fromEntries(
  Object.entries(HOTELS).map(([name, { code }]) => [name, code]),
) as Record<keyof typeof HOTELS, string>;

/**
 * The const assertion makes the fields read-only for the type checker but freezes nothing at run
 * time. An empty bypass switch counts as off, since Number('') is 0. In PROPERTY_CODE the two SL_
 * names follow the spread and share the code of AMBREL_HOTEL. SUCCESSFUL in MIWA_SCAN_STATUS_CODE
 * is 0, so compare it explicitly instead of testing for truth.
 */
export const AppConfig = {
  envCode: BuildConfig.ENV_CODE,
  appVersion: release.version,
  buildNumber: String(release.build),
  TP_MAX_PURCHASE_TIX_COUNT: 10,

  error: sameNames('noNetwork', 'scheduledMaintenance', 'updateAvailable'),

  link: {
    onelink: `${BuildConfig.ONELINK_URL}/kvlapp`,
    orvantaHome: BuildConfig.SITE_URL,
    IMAGEURL: `${BuildConfig.ENGINE_IMAGES_URL}/NuvariGale_OutdoorTP_WR/`,
    APILISTURL: `${BuildConfig.API_BASE_URL}/api/app.json`,
    TERMS_AND_CONDITIONS_URL: site('/en/terms-and-conditions-for-app.html'),
    TERMS_AND_CONDITIONS_CN_URL: site('/zh_cn/terms-and-conditions-for-app.html'),
    PERSONAL_DATA_PROCESSING_URL: site('/en/privacy-policy.html'),
    PERSONAL_DATA_PROCESSING_CN_URL: site('/zh_cn/privacy-policy-for-app.html'),
    fbMessengerLink: BuildConfig.MESSENGER_LINK,
    DIGITAL_KEY_FAQ_EN_URL: site('/en/hotels/digital-key-faq.html'),
    DIGITAL_KEY_FAQ_CN_URL: site('/zh/hotels/digital-key-faq.html'),
    MOBILE_CHECK_IN_TERMS_AND_CONDITIONS_URL: site('/en/mobile-check-in-terms-conditions.html'),
  },

  api: {
    nuvrMerchantCode: BuildConfig.NUVR_MERCHANT_CODE,
    fpxMerchantCode: BuildConfig.FPX_MERCHANT_CODE,
    authEncAlgo: BuildConfig.AUTH_ENC_ALGO,
    authEncKey: BuildConfig.AUTH_ENC_KEY,
    authHashAlgo: BuildConfig.AUTH_HASH_ALGO,
    authHashKey: BuildConfig.AUTH_HASH_KEY,
    paymentBypassAllowed: isSwitchedOn(BuildConfig.PAYMENT_BYPASS_ALLOWED),
    paymentBypassAuthCode: BuildConfig.PAYMENT_BYPASS_CODE,
    taviURL: BuildConfig.TAVI_URL,
  },

  /** The resort's security, at any hour. */
  securityHotlines: [
    { shown: '+603 5550 1999', dialled: '0060355501999' },
    { shown: '+609 5550 2999', dialled: '0060955502999' },
  ],

  loginMethod: sameNames('mobile', 'email', 'memberId'),
  registrationType: sameNames('mobile', 'email', 'krx', 'upgradeToKRX'),
  otpMethod: sameNames('email', 'mobile'),
  notificationProvider: sameNames('fcm', 'hms'),
  inputType: sameNames('password', 'nricPassport', 'memberId'),

  inputRules: { phoneNumberMaxLength: 15 },
  /** The screen height against which some screens scale their pictures. */
  ui: { heightGuide: 680 },

  otpActionTypes: {
    register: '18',
    changeEmailMobile: '19',
    login: '20',
    linkCards: '21',
    resetPassword: '22',
    resetPIN: '24',
    activeEwallet: '25',
    zinSetPIN: 'SET_PIN',
    zinForgotPIN: 'FORGET_PIN',
  },

  eCash: {
    FIRSTECASH: 'firstECash',
    FIRSTVERIFICATION: 'firstVerification',
    TABLEGAME: 'tableGame',
    PAYMENT_BY_VP: 'payByVP',
  },

  PROPERTY_CODE: {
    ...propertyCodes,
    SL_OSTREL_HOTEL: HOTELS.AMBREL_HOTEL.code,
    SL_PELMAR_HOTEL: HOTELS.AMBREL_HOTEL.code,
  },

  MIWA_SCAN_STATUS_CODE: {
    AUTH_KEY: 999,
    CONNECTING: 777,
    TIME_OUT: 249,
    SUCCESSFUL: 0,
    BLE_INACTIVE: 253,
    USER_CANCEL: 252,
  },

  custCardType: {
    ...sameNames('Platinum', 'Classic', 'Silver', 'CirraSilver', 'CirraGold', 'Gold', 'CirraClassic'),
    OrlithClub: 'Orlith Club',
  },

  ewalletId: { ZC: 'SLCC', ZT: 'SLRC', VP: 'VP' },
} as const;
