import { StyleSheet } from 'react-native';
import { noOutline } from '../components/forms/noOutline';
import { fontBook } from '../theme/styleTables';
import type { Theme } from '../theme/theme';

/** The look of the dropdowns, for the fields that stand between them. */
export const createBoxStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 32,
      paddingHorizontal: spacing.single,
      borderWidth: 1.5,
      borderRadius: 16,
      borderColor: color.lightGrey,
      backgroundColor: color.background,
    },
    locked: { backgroundColor: color.lightGrey },
    text: { ...fontBook.bodyLight, flex: 1, marginHorizontal: 5, padding: 0, ...noOutline },
    input: { alignSelf: 'stretch' },
    placeholder: { color: color.lightGrey },
    icon: { width: 18, height: 18 },
  });
