/*
 * Draws a bordered notice with a text and a retry button beside it. It holds no state and loads
 * nothing: the caller decides when it appears and what onRetry does.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { SpokenText } from '../../components/layout/SpokenText';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

/** Tells that bookings are missing from the list only because they could not be loaded. */
export function MissingTrips({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The alert role asks screen readers to speak the text at once, whereas the status role in
  // LoadBanner waits for a pause.
  return (
    <View style={styles.notice}>
      <SpokenText role="alert" style={styles.text}>
        {t('myTrips.missing')}
      </SpokenText>
      <Button.LinkButton buttonText={t('retry_text')} onPress={onRetry} buttonStyle={styles.button} />
    </View>
  );
}

/**
 * The text takes the free width, and minWidth keeps the button at 60 or more even where the
 * translated label is very short.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    notice: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.double,
      padding: spacing.double,
      borderWidth: 1,
      borderColor: color.primary,
      borderRadius: 8,
      backgroundColor: color.background,
    },
    text: { ...fonts.smallRegular, flex: 1 },
    button: { minWidth: 60 },
  });
