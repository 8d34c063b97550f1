/*
 * Draws a bar that fills with the earned points and is divided at the milestones. The filled part
 * is worked out once and places the fill, the label of earned points and the marker, so these stay
 * in line. Milestones stand at equal distances whatever their values, and the labels under the bar
 * use the same spacing as the dividers in it.
 */
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { elementId } from '../../../utils/automationId';
import { filledPart, type VPObject } from './pointsProgress';

interface VPCounterProps {
  /**
   * The last of its divisions is the right end of the bar.
   */
  vpObject: VPObject;
  /**
   * Of the bar alone; the labels of showVP come on top of it.
   */
  height: number;
  /** Tells the points besides: the earned ones above the bar, the milestones under it. */
  showVP?: boolean;
  /**
   * Applied to the outermost view after its own style, so it wins.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * 0.25 gives "25%". The const assertion keeps the type a percentage, which React Native's styles
 * accept where a plain string would fail the type check.
 */
const percent = (part: number) => `${100 * part}%` as const;

/** A member's way through the milestones of an offer. */
export function VPCounter({ vpObject, height, showVP = false, style }: VPCounterProps) {
  const styles = useThemeAwareObject(createStyles);
  const { earnedVP, divisions } = vpObject;
  const filled = percent(filledPart(vpObject));
  // The end of the bar needs no divider. Of 100, 250 and 500 the first two remain, drawn at one
  // third and two thirds.
  const inner = divisions.slice(0, -1);
  // Holds until the last inner milestone is passed: with 100 and 250 it is true from 1 to 250
  // points and false at 0 or 251.
  const isUnderWay = earnedVP > 0 && inner.some(({ vpValue }) => earnedVP <= vpValue);

  return (
    <View {...elementId('VPCounter.View01')} style={[styles.counter, style]}>
      {showVP && (
        <View style={styles.earnedRow}>
          {earnedVP > 0 && (
            <View style={[styles.earnedPlace, { width: filled }]}>
              <Text style={styles.earned}>{`${earnedVP}VP`}</Text>
            </View>
          )}
        </View>
      )}
      <View style={[styles.track, { height }]}>
        {earnedVP > 0 && (
          <View style={[styles.fill, { width: filled }]}>
            {!showVP && <Image source={Images.starWhite} style={styles.star} />}
          </View>
        )}
        {inner.map(({ vpValue }, index) => (
          <View
            key={index}
            style={[
              styles.divider,
              { left: percent((index + 1) / divisions.length) },
              earnedVP > vpValue && styles.passed,
            ]}
          />
        ))}
        {showVP && isUnderWay && <View style={[styles.marker, { left: filled }]} />}
      </View>
      {showVP && <Milestones values={[0, ...divisions.map(({ vpValue }) => vpValue)]} />}
    </View>
  );
}

function Milestones({ values }: { values: number[] }) {
  const styles = useThemeAwareObject(createStyles);
  // The number of gaps, by which positions are divided, so at least two values are needed. The
  // caller's leading 0 makes four labels of three milestones.
  const last = values.length - 1;
  return (
    <View style={styles.labels}>
      {values.map((value, index) => (
        <Text
          key={index}
          maxFontSizeMultiplier={1.2}
          style={[
            styles.label,
            { left: percent(index / last) },
            index === 0 && styles.firstLabel,
            index === last && styles.lastLabel,
          ]}
        >
          {`${value}VP`}
        </Text>
      ))}
    </View>
  );
}

/**
 * Labels are placed by their left edge, so half of this centres them. The first isn't shifted and
 * the last is shifted by all of it, which keeps both within the bar.
 */
const LABEL_WIDTH = 72;

/**
 * The marker rises 18 above the bar and, being 42 high, ends 24 below its top, which matches the
 * height that OfferProgress passes. Another height with showVP needs another marker.
 */
const createStyles = ({ color, fonts }: Theme) =>
  StyleSheet.create({
    counter: { alignSelf: 'stretch' },
    earnedRow: { minHeight: 18, marginBottom: 10 },
    // Ends at the marker, and never leaves the bar on its left.
    earnedPlace: { alignItems: 'flex-end', minWidth: LABEL_WIDTH },
    earned: { ...fonts.smallBold, color: color.primary },
    track: { borderWidth: 1, borderColor: color.lightGrey, backgroundColor: '#bbbbbb' },
    fill: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: color.primary },
    star: { width: 15, height: 15, marginLeft: 4, marginTop: 2 },
    divider: { position: 'absolute', top: 0, bottom: 0, width: 1, backgroundColor: color.primary },
    passed: { backgroundColor: color.white },
    marker: {
      position: 'absolute',
      top: -18,
      width: 2,
      height: 42,
      marginLeft: -2,
      backgroundColor: color.primary,
    },
    labels: { height: 18, marginTop: 4 },
    label: {
      ...fonts.smallRegular,
      position: 'absolute',
      width: LABEL_WIDTH,
      marginLeft: -LABEL_WIDTH / 2,
      textAlign: 'center',
    },
    firstLabel: { marginLeft: 0, textAlign: 'left' },
    lastLabel: { marginLeft: -LABEL_WIDTH, textAlign: 'right' },
  });
