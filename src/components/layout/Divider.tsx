import { Platform, StyleSheet, View } from 'react-native';
import { colorPalette } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';

export const Divider = () => (
  <View {...automationId('Divider.View01')} accessible={Platform.OS !== 'web'} style={styles.line} />
);

const styles = StyleSheet.create({
  line: {
    width: '100%',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colorPalette.lightGrey,
    elevation: 1,
  },
});
