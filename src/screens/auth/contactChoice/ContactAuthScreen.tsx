/*
 * Connects `useContactAuth` to the shared page for choosing where a code goes. The hook takes the
 * route's parameters and supplies the contacts, the choice and the busy state; the template shows
 * them and hands presses back to the hook, so no state is kept here.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { PageTemplate } from '../../../components/frames/PageTemplate';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useContactAuth } from './useContactAuth';

export function ContactAuthScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Presses need no check here: `choose` ignores a contact that is empty, and `confirm` does
  // nothing until one is chosen.
  const { email, mobile, method, choose, isBusy, confirm } = useContactAuth(useParams('contact-auth-screen'));
  return (
    <PageTemplate.OtpMethodSelectionPageTemplate
      headerText={t('profile.authentication_text')}
      captionText={
        <Text style={styles.caption}>
          {t('settingsCard.account_found_caption1')}
          {t('settingsCard.one_text').toUpperCase()}
          {t('settingsCard.account_found_caption2')}
        </Text>
      }
      email={email}
      mobile={mobile}
      selectedMethod={method}
      isLoading={isBusy}
      onPressEmail={() => choose('email')}
      onPressMobile={() => choose('mobile')}
      onPressSubmit={confirm}
    />
  );
}

const createStyles = ({ fonts }: Theme) => StyleSheet.create({ caption: fonts.mediumRegularOnPrimary });
