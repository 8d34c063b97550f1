import { AppConfig } from './appConfig';
import { BuildConfig } from './buildConfig';

const { link } = AppConfig;

/** The operator's legal pages by language code, and the terms of the online-banking network. */
export const LEGAL_LINKS = {
  pdpa: {
    en: `${BuildConfig.SITE_URL}/en/privacy-policy-for-app.html`,
    mandarin: link.PERSONAL_DATA_PROCESSING_CN_URL,
  },
  termsOfService: { en: link.TERMS_AND_CONDITIONS_URL, mandarin: link.TERMS_AND_CONDITIONS_CN_URL },
  FPX_TERMS: `${BuildConfig.FPX_URL}/FPXMain/termsAndConditions.jsp`,
};
