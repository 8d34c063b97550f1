/*
 * Fills the place of content that failed to load with a picture, a message and a button that calls
 * `onRetry`. The message is a `SpokenText` with the role of an alert, so a phone's screen reader
 * says it when the notice appears and again if the text changes. It keeps no state of its own: the
 * caller decides when the notice goes away.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { ActionButtonV2 } from '../buttons/ActionButtonV2';
import { NoticePicture } from './NoticePicture';
import { SpokenText } from './SpokenText';

interface RetryNoticeProps {
  /**
   * Called on a press of the button; starting the new attempt is up to the caller.
   */
  onRetry: () => void;
  /** What went wrong, when more is known than that something did. */
  text?: string;
}

/** What a list or page shows when it could not be loaded. */
export function RetryNotice({ onRetry, text }: RetryNoticeProps) {
  // Gives the button its label, and the message its words when the caller passes no `text`.
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.box}>
      <NoticePicture source={Images.errorMountainIconGrey} />
      <SpokenText role="alert" style={styles.text}>
        {text ?? t('error.defaultErrorMessage')}
      </SpokenText>
      <ActionButtonV2 buttonText={t('retry_text')} onPress={onRetry} />
    </View>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.double,
      padding: spacing.wide,
    },
    text: { ...fonts.mediumRegular, textAlign: 'center' },
  });
