/*
 * Builds the styles of the pill, the placeholder and the text fields from the current theme. The
 * placeholder and the icon boxes are absolute, so they take no room from the text; `besideIcon`
 * makes that room, its 35 points covering the icon's 25 and its distance of 8.
 */
import { StyleSheet } from 'react-native';
import type { Theme } from '../../../theme/theme';
import { noOutline } from '../noOutline';

/**
 * The pill's height is fixed at 40. At 1.1 a line of 16 grows to 17.6, and to 33.6 with its
 * padding, which still fits.
 */
export const MAX_FONT_SCALE = 1.1;

/** The look that all form fields share: a white pill with a faint placeholder over it. */
export const createFormStyles = ({ color, fonts }: Theme) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      height: 40,
      margin: 10,
      borderWidth: 0.8,
      borderColor: 'rgba(0,0,0,0.05)',
      backgroundColor: color.background,
      boxShadow: '2px 1px 3px rgba(0,0,0,0.175)',
    },
    rounded: { borderRadius: 40 },
    focused: { borderColor: color.secondary },
    text: {
      ...fonts.mediumRegular,
      flex: 1,
      width: '80%',
      overflow: 'hidden',
      marginHorizontal: '10%',
      paddingVertical: 8,
      paddingHorizontal: 0,
      lineHeight: 16,
      letterSpacing: -0.35,
      ...noOutline,
    },
    centred: { textAlign: 'center' },
    besideIcon: { marginRight: 35 },
    placeholder: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 10,
      opacity: 0.4,
    },
    placeholderText: { ...fonts.mediumRegular, textAlign: 'center' },
    iconBox: { position: 'absolute', top: 6, right: 8 },
    tallIconBox: {
      position: 'absolute',
      top: 0,
      right: 8,
      height: '100%',
      justifyContent: 'center',
    },
    icon: { width: 25, height: 25, opacity: 0.8 },
  });
