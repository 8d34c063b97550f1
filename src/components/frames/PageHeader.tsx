/*
 * Draws a header row with an optional back chevron, a title and a slot for one more element. It
 * pads itself by the safe area's top inset, so a page that places it must not add that inset
 * again. A tap on the chevron goes through `useLeavingPress`, then either runs the caller's
 * `onPress` or asks React Navigation to go back.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme, useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { useLeavingPress } from '../buttons/useTrailingPress';
import { Glyph } from '../Glyph';

interface PageHeaderProps {
  headerText?: string;
  headerTextStyle?: StyleProp<TextStyle>;
  backIcon?: boolean;
  backIconColor?: string;
  /** Instead of going back. */
  onPress?: () => void;
  rightAction?: ReactNode;
  rightActionStyle?: StyleProp<ViewStyle>;
}

/** The header that a screen places at the top of its page itself. */
export function PageHeader({
  headerText,
  headerTextStyle,
  backIcon = true,
  backIconColor,
  onPress,
  rightAction,
  rightActionStyle,
}: PageHeaderProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  // Going through this hook makes several quick taps leave once, and drops a press that is still
  // waiting on another button.
  const leave = useLeavingPress(() => {
    // A given `onPress` replaces going back altogether. Without one, the tap does nothing where
    // there is no screen to go back to.
    if (onPress) onPress();
    else if (navigation.canGoBack()) navigation.goBack();
  });

  return (
    <View style={{ paddingTop: top }}>
      <View style={styles.row}>
        {backIcon && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={t('org.back_text')}
            onPress={leave}
            hitSlop={4}
            style={styles.back}
          >
            <Glyph name="chevronLeft" size={25} color={backIconColor ?? theme.color.secondary} light />
          </TouchableOpacity>
        )}
        <View style={styles.content}>
          {headerText !== undefined && (
            <Text
              role="heading"
              numberOfLines={2}
              maxFontSizeMultiplier={1.1}
              style={[styles.title, headerTextStyle]}
            >
              {headerText}
            </Text>
          )}
          {rightAction && <View style={[styles.right, rightActionStyle]}>{rightAction}</View>}
        </View>
      </View>
    </View>
  );
}

/**
 * Unless `headerTextStyle` changes them, two title lines of 30, enlarged at most 1.1 times, take
 * 66 of the row's 80. The chevron's 40 by 40 grows to 48 by 48 for touch through its `hitSlop` of
 * 4.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', height: 80, paddingHorizontal: spacing.double },
    back: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40 },
    content: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.single,
    },
    title: { ...fonts.largeBold, flexShrink: 1, fontSize: 24, lineHeight: 30, color: color.secondary },
    right: { width: 60, height: 40, justifyContent: 'center' },
  });
