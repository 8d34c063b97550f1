/*
 * Draws a row of equally wide tabs, one for each caption, with the selected one highlighted. It
 * keeps no state: a press reports an index, and the highlight moves once the parent passes a new
 * `selected`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface SegmentedControlProps {
  /**
   * The captions must differ from one another, because each is also the React key and test ID of
   * its segment.
   */
  captions: readonly string[];
  selected: number;
  /** Runs for a segment other than the selected one. */
  onSelect: (index: number) => void;
}

export function SegmentedControl({ captions, selected, onSelect }: SegmentedControlProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View role="tablist" style={styles.track}>
      {captions.map((caption, index) => {
        // An index outside the captions highlights none of them and leaves them all selectable.
        const isSelected = index === selected;
        return (
          <TouchableOpacity
            key={caption}
            accessibilityRole="tab"
            accessibilityLabel={caption}
            testID={caption}
            aria-selected={isSelected}
            onPress={() => !isSelected && onSelect(index)}
            style={[styles.segment, isSelected && styles.selected]}
          >
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={1.1}
              style={[styles.caption, isSelected && styles.selectedCaption]}
            >
              {caption}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * The radii are half of the least heights: 44 gives 22 for a segment, and 44 plus 3 of padding on
 * either side gives 50, so 25 for the track.
 */
const createStyles = ({ color, fonts, gradient }: Theme) =>
  StyleSheet.create({
    track: {
      flexDirection: 'row',
      width: '100%',
      padding: 3,
      borderRadius: 25,
      backgroundColor: gradient.cardContainer[2],
    },
    segment: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 44, borderRadius: 22 },
    selected: { backgroundColor: color.white },
    caption: fonts.mediumRegularOnPrimary,
    selectedCaption: fonts.mediumBoldPrimary,
  });
