/**
 * The values that a build is made with. Each must be read by its full name: the bundler replaces
 * `process.env.EXPO_PUBLIC_…` by its value, and a computed name would stay empty.
 */
export const BuildConfig = {
  /** The operator's API host; empty in the local browser build, whose page comes from that host. */
  API_BASE_URL: process.env.EXPO_PUBLIC_API_BASE_URL ?? '',
  MFP_SERVER_URL: process.env.EXPO_PUBLIC_MFP_SERVER_URL ?? '',
  USE_MOCK_REQUEST: process.env.EXPO_PUBLIC_USE_MOCK_REQUEST ?? '',
  ENV_CODE: process.env.EXPO_PUBLIC_ENV_CODE ?? '',
  NUVR_MERCHANT_CODE: process.env.EXPO_PUBLIC_NUVR_MERCHANT_CODE ?? '',
  FPX_MERCHANT_CODE: process.env.EXPO_PUBLIC_FPX_MERCHANT_CODE ?? '',
  AUTH_ENC_ALGO: process.env.EXPO_PUBLIC_AUTH_ENC_ALGO ?? '',
  AUTH_ENC_KEY: process.env.EXPO_PUBLIC_AUTH_ENC_KEY ?? '',
  AUTH_HASH_ALGO: process.env.EXPO_PUBLIC_AUTH_HASH_ALGO ?? '',
  AUTH_HASH_KEY: process.env.EXPO_PUBLIC_AUTH_HASH_KEY ?? '',
  PAYMENT_BYPASS_ALLOWED: process.env.EXPO_PUBLIC_PAYMENT_BYPASS_ALLOWED ?? '',
  PAYMENT_BYPASS_CODE: process.env.EXPO_PUBLIC_PAYMENT_BYPASS_CODE ?? '',
  /** The address that the payment gateway gets with every payment, which fails without one. */
  GATEWAY_EMAIL: process.env.EXPO_PUBLIC_GATEWAY_EMAIL ?? '',
  /** The word agreed with the booking engine that closes a member signature. */
  SIGNATURE_WORD: process.env.EXPO_PUBLIC_SIGNATURE_WORD ?? '',
  TAVI_URL: process.env.EXPO_PUBLIC_TAVI_URL ?? '',
  LOG_ERROR_TOKEN: process.env.EXPO_PUBLIC_LOG_ERROR_TOKEN ?? '',
  /** Host of the operator's web site, which serves the home, terms and help pages. */
  SITE_URL: process.env.EXPO_PUBLIC_SITE_URL ?? '',
  /** Host of the outside web forms that inbox messages lead to; settings may give it as an address. */
  WEB_FORM_HOST: (process.env.EXPO_PUBLIC_WEB_FORM_HOST ?? '').replace(/^https?:\/\/|\/.*$/g, ''),
  /** Host of the online-banking network. */
  FPX_URL: process.env.EXPO_PUBLIC_FPX_URL ?? '',
  ONELINK_URL: process.env.EXPO_PUBLIC_ONELINK_URL ?? '',
  /** Host of the booking engine's pictures. */
  ENGINE_IMAGES_URL: process.env.EXPO_PUBLIC_ENGINE_IMAGES_URL ?? '',
  MESSENGER_LINK: process.env.EXPO_PUBLIC_MESSENGER_LINK ?? '',
};

/** Switches arrive as texts: any number but 0 is on. */
export const isSwitchedOn = (value: string) => Boolean(Number(value));
