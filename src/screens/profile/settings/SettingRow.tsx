/*
 * Draws one line of the settings: an icon, a title with an optional subtitle, and at the end a
 * control or a pencil. Whether `onPress` is given decides if the whole line is a button.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

interface SettingRowProps {
  icon: ImageSourcePropType;
  /** The icon's drawing leaves much room around it. */
  hasSmallDrawing?: boolean;
  title: string;
  /**
   * An empty text counts as none and takes no line.
   */
  subtitle?: string;
  /** Opens the setting; a row that is set in place has a control instead. */
  onPress?: () => void;
  /**
   * Takes the place of the pencil unless it is null or undefined. `false` would count as a control
   * too and leave the end of the row bare.
   */
  control?: ReactNode;
}

export function SettingRow({ icon, hasSmallDrawing, title, subtitle, onPress, control }: SettingRowProps) {
  const styles = useThemeAwareObject(createStyles);
  const content = (
    <>
      <Image source={icon} resizeMode="contain" style={[styles.icon, hasSmallDrawing && styles.larger]} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      </View>
      {control ?? <Image source={Images.editIcon} resizeMode="contain" style={styles.pencil} />}
    </>
  );
  // A plain view here, so touches are left to the control and screen readers aren't told of a
  // button.
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
      {content}
    </TouchableOpacity>
  );
}

/**
 * `larger` scales only the drawing: an icon of 30 appears as 42 but still takes up 30 in the row,
 * so the titles stay aligned.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.double,
      minHeight: 56,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: color.lightGrey,
    },
    icon: { width: 30, height: 30 },
    larger: { transform: [{ scale: 1.4 }] },
    texts: { flex: 1 },
    title: fonts.mediumRegular,
    subtitle: { ...fonts.smallRegular, color: color.quietText },
    pencil: { width: 18, height: 18 },
  });
