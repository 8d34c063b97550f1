/*
 * Draws a thin line across its parent: an empty view whose bottom border, as thin as the platform
 * can draw, is all that shows.
 */
import { StyleSheet, View } from 'react-native';
import { colorPalette } from '../../theme/styleTables';
import { elementId } from '../../utils/automationId';

export const Divider = () => <View {...elementId('Divider.View01')} style={styles.line} />;

const styles = StyleSheet.create({
  line: {
    width: '100%',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colorPalette.lightGrey,
    elevation: 1,
  },
});
