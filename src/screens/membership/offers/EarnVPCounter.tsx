/*
 * Draws a strip with a star and two amounts of points, both taken from the offer as they are.
 * Nothing is calculated or capped: 30 earned of 100 shows as "30 VP / 100 VP".
 */
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { elementId } from '../../../utils/automationId';
import type { OfferRecord } from './offerRecords';

/**
 * Picks its fields from the offer record, so their types follow that record.
 */
type EarnVPCounterProps = Pick<OfferRecord, 'EarnedPoints' | 'EarnPointValue'> & {
  customStyles?: StyleProp<ViewStyle>;
};

/** The points earned for an offer, of those that it takes. */
export function EarnVPCounter({ EarnedPoints, EarnPointValue, customStyles }: EarnVPCounterProps) {
  const styles = useThemeAwareObject(createStyles);
  // The caller's styles come last in the array and win over the strip's own.
  return (
    <View {...elementId('EarnVPCounter.View01')} style={[styles.strip, customStyles]}>
      <Image source={Images.starWhite} style={styles.star} />
      <Text style={styles.earned}>{`${EarnedPoints} VP`}</Text>
      <Text style={styles.needed}>/</Text>
      <Text style={styles.needed}>{`${EarnPointValue} VP`}</Text>
    </View>
  );
}

/**
 * `alignSelf` keeps the strip as wide as its content, instead of stretching across a column.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: 4,
      minHeight: 22,
      paddingHorizontal: spacing.single,
      backgroundColor: color.primary,
    },
    star: { width: 15, height: 15 },
    earned: { ...fonts.smallBold, fontSize: 14, color: color.white },
    needed: { ...fonts.smallLight, color: color.white },
  });
