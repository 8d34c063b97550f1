/*
 * Draws a pressable row with the hotel's name above two translated texts, between a calendar icon
 * and an arrow, and hands a press to the caller through onPress. It keeps no state and fetches
 * nothing, so loading the prices and moving to them is the caller's work. Colours, fonts and gaps
 * come from the theme through createStyles.
 */
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';

/**
 * Puts the component's name before the element, so 'Text01' is asked for as
 * RateCalenderView.Text01.
 */
const idOf = (element: string) => automationId(`RateCalenderView.${element}`);

interface RateCalenderViewProps {
  /**
   * Shown on one line and cut off there, so a long name doesn't make the row taller.
   */
  hotelName: string;
  onPress: () => void;
}

/** The way from a hotel's rooms to the prices of all its rooms by day. */
export function RateCalenderView({ hotelName, onPress }: RateCalenderViewProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <Pressable
      {...idOf('TouchableOpacity01')}
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Image {...idOf('Image01')} source={Images.redCalender} resizeMode="contain" style={styles.icon} />
      <View {...idOf('View01')} style={styles.texts}>
        <Text {...idOf('Text01')} numberOfLines={1} style={styles.hotel}>
          {hotelName}
        </Text>
        <Text {...idOf('Text02')} style={styles.title}>
          {t('rate_calendar')}
        </Text>
        <Text {...idOf('Text03')} style={styles.description}>
          {t('lowest_rate_description')}
        </Text>
      </View>
      <Image source={Images.rightRed} resizeMode="contain" style={styles.arrow} />
    </Pressable>
  );
}

/**
 * Only the texts have flex: 1, so they take the width that the two icons of fixed size, the gaps
 * and the padding leave.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.double,
      padding: spacing.double,
      borderRadius: 12,
      backgroundColor: color.danger,
    },
    pressed: { opacity: 0.8 },
    icon: { width: 36, height: 36 },
    texts: { flex: 1 },
    hotel: { ...fonts.smallRegular, color: color.quietText },
    title: { ...fonts.mediumBold, color: color.onDanger },
    description: fonts.smallRegular,
    arrow: { width: 10, height: 16 },
  });
