import { StyleSheet } from 'react-native';
import { SHADOWS } from '../../../theme/shadows';
import type { Theme } from '../../../theme/theme';

/** The bar and its placeholder stand in the same place, one after the other. */
export const createWalletBarStyles = ({ color, fonts }: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      width: '95%',
      height: 80,
      paddingHorizontal: 12,
      borderRadius: 16,
      backgroundColor: color.white,
      ...SHADOWS.card,
    },
    avatar: { width: 50, height: 50, borderRadius: 25 },
    divider: { width: 1, height: 44, marginLeft: 12, marginRight: 4, backgroundColor: color.lightGrey },
    actions: { flex: 1, flexDirection: 'row', justifyContent: 'space-around' },
    action: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 5, minHeight: 56 },
    icon: { width: 30, height: 30 },
    label: { ...fonts.smallRegular, fontSize: 12, lineHeight: 15, textAlign: 'center' },
    smallLabel: { fontSize: 9.9 },
    closed: { opacity: 0.5 },
    down: { justifyContent: 'space-between' },
    retry: { minWidth: 60 },
    downText: { ...fonts.mediumRegular, flexShrink: 1 },
  });
