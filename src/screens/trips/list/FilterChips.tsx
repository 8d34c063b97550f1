/*
 * Draws the filters as a wrapping row of chips, each announced as a checkbox. It keeps no
 * selection of its own: a press only reports the chip's id, and the new state comes back through
 * the filters.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { createTripFilters } from '../../../constants/tripFilters';
import { shownLanguage } from '../../../i18n/i18n';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

interface FilterChipsProps {
  filters: ReturnType<typeof createTripFilters>;
  /**
   * The owner works out what a press means for the other chips too.
   */
  onPress: (id: number) => void;
}

export function FilterChips({ filters, onPress }: FilterChipsProps) {
  // Called for its subscription, not its result: shownLanguage() is a plain function, so without
  // this hook the names would stay as they were after a change of language.
  useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The touchable is the 44 high target around a lower chip, so a press just above or below the
  // chip counts too.
  return (
    <View style={styles.chips}>
      {filters.map(({ id, name, nameZH, selected }) => (
        <TouchableOpacity
          key={id}
          accessibilityRole="checkbox"
          aria-checked={selected}
          onPress={() => onPress(id)}
          style={styles.target}
        >
          <View style={[styles.chip, selected && styles.selected]}>
            <Text style={[styles.name, selected && styles.selectedName]}>
              {{ en: name, mandarin: nameZH }[shownLanguage()]}
            </Text>
          </View>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * There is only a column gap, as the height of the targets already parts the rows. The selected
 * styles follow the plain ones and override them.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.single },
    target: { justifyContent: 'center', minHeight: 44 },
    chip: {
      paddingHorizontal: 12,
      paddingVertical: 7,
      borderWidth: 1,
      borderColor: color.primary,
      borderRadius: 18,
      backgroundColor: color.background,
    },
    selected: { backgroundColor: color.primary },
    name: { ...fonts.smallRegular, color: color.primary },
    selectedName: { color: color.onPrimary },
  });
