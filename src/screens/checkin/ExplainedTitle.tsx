/*
 * Shows a title with a small icon beside it, both within one button that opens a popover holding
 * the explanation. The popover hands its open function to the button, so no open state is kept
 * here.
 */
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, TouchableOpacity } from 'react-native';
import { InfoPopover } from '../../components/dialogs/InfoPopover';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface ExplainedTitleProps {
  title: string;
  titleStyle: StyleProp<TextStyle>;
  /** The explanation, shown once the title is pressed. */
  children: string;
}

/**
 * The own title style comes after the caller's, so its flexShrink wins: a long title wraps instead
 * of pushing the icon out of the line.
 */
export function ExplainedTitle({ title, titleStyle, children }: ExplainedTitleProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <InfoPopover
      renderButton={(open) => (
        <TouchableOpacity accessibilityRole="button" onPress={open} style={styles.line}>
          <Text style={[titleStyle, styles.title]}>{title}</Text>
          <Image source={Images.iconTooltip} resizeMode="contain" style={styles.icon} />
        </TouchableOpacity>
      )}
    >
      {children}
    </InfoPopover>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing.single, minHeight: 44 },
    title: { flexShrink: 1 },
    icon: { width: 16, height: 16 },
  });
