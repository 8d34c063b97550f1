import { StyleSheet, View } from 'react-native';
import { colorPalette } from '../../../theme/styleTables';
import { Glyph } from '../../Glyph';

interface ChevronProps {
  /** Up while the list is open. */
  isOpen: boolean;
  /** Nothing is chosen yet. */
  isFaint: boolean;
}

/** The mark of a select button. */
export const Chevron = ({ isOpen, isFaint }: ChevronProps) => (
  <View style={[isOpen && styles.up, isFaint && styles.faint]}>
    <Glyph name="chevronDown" size={20} color={colorPalette.darkGrey} />
  </View>
);

const styles = StyleSheet.create({
  up: { transform: [{ rotate: '180deg' }] },
  faint: { opacity: 0.4 },
});
