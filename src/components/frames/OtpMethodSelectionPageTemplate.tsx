/*
 * Offers an email address and a mobile number as two radio buttons, with a button to confirm the
 * choice. The parent holds the choice: a press on a contact only calls back, and the mark moves
 * once `selectedMethod` changes. Contacts arrive in full and are masked just before they are
 * shown. A missing one stays visible as a disabled button with a text in its place.
 */
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { getMaskedEmail, getMaskedPhone } from '../../utils/member/masking';
import { ActionButtonV2 } from '../buttons/ActionButtonV2';
import { AppImageBackground } from './AppImageBackground';
import { LightStatusBar } from './LightStatusBar';
import { OtpMethodButton } from './OtpMethodButton';
import { PageHeader } from './PageHeader';
import { TopLanguageComponent } from './TopLanguageComponent';

interface OtpMethodSelectionPageTemplateProps {
  headerText?: string;
  captionText?: ReactElement;
  /** Unmasked; an empty one can't be chosen. */
  email?: string;
  /**
   * The same holds here: unmasked, and empty or left out means disabled.
   */
  mobile?: string;
  /**
   * Confirming is disabled until this is set. It isn't checked against the contacts, so the parent
   * shouldn't name one that is missing.
   */
  selectedMethod?: 'email' | 'mobile';
  /**
   * Shown on the confirm button, and it also words the missing contacts.
   */
  isLoading?: boolean;
  onPressEmail: () => void;
  onPressMobile: () => void;
  /**
   * Gets no argument; the parent already knows which method is selected.
   */
  onPressSubmit: () => void;
}

/** Asks where a one-time code shall go. */
export function OtpMethodSelectionPageTemplate({
  headerText,
  captionText,
  email,
  mobile,
  selectedMethod,
  isLoading,
  onPressEmail,
  onPressMobile,
  onPressSubmit,
}: OtpMethodSelectionPageTemplateProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Both missing contacts share this text. While loading with neither known, both read
  // 'retrieving'; as soon as one is there, the other reads 'not_available', even if loading goes
  // on. So a loading state during confirmation doesn't make a missing contact look as if it were
  // still on its way.
  const missing = t(isLoading && !email && !mobile ? 'retrieving' : 'not_available');
  return (
    <AppImageBackground source={Images.secondBG}>
      <View style={styles.page}>
        <LightStatusBar />
        <PageHeader headerText={headerText} rightAction={<TopLanguageComponent />} />
        <ScrollView contentContainerStyle={styles.content}>
          {captionText}
          <View role="radiogroup" style={styles.methods}>
            <OtpMethodButton
              left
              iconImage={Images.contactMethod.email.red}
              disableIconImage={Images.contactMethod.email.grey}
              buttonText={email ? getMaskedEmail(email) : missing}
              disabled={!email}
              isSelected={selectedMethod === 'email'}
              onSelect={onPressEmail}
            />
            <OtpMethodButton
              left
              iconImage={Images.contactMethod.mobile.red}
              disableIconImage={Images.contactMethod.mobile.grey}
              buttonText={mobile ? getMaskedPhone(mobile) : missing}
              disabled={!mobile}
              isSelected={selectedMethod === 'mobile'}
              onSelect={onPressMobile}
            />
          </View>
          <ActionButtonV2
            buttonText={t('button.confirm_text')}
            disabled={!selectedMethod}
            isLoading={isLoading}
            onPress={onPressSubmit}
          />
        </ScrollView>
      </View>
    </AppImageBackground>
  );
}

/**
 * `gap` only separates children that are drawn, so a page without `captionText` has no hole at the
 * top.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, width: '100%' },
    content: { gap: spacing.wide, padding: spacing.wide },
    methods: { gap: spacing.double },
  });
