/*
 * Shows the terms of service in the app's language and starts the upgrade to a rewards card when
 * the member accepts. LegalPage draws the document, with the agreement text and the buttons as its
 * children. The work after the tap belongs to useUpgrade, whose isBusy drives the loader around
 * the page. Closing goes back without a request.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { LEGAL_LINKS } from '../../../config/legalLinks';
import { inLanguage } from '../../../i18n/i18n';
import { goBack, goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { LegalPage } from './LegalPage';
import { useUpgrade } from './useUpgrade';

/** The terms that a member agrees to with the upgrade to a rewards card. */
export function EWalletActivationScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The screen parameter isn't used here: useUpgrade hands it on to the success page. It is
  // undefined when the route has no parameters.
  const { isBusy, callUpgradeToKRX } = useUpgrade(useParams('ewallet-activation-screen')?.screen);
  // The terms are resolved to one language for this page, while pdpa is passed on with its
  // languages. The next screen takes en and mandarin from it and chooses there. It also needs
  // privacyPolicy, since its title doesn't follow from the address.
  const { termsOfService, pdpa } = LEGAL_LINKS;
  return (
    <ViewWithLoader isLoading={isBusy}>
      <LegalPage
        title={t('settingsCard.terms_services_text')}
        url={inLanguage(termsOfService.en, termsOfService.mandarin)}
      >
        <Text style={styles.agreement}>
          {t('profile.by_submitting1')}
          <Text
            role="link"
            style={styles.link}
            onPress={() =>
              goTo(PROFILE_STACK_NAV.ewalletTermConditionScreen, { webUrl: pdpa, privacyPolicy: true })
            }
          >
            {t('settingsCard.privacy_policy_text')}
          </Text>
          {t('linkcard.and_text')}
          {t('settingsCard.terms_services_text')}
        </Text>
        <Button.ActionButton buttonText={t('profile.accept_text')} onPress={callUpgradeToKRX} />
        <Button.LinkButton buttonText={t('button.close_text')} textStyle={styles.close} onPress={goBack} />
      </LegalPage>
    </ViewWithLoader>
  );
}

const createStyles = ({ color, fontFamily, fonts }: Theme) =>
  StyleSheet.create({
    agreement: {
      ...fonts.smallRegular,
      fontFamily: fontFamily.regularItalic,
      color: color.lightGrey,
      textAlign: 'center',
    },
    link: { color: color.secondary, textDecorationLine: 'underline' },
    close: { color: color.onPrimary },
  });
