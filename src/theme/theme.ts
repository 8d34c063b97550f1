import { Platform, type TextStyle } from 'react-native';
import { BRAND, CATEGORY_GRADIENTS, type Stops, TIER_COLORS, withOpacity } from './brandColors';

const color = {
  default: BRAND.darkGrey,
  white: BRAND.white,
  primary: BRAND.red,
  secondary: withOpacity(BRAND.gold, 1),
  onPrimary: BRAND.white,
  onSecondary: BRAND.darkGrey,
  onDanger: BRAND.deepRed,
  onWarning: '#704700',
  tiers: TIER_COLORS,
  darkGrey: BRAND.darkGrey,
  mediumGrey: BRAND.mediumGrey,
  /** For small print, which can hardly be read in mediumGrey. */
  quietText: '#666666',
  /** What is done or fine, in small print. */
  success: '#1a7f37',
  lightGrey: BRAND.lightGrey,
  warning: BRAND.cream,
  danger: BRAND.blush,
  background: BRAND.white,
  /** Under dark pictures: white text can be read before they have come. */
  dusk: '#41142f',
  /** Almost invisible, but still takes touches. */
  transparentLight: 'rgba(255,255,255, .01)',
  backdrop: 'rgba(52, 52, 52, 0.7)',
};

const whites = (...[first, second, ...rest]: [number, number, ...number[]]): Stops => {
  const white = (opacity: number) => withOpacity(BRAND.white, opacity);
  return [white(first), white(second), ...rest.map(white)];
};

const gradient = {
  cardContainer: whites(0.4, 0.3, 0.15, 0.2, 0.3),
  otpCardContainer: whites(0.8, 0.75, 0.7, 0.75, 0.9),
  profileCard: whites(0.45, 0.3, 0.2, 0.3, 0.45),
  bookingCard: CATEGORY_GRADIENTS,
};

const fontWeight = {
  lighter: '100',
  light: '300',
  regular: '400',
  medium: '500',
  semiBold: '600',
  bold: '700',
  bolder: '800',
  superBolder: '900',
} as const;

const fontStyle = { italic: 'italic', normal: 'normal', oblique: 'oblique' } as const;

/** The faces by the names of their font files. */
export const FONT_FILES = {
  regular: 'brown_regular',
  bold: 'brown_bold',
  light: 'brown_light',
  regularItalic: 'brown_regular_italic',
  boldItalic: 'brown_bold_italic',
  lightItalic: 'brown_light_italic',
};

export type FontFace = keyof typeof FONT_FILES;

/** iOS finds a face by its font name, other systems by its file name. */
const fontFamily: Record<FontFace, string> =
  Platform.OS === 'ios'
    ? {
        regular: 'Brown-Regular',
        bold: 'Brown-Bold',
        light: 'Brown-Light',
        regularItalic: 'Brown-RegularItalic',
        boldItalic: 'Brown-BoldItalic',
        lightItalic: 'Brown-LightItalic',
      }
    : FONT_FILES;

/**
 * Weight and slant that a text of one of these faces asks for besides. Not on Android, which knows a face only as
 * it is, and would draw a bold or slanted text in the system's font.
 */
export const besideFace = (style: Pick<TextStyle, 'fontWeight' | 'fontStyle'>) =>
  Platform.OS === 'android' ? {} : style;

const textStyle = (face: FontFace, fontSize: number, lineHeight: number) => ({
  fontFamily: fontFamily[face],
  lineHeight,
  color: color.default,
  fontSize,
});

type FontEntry = ReturnType<typeof textStyle>;

const fontBook = {
  smallBold: textStyle('bold', 16, 18),
  smallRegular: textStyle('regular', 14, 18),
  smallLight: textStyle('light', 14, 18),
  mediumBold: textStyle('bold', 16, 20),
  mediumRegular: textStyle('regular', 16, 20),
  mediumLight: textStyle('light', 16, 20),
  xxlargeBold: textStyle('bold', 32, 36),
  xxlargeRegular: textStyle('regular', 32, 36),
  xxlargeLight: textStyle('light', 32, 36),
  xlargeBold: textStyle('bold', 28, 32),
  xlargeRegular: textStyle('regular', 28, 32),
  xlargeLight: textStyle('light', 28, 32),
  largeBold: textStyle('bold', 20, 24),
  largeRegular: textStyle('regular', 20, 24),
  largeLight: textStyle('light', 20, 24),
};

type FontName = keyof typeof fontBook;
type Variant = 'Primary' | 'OnPrimary' | 'Secondary' | 'OnSecondary';

function inColor<V extends Variant>(variant: V, value: string) {
  const entries = Object.entries(fontBook).map(([name, entry]) => [
    name + variant,
    { ...entry, color: value },
  ]);
  return Object.fromEntries(entries) as Record<`${FontName}${V}`, FontEntry>;
}

const fonts = {
  ...fontBook,
  ...inColor('Primary', color.primary),
  ...inColor('OnPrimary', color.onPrimary),
  ...inColor('Secondary', color.secondary),
  ...inColor('OnSecondary', color.onSecondary),
};

const spacing = { single: 8, double: 16, wide: 24, wider: 40 };

export const DEFAULT_THEME = {
  color,
  gradient,
  fontWeight,
  fontFamily,
  fontStyle,
  fontBook,
  spacing,
  fonts,
};

export type Theme = typeof DEFAULT_THEME;

export const DEFAULT_THEME_ID = 'default-theme';
