/*
 * Draws a gradient pill with a translated label and the cart icon, and hands presses to its
 * caller. It holds no state and knows nothing of the cart itself.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { Images } from '../../theme/images';
import { useTheme, useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

export function CartButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  // When not pressed, the style callback gives `false`, which React Native skips as a style.
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
      <LinearGradient colors={theme.gradient.bookingCard.shows} style={styles.button}>
        <Text maxFontSizeMultiplier={1.3} style={styles.text}>
          {t('my_cart')}
        </Text>
        <Image source={Images.buttonIcons.cart} resizeMode="contain" style={styles.icon} />
      </LinearGradient>
    </Pressable>
  );
}

/**
 * A minimum height, not a fixed one, lets the pill grow with enlarged letters. The radius of 22 is
 * half of 44, which makes the ends full half circles at the smallest height.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.single,
      minHeight: 44,
      paddingHorizontal: spacing.double,
      borderRadius: 22,
    },
    pressed: { opacity: 0.8 },
    text: { ...fonts.mediumBold, color: color.white },
    icon: { width: 20, height: 20 },
  });
