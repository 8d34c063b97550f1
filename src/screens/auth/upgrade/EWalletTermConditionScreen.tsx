/*
 * Shows a legal document with a close button, in the language of the app. A document passed in the
 * route takes precedence over the terms found through useContentAddresses.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '../../../components/buttons/Button';
import { LEGAL_LINKS } from '../../../config/legalLinks';
import { inLanguage } from '../../../i18n/i18n';
import { goBack } from '../../../navigation/goTo';
import { useParams } from '../../../navigation/useParams';
import { useContentAddresses } from '../../../services/content/useContentAddresses';
import { LegalPage } from './LegalPage';

/**
 * The screen reads the addresses back by these same keys, so a key must be renamed in both places.
 */
const CONFIGURED = {
  ZIN_TERMS_AND_CONDITIONS: LEGAL_LINKS.termsOfService.en,
  ZIN_TERMS_AND_CONDITIONS_ZH: LEGAL_LINKS.termsOfService.mandarin,
};

/** One legal document: the wallet's terms, or the one that the caller names. */
export function EWalletTermConditionScreen() {
  const { t } = useTranslation();
  const addresses = useContentAddresses(CONFIGURED);
  // The title depends on privacyPolicy alone. A caller that passes webUrl without it gets the
  // heading of the terms.
  const { webUrl, privacyPolicy, injectedJavaScript } = useParams('ewallet-termcondition-screen') ?? {};
  const { en, mandarin } = webUrl ?? {
    en: addresses.ZIN_TERMS_AND_CONDITIONS,
    mandarin: addresses.ZIN_TERMS_AND_CONDITIONS_ZH,
  };
  return (
    <LegalPage
      title={t(privacyPolicy ? 'settingsCard.privacy_policy_text' : 'settingsCard.terms_services_text')}
      url={inLanguage(en, mandarin)}
      injectedJavaScript={injectedJavaScript}
    >
      <Button.ActionButton buttonText={t('ecash.prompt.closeLabel')} onPress={goBack} />
    </LegalPage>
  );
}
