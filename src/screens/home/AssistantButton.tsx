import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { Images } from '../../theme/images';
import { SHADOWS } from '../../theme/shadows';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

/** Floats over the page and opens the virtual assistant. */
export function AssistantButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={t('contact.contact_messenger_label')}
      onPress={onPress}
      style={styles.button}
    >
      <Image alt="" source={Images.tavi_thumbnail} resizeMode="cover" style={styles.picture} />
    </TouchableOpacity>
  );
}

const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    button: {
      position: 'absolute',
      right: 10,
      bottom: spacing.single,
      width: 70,
      height: 70,
      borderRadius: 35,
      backgroundColor: color.white,
      ...SHADOWS.card,
    },
    picture: { width: 70, height: 70, borderRadius: 35 },
  });
