/*
 * Shows a line of text with a help icon, both inside one button that opens a popover. The popover
 * hands its opener to the render function, so this component keeps no open state, and its caller
 * supplies two strings that are already translated.
 */
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { InfoPopover } from '../../components/dialogs/InfoPopover';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface HelpLineProps {
  text: string;
  /** Shown in a bubble under the line once it is pressed. */
  help: string;
}

export function HelpLine({ text, help }: HelpLineProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <InfoPopover
      renderButton={(open) => (
        <TouchableOpacity accessibilityRole="button" onPress={open} style={styles.line}>
          <Text style={styles.text}>{text}</Text>
          <Image source={Images.digitalKey.help} resizeMode="contain" style={styles.icon} />
        </TouchableOpacity>
      )}
    >
      {help}
    </InfoPopover>
  );
}

/**
 * The minimum height gives the line a touch area of 44, though the icon is just 18 high.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing.single, minHeight: 44 },
    text: { ...fonts.smallRegular, color: color.primary },
    icon: { width: 18, height: 18 },
  });
