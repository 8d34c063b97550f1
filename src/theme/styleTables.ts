/*
 * Builds plain tables of colours, text styles and control sizes as this module loads, for code
 * that has no theme provider to ask. Values come from the default theme and the brand colours
 * where these have them, and are written out here where they don't. The colour table comes first,
 * because the text styles look their colours up in it by name while they are being built. The few
 * shared faces are spread into each text style, and small functions expand the repeated sizes of
 * controls. StylePalette at the end gathers the tables under one name.
 */
import type { TextStyle } from 'react-native';
import { BRAND, CATEGORY_GRADIENTS, withOpacity } from './brandColors';
import { besideFace, DEFAULT_THEME, FONT_FILES, type FontFace } from './theme';

/**
 * Read once from the default theme, so a theme handed to a provider never changes these tables.
 */
const { color, fontWeight, gradient } = DEFAULT_THEME;

/**
 * Several names share one source and change together: darkGrey and titleGrey, or pendingText and
 * warningYellow. Names with a literal of their own stay as they are when the theme changes. In the
 * eight-digit values the last two digits are the opacity: 00 makes the white of valmoraTrasparent
 * invisible, and 99, which is 153 of 255, makes backgroundColorLayer a black of 60 percent. The
 * gradient entry is the only one that holds lists of stops instead of a single colour.
 */
export const colorPalette = {
  valmoraRed: color.primary,
  valmoraGold: color.secondary,
  slPrimaryRed: CATEGORY_GRADIENTS.shows[0],
  slPrimaryRed2: '#da192c',
  selectedText: '#949494',
  darkGrey: color.darkGrey,
  mediumGrey: color.mediumGrey,
  quietText: color.quietText,
  lightGrey: color.lightGrey,
  qrGrey: BRAND.paleGrey,
  valmoraWhite: color.white,
  valmoraTrasparent: '#ffffff00',
  classicTier: color.tiers.classic,
  silverTier: color.tiers.silver,
  goldTier: color.tiers.gold,
  goldPlusTier: color.tiers.goldPlus,
  platinumTier: color.tiers.platinum,
  iconTextColor: '#eb1b38',
  subHeaderColor: '#7e7e7e',
  backgroundColorLayer: '#00000099',
  titleGrey: color.darkGrey,
  facebookColor: '#1e599b',
  disabledBorder: '#cdb6bb',
  inputBorderBottom: '#979797',
  calendarTitleGrey: '#686868',
  calendarWeekdayGrey: '#575757',
  calendarCheckInOutLabelBG: BRAND.paleGrey,
  zoomViewBorderColor: '#646464',
  sliderColor: '#F0A5B7',
  inactiveRed: '#cdb6bb',
  maroon: BRAND.maroon,
  cardBackgroundColor: '#f9f9f9',
  gray: '#808080',
  green: BRAND.green,
  dangerBackground: color.danger,
  dangerText: '#c72c6a',
  pendingText: color.warning,
  warningYellow: color.warning,
  modalBackdrop: color.backdrop,
  backgroundLightGrey: BRAND.paleGrey,
  contactPink: '#EAACB3',
  contactGrey: '#aaaaaa',
  advisoryOrange: 'rgba(240,109,87,1)',
  subTotalGrey: withOpacity(BRAND.lightGrey, 0.26),
  gradient: { whiteContainer: gradient.cardContainer, profileCard: gradient.profileCard },
};

/**
 * Leaves out gradient, whose value is an object and can't be the colour of a text. A misspelt
 * colour name in the font book therefore fails to compile.
 */
type ColorName = Exclude<keyof typeof colorPalette, 'gradient'>;

/**
 * The theme's weights under capitalised keys. They are strings, as React Native's text styles take
 * them, so compare them as numbers only after converting, as the Android test does.
 */
const fontWeights = {
  Lighter: fontWeight.lighter,
  Light: fontWeight.light,
  Regular: fontWeight.regular,
  Medium: fontWeight.medium,
  SemiBold: fontWeight.semiBold,
  Bold: fontWeight.bold,
  Bolder: fontWeight.bolder,
  SuperBolder: fontWeight.superBolder,
} as const;

/**
 * Reached from outside through StylePalette. Inside the text function below, the option of the
 * same name hides this table.
 */
const fontStyle = { Italic: 'italic', Normal: 'normal', Oblique: 'oblique' } as const;

/**
 * Uses the file name on every system, unlike the theme's own fontFamily, which has other names for
 * iOS.
 */
const face = (name: FontFace) => ({ fontFamily: FONT_FILES[name] });

/**
 * Names no weight, since the file itself is bold. A weight of 700 here would reach every bold
 * style and fail the test that allows none on Android.
 */
const boldFont = face('bold');
/**
 * The weight of 300 is set directly and not through besideFace, so it stays on Android too. The
 * test there objects only to 700 and more.
 */
const lightFont = { ...face('light'), fontWeight: fontWeights.Light };
const regularFont = face('regular');
/**
 * Has a weight but no slant, so a style built on it gets its slant from the face alone. Styles
 * such as labelsLightItalic do it the other way round: they start from the bare face and ask for
 * italic.
 */
const lightItalicFont = { ...face('lightItalic'), fontWeight: fontWeights.Light };

/**
 * These are faces without size or colour, for a component that adds its own. The font book copies
 * their properties, so changing one of these objects at run time wouldn't alter the styles already
 * built.
 */
export const commonFontBook = { boldFont, lightFont, regularFont, lightItalicFont };

/**
 * Joins a face, a size and a named colour into one style. The slant is taken out of the options
 * because it has to pass through besideFace, which drops it on Android; left in the rest, it would
 * be set there as well. Without a slant nothing is spread and the key is absent. As an example,
 * h2Grey becomes brown_bold at size 20 in dark grey, with line height 24 and letter spacing -0.3.
 */
const text = (
  font: TextStyle,
  fontSize: number,
  colorName: ColorName,
  { fontStyle, ...rest }: Pick<TextStyle, 'fontStyle' | 'lineHeight' | 'letterSpacing'> = {},
) => ({
  ...font,
  fontSize,
  color: colorPalette[colorName],
  ...(fontStyle && besideFace({ fontStyle })),
  ...rest,
});

/**
 * The arguments decide how a text looks, not the name: labelsRegularDark is drawn in the light
 * face, and a test holds it to that. Some entries are equal but separate, such as bodyBold,
 * bodyBoldRed and linkRed, so a change to one leaves the others behind. The platform is asked
 * while this table is built, hence once per load of the module.
 */
export const fontBook = {
  h1Grey: text(boldFont, 29, 'darkGrey'),
  h1Red: text(boldFont, 29, 'valmoraRed'),
  mediumGrey: text(boldFont, 22, 'darkGrey'),
  h2Grey: text(boldFont, 20, 'darkGrey', { lineHeight: 24, letterSpacing: -0.3 }),
  h2GreyRegular: text(regularFont, 20, 'darkGrey', { lineHeight: 24, letterSpacing: -0.3 }),
  h2New: text(boldFont, 20, 'titleGrey', { lineHeight: 22, letterSpacing: -0.27 }),
  h1White: text(boldFont, 48, 'valmoraWhite'),
  h2WhiteNew: text(boldFont, 24, 'valmoraWhite'),
  h2White: text(boldFont, 20, 'valmoraWhite'),
  h2Red: text(boldFont, 20, 'valmoraRed'),
  h3: text(boldFont, 15, 'darkGrey', { lineHeight: 19 }),
  h3White: text(boldFont, 15, 'valmoraWhite', { lineHeight: 19 }),
  h3Red: text(boldFont, 15, 'valmoraRed', { lineHeight: 19 }),
  whiteText: text(regularFont, 15, 'valmoraWhite'),
  titleGreyText: text(regularFont, 15, 'titleGrey', { lineHeight: 19, letterSpacing: 0 }),
  subHeaderBold: text(boldFont, 14, 'subHeaderColor'),
  bodyRegular: text(regularFont, 15, 'darkGrey', { lineHeight: 19 }),
  bodyLightColorRegular: text(regularFont, 15, 'selectedText', { lineHeight: 19 }),
  bodyLightColorBold: text(boldFont, 18, 'selectedText'),
  bodyLeftAlignPrice: text(boldFont, 15, 'valmoraRed'),
  bodyBoldItalic: text(boldFont, 15, 'valmoraRed', { fontStyle: 'italic' }),
  bodyBoldGrey: text(boldFont, 15, 'darkGrey'),
  bodyBoldRed: text(boldFont, 15, 'valmoraRed'),
  bodyBoldDisabled: text(boldFont, 15, 'disabledBorder'),
  bodyBoldWhite: text(boldFont, 15, 'valmoraWhite'),
  bodyBold: text(boldFont, 15, 'valmoraRed'),
  bodyBoldWhiteLarge: text(boldFont, 16, 'valmoraWhite'),
  bodyRegularWhite: text(regularFont, 15, 'valmoraWhite'),
  bodyRegularWhiteNew: text(regularFont, 15, 'valmoraWhite', { lineHeight: 19 }),
  bodyLight: text(lightFont, 15, 'darkGrey'),
  bodyLightItalic: text(lightItalicFont, 15, 'darkGrey'),
  bodyLightNew: text(lightFont, 15, 'titleGrey'),
  bodyLightDarkGreyNew: text(lightFont, 15, 'darkGrey', { lineHeight: 19 }),
  bodyRegularNew: text(regularFont, 15, 'titleGrey'),
  bodyRegularRed: text(regularFont, 15, 'valmoraRed'),
  bodyRegularItalicNewMaroon: text(face('lightItalic'), 15, 'maroon'),
  bodyLightWhite: text(lightFont, 15, 'valmoraWhite'),
  bodyRegularItalic: text(face('regularItalic'), 15, 'darkGrey', { fontStyle: 'italic' }),
  bodyLightSmall: text(lightFont, 14, 'darkGrey'),
  bodyRegularSmall: text(regularFont, 14, 'darkGrey'),
  bodyBoldSmall: text(boldFont, 14, 'darkGrey'),
  bodySmallMediumGrey: text(boldFont, 14, 'mediumGrey'),
  bodyBoldSmallWhite: text(boldFont, 14, 'valmoraWhite'),
  h1BoomboxTextWhite: text(boldFont, 20, 'valmoraWhite'),
  h1BoomboxTextGrey: text(boldFont, 20, 'darkGrey'),
  h2BoomboxTextRed: text(boldFont, 15, 'valmoraRed'),
  h2BoomboxTextWhite: text(boldFont, 15, 'valmoraWhite'),
  bodyBoomboxTextWhite: text(boldFont, 13, 'valmoraWhite'),
  bodyBoomboxTextGrey: text(boldFont, 13, 'darkGrey'),
  linkRed: text(boldFont, 15, 'valmoraRed'),
  linkRedRegular: text(regularFont, 15, 'valmoraRed'),
  linkRedLight: text(lightFont, 15, 'valmoraRed'),
  linkGrey: text(boldFont, 15, 'darkGrey'),
  linkGreyLight: text(lightFont, 15, 'darkGrey'),
  labelsBold: text(boldFont, 13, 'mediumGrey'),
  labelsBoldItalic: text(face('boldItalic'), 13, 'mediumGrey', { fontStyle: 'italic' }),
  labelsRegular: text(regularFont, 13, 'mediumGrey'),
  labelsRegularItalic: text(face('regularItalic'), 13, 'mediumGrey', { fontStyle: 'italic' }),
  labelsLight: text(lightFont, 13, 'mediumGrey'),
  labelsRegularDark: text(lightFont, 13, 'darkGrey'),
  labelsRegularRed: text(lightFont, 13, 'valmoraRed'),
  labelsLightItalic: text(face('lightItalic'), 13, 'mediumGrey', { fontStyle: 'italic' }),
  iconText: text(boldFont, 12, 'iconTextColor'),
  preHeader: text(boldFont, 12, 'mediumGrey'),
  tagText: text(boldFont, 12, 'valmoraWhite'),
  navigationRed: text(boldFont, 10, 'valmoraRed'),
  navigationGrey: text(boldFont, 10, 'darkGrey'),
  navigationLightGrey: text(lightFont, 10, 'darkGrey'),
  navigationGreyRegular: text(regularFont, 10, 'darkGrey'),
  bodyNewLightGrey: text(lightFont, 17, 'darkGrey'),
  bodyNewRegularGrey: text(regularFont, 17, 'darkGrey'),
  bodyNewBoldGrey: text(boldFont, 17, 'darkGrey'),
  bodyNewLightRed: text(lightFont, 17, 'valmoraRed'),
  bodyNewRegularRed: text(regularFont, 17, 'valmoraRed'),
  bodyNewBoldRed: text(boldFont, 17, 'valmoraRed'),
  bodyNewLightWhite: text(lightFont, 17, 'valmoraWhite'),
  bodyNewRegularWhite: text(regularFont, 17, 'valmoraWhite'),
  bodyNewBoldWhite: text(boldFont, 17, 'valmoraWhite'),
  bodyNewRegularMaroon: text(face('lightItalic'), 17, 'maroon'),
  success: text(regularFont, 13, 'green'),
  wordSmall: text(regularFont, 10, 'darkGrey'),
  tutorialRed: text(lightFont, 15, 'valmoraRed'),
};

/**
 * Spread last into each button size, so a FontWeight or FontFamily written in a single size would
 * be overridden.
 */
const buttonFont = { FontWeight: fontWeights.Bold, FontFamily: FONT_FILES.bold };

/**
 * Three squares, given by one side each: the control, its selected mark and its checked mark. The
 * medium size, radioSize(20, 14, 8, 12), gives 20 by 20 with text of 14, a selected mark of 8 by 8
 * and a checked one of 12 by 12.
 */
function radioSize(size: number, FontSize: number, selected: number, checked: number) {
  return {
    Height: size,
    Width: size,
    FontSize,
    SelectedHeight: selected,
    SelectedWidth: selected,
    CheckedHeight: checked,
    CheckedWidth: checked,
  };
}

/**
 * Both container and icon are square. The medium size, checkboxSize(5, 20, 13), gives a container
 * of 20 by 20 with corners of 5 and an icon of 13 by 13.
 */
function checkboxSize(ContainerBorderRadius: number, container: number, icon: number) {
  return {
    ContainerBorderRadius,
    ContainerHeight: container,
    ContainerWidth: container,
    IconHeight: icon,
    IconWidth: icon,
  };
}

/**
 * The capitalised keys aren't style properties of React Native, so a component has to copy each
 * value into its own style. With "as const" a width such as '70%' keeps its literal type, which
 * React Native's types accept as a percentage where they would refuse a plain string. The one
 * BorderRadius of the radio buttons, 25, is more than half of the largest side, 24, and so is
 * enough to round all three sizes fully.
 */
export const stylesPalette = {
  button: {
    small: { FontSize: 12, Height: 16, Width: 40, ...buttonFont },
    medium: { FontSize: 16, Height: 26, Width: 100, ...buttonFont },
    large: { FontSize: 16, Height: 25, Width: 180, ...buttonFont },
    extraLarge: { FontSize: 16, Height: 33, Width: '100%', ...buttonFont },
  },
  linkButton: { small: { FontSize: 14 }, medium: { FontSize: 17 }, large: { FontSize: 18 } },
  radioButton: {
    BorderRadius: 25,
    small: radioSize(16, 12, 7, 10),
    medium: radioSize(20, 14, 8, 12),
    large: radioSize(24, 16, 10, 14),
  },
  planChangeButton: {
    HeaderFontWeight: fontWeights.Bolder,
    small: {
      Height: 40,
      Width: '70%',
      HeaderFontSize: 16,
      SubheaderFontSize: 12,
      IconHeight: 23,
      IconWidth: 28,
    },
    medium: {
      Height: 55,
      Width: '80%',
      HeaderFontSize: 20,
      SubheaderFontSize: 15,
      IconHeight: 23,
      IconWidth: 28,
    },
    large: {
      Height: 60,
      Width: '90%',
      HeaderFontSize: 24,
      SubheaderFontSize: 18,
      IconHeight: 30,
      IconWidth: 38,
    },
  },
  profileAvatar: {
    large: { IconHeight: 13, IconWidth: 16, Height: 102, Width: 102 },
    small: {
      IconHeight: 13,
      IconWidth: 16,
      Height: 25,
      Width: 25,
      FontSize: 9,
      FontWeight: fontWeights.Bold,
    },
  },
  toggleButton: {
    small: { Height: 20, Width: 36, FontSize: 13 },
    medium: { Height: 24, Width: 40, FontSize: 15 },
    large: { Height: 26, Width: 48, FontSize: 17 },
  },
  checkbox: {
    small: checkboxSize(4, 15, 10),
    medium: checkboxSize(5, 20, 13),
    large: checkboxSize(7, 25, 16),
  },
} as const;

/** The static style tables, read without a theme provider. */
export const StylePalette = {
  colorPalette,
  fontBook,
  fontWeights,
  fontStyle,
  stylesPalette,
  commonFontBook,
  fontFamily: FONT_FILES,
};
