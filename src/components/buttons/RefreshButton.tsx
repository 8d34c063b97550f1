/*
 * Wraps `ThemedLinkButton` with a translated text and renders nothing outside browsers, so a
 * screen can place it without asking for the platform.
 */
import { useTranslation } from 'react-i18next';
import { Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { ThemedLinkButton } from './ThemedLinkButton';

interface RefreshButtonProps {
  onPress: () => void;
  isLoading?: boolean;
  disabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/** Loads a list anew in browsers, which have no pull to refresh. */
export function RefreshButton(props: RefreshButtonProps) {
  const { t } = useTranslation();
  if (Platform.OS !== 'web') return null;
  return <ThemedLinkButton {...props} buttonText={t('refresh_text')} buttonStyle={styles.button} />;
}

/**
 * Takes the place of the 155 that `ThemedLinkButton` sets as its minimum width, since
 * `buttonStyle` comes last there.
 */
const styles = StyleSheet.create({ button: { minWidth: 60 } });
