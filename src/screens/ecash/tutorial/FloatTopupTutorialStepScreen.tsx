/*
 * Lays out one tutorial page: an optional title, an optional subtitle of at most two lines, and a
 * centred area for whatever children it is given. Text sizes follow the window's height, and the
 * system's font scaling is held at 1 so that the texts keep to the space planned for them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, useWindowDimensions, View } from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

interface FloatTopupTutorialStepProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** Below this height the texts are smaller. */
const TALL_SCREEN = 690;

/** One page of the tutorial. */
export function FloatTopupTutorialStepScreen({
  title,
  titleStyle,
  subtitle,
  subtitleStyle,
  children,
}: FloatTopupTutorialStepProps) {
  const styles = useThemeAwareObject(createStyles);
  // At 690 the title is 25 and the subtitle 15; at 689 they are 18 and 10. The hook draws the page
  // again when the window changes, for instance on rotation.
  const isTall = useWindowDimensions().height >= TALL_SCREEN;
  // The caller's styles come last in each array, so they win over the theme and even over the
  // chosen font size.
  return (
    <View style={styles.page}>
      {!!title && (
        <Text
          role="heading"
          maxFontSizeMultiplier={1}
          style={[styles.title, { fontSize: isTall ? 25 : 18 }, titleStyle]}
        >
          {title}
        </Text>
      )}
      {!!subtitle && (
        <Text
          maxFontSizeMultiplier={1}
          numberOfLines={2}
          style={[styles.subtitle, { fontSize: isTall ? 15 : 10 }, subtitleStyle]}
        >
          {subtitle}
        </Text>
      )}
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, alignItems: 'center', alignSelf: 'center', width: '90%', paddingTop: spacing.double },
    title: { ...fonts.xlargeBold, color: color.quietText, textAlign: 'center' },
    subtitle: { ...fonts.mediumRegular, textAlign: 'center' },
    content: { alignItems: 'center', justifyContent: 'center', width: '100%', height: '80%' },
  });
