/*
 * Draws a picture button at the bottom right of its parent and hands each press to the caller. The
 * height left between the safe-area insets picks its shape: a full disc where there is room, or a
 * narrow strip at the edge that shows a part of the same picture, tilted.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MAX_FRAME_WIDTH } from '../../components/frames/useFrameWidth';
import { Images } from '../../theme/images';
import { SHADOWS } from '../../theme/shadows';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

/** On lower phones the button would lie on the shortcuts. */
const ROOMY_HEIGHT = 740;

function useLowPhone() {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  // A window wider than MAX_FRAME_WIDTH doesn't count as low, however short it is. With insets of
  // 47 and 34, a window 800 high leaves 719, which is below 740 and gives the strip.
  return width <= MAX_FRAME_WIDTH && height - top - bottom < ROOMY_HEIGHT;
}

/** Floats over the page and opens the virtual assistant, who on low phones only looks in from the edge. */
export function AssistantButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const isLow = useLowPhone();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={t('contact.contact_messenger_label')}
      onPress={onPress}
      style={[styles.button, isLow ? styles.edge : styles.disc]}
    >
      <Image
        source={Images.tavi_thumbnail}
        resizeMode="cover"
        style={[styles.picture, isLow && styles.leaning]}
      />
    </TouchableOpacity>
  );
}

/**
 * The strip is 28 wide and the picture in it 70, so without the hidden overflow the whole picture
 * would stick out past the screen's edge.
 */
const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    button: { position: 'absolute', bottom: spacing.single, height: 70 },
    disc: { right: 10, width: 70, borderRadius: 35, backgroundColor: color.white, ...SHADOWS.card },
    edge: { right: 0, width: 28, overflow: 'hidden' },
    picture: { width: 70, height: 70, borderRadius: 35 },
    leaning: { transform: [{ rotate: '-24deg' }] },
  });
