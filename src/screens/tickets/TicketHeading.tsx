/*
 * Shows a product's name as a heading, with a row of icon and text beneath it for each further
 * line. A line with an empty text is dropped together with its icon, so callers can pass a fact
 * that may be missing without checking it first.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface TicketHeadingProps {
  name: string;
  /** What else is known of the product. */
  lines?: { icon: ImageSourcePropType; text: string }[];
}

/** What the tickets are for. */
export function TicketHeading({ name, lines = [] }: TicketHeadingProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.box}>
      <Text role="heading" style={styles.name}>
        {name}
      </Text>
      {lines.map(
        ({ icon, text }, index) =>
          text !== '' && (
            <View key={index} style={styles.line}>
              <Image source={icon} resizeMode="contain" style={styles.icon} />
              <Text style={styles.text}>{text}</Text>
            </View>
          ),
      )}
    </View>
  );
}

/**
 * flexShrink lets a long text wrap beside its icon, where it would otherwise run past the edge of
 * the row.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    box: { gap: spacing.single },
    name: fonts.largeBold,
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing.single },
    icon: { width: 16, height: 16 },
    text: { ...fonts.mediumRegular, flexShrink: 1 },
  });
