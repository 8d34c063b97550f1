/*
 * Draws one square-looking tile for a booking category and leaves the meaning of a press to its
 * caller. The category's id is the key into both the theme's gradients and the image table, so a
 * new id needs an entry in each.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { useFrameWidth, useNarrowFrame } from '../../components/frames/useFrameWidth';
import { Images } from '../../theme/images';
import { useTheme, useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import type { BookingCategory } from './categories';

interface CategoryTileProps {
  category: BookingCategory;
  onPress: () => void;
}

export function CategoryTile({ category: { id, label }, onPress }: CategoryTileProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  // Two tiles take 0.7 of the frame's width and a third would bring it to 1.05, so a wrapping row
  // no wider than the frame holds two. The side is only a minimum for the height: a long label
  // makes the tile taller.
  const side = 0.35 * useFrameWidth();
  const isNarrow = useNarrowFrame();

  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.tile, { width: side, minHeight: side }, pressed && styles.pressed]}
    >
      <LinearGradient colors={theme.gradient.bookingCard[id]} style={styles.face}>
        <Image source={Images.bookingCategories[id]} resizeMode="contain" style={styles.icon} />
        <Text maxFontSizeMultiplier={1.3} style={[styles.label, isNarrow && styles.small]}>
          {t(label)}
        </Text>
      </LinearGradient>
    </Pressable>
  );
}

/**
 * `overflow: 'hidden'` cuts the gradient to the tile's round corners, as the face has no radius of
 * its own. `flexGrow` stretches the face over the tile's minimum height.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    tile: { borderRadius: 16, overflow: 'hidden' },
    pressed: { opacity: 0.8 },
    face: { flexGrow: 1, justifyContent: 'space-between', gap: spacing.single, padding: spacing.double - 2 },
    icon: { width: 50, height: 50 },
    label: { ...fonts.largeBold, color: color.white },
    small: { fontSize: 16, lineHeight: 20 },
  });
