/*
 * Adds the params of the currency, language and legal page routes to the shared RouteParams by
 * declaration merging.
 */
import type { LanguageCode } from '../../../i18n/i18n';

type LanguageSettingParams = { language: LanguageCode };

declare module '../../../navigation/params' {
  interface RouteParams {
    'currency-setting-screen': undefined;
    'currency-settings-screen': undefined;
    'language-setting-screen': LanguageSettingParams;
    'language-settings-screen': LanguageSettingParams;
    'privacy-policy-screen': { label: string; uri: string };
  }
}
