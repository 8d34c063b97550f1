/*
 * Holds the shared card styles. The picture area rounds and clips its own top corners, with the
 * card's radius of 18, because clipping on the card itself would cut off its shadow on iOS.
 */
import { StyleSheet } from 'react-native';
import { SHADOWS } from '../../theme/shadows';
import { colorPalette, fontBook } from '../../theme/styleTables';

/**
 * Sets the height of imageArea below.
 */
export const IMAGE_HEIGHT = 180;

/** What the showcase cards have in common: a picture on top and texts under it. */
export const showcaseStyles = StyleSheet.create({
  card: {
    width: '100%',
    borderWidth: 0.5,
    borderColor: colorPalette.lightGrey,
    borderRadius: 18,
    backgroundColor: colorPalette.valmoraWhite,
    ...SHADOWS.low,
  },
  imageArea: {
    height: IMAGE_HEIGHT,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    overflow: 'hidden',
  },
  texts: { paddingVertical: 20, paddingHorizontal: 10 },
  preHeader: { ...fontBook.preHeader, marginBottom: 4 },
  header: { ...fontBook.h2New, width: '90%', lineHeight: 22 },
  description: { ...fontBook.bodyRegular, marginTop: 8, lineHeight: 19 },
});
