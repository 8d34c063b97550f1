/*
 * Builds the styles that the list and detail screens of the content pages share, from the theme's
 * colours and spacing.
 */
import { StyleSheet } from 'react-native';
import type { Theme } from '../../theme/theme';

export const createContentStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, width: '100%', backgroundColor: color.white },
    list: { gap: spacing.wide, paddingHorizontal: spacing.double, paddingBottom: spacing.wider },
    title: { color: color.darkGrey },
  });
