/*
 * Frames its children in a bordered card under a header band. View props given to the card go to
 * the outer view, and an id among them is extended for the two inner parts. Colours and styles can
 * be changed for header and body, while the outer style is fixed.
 */
import type { ReactElement } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { SHADOWS } from '../../theme/shadows';
import { colorPalette, fontBook } from '../../theme/styleTables';

interface CardWithHeaderProps extends Omit<ViewProps, 'style'> {
  /** Shown in place of the header text. */
  headerComponent?: ReactElement;
  /**
   * An omitted text shows the placeholder from the defaults, whereas an empty string leaves the
   * band without words.
   */
  headerText?: string;
  headerTextStyle?: StyleProp<TextStyle>;
  headerBackgroundColor?: string;
  headerStyle?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
}

/** A card with a coloured band on top. An automation id given to it names its header and body too. */
export function CardWithHeader({
  headerComponent,
  headerText = 'No header text provided',
  headerTextStyle,
  headerBackgroundColor = colorPalette.lightGrey,
  headerStyle,
  bodyStyle,
  children,
  ...cardProps
}: CardWithHeaderProps) {
  const { accessibilityLabel, testID } = cardProps;
  // The label wins over the test id: "Profile" gives "Profile.Header" and "Profile.Body". With
  // neither, undefined is returned, and spreading that adds nothing.
  const idOf = (part: string) => {
    if (accessibilityLabel) return { accessibilityLabel: `${accessibilityLabel}.${part}` };
    return testID ? { testID: `${testID}.${part}` } : undefined;
  };

  return (
    <View {...cardProps} style={styles.card}>
      <View
        {...idOf('Header')}
        style={[styles.header, { backgroundColor: headerBackgroundColor }, headerStyle]}
      >
        {headerComponent ?? <Text style={[styles.headerText, headerTextStyle]}>{headerText}</Text>}
      </View>
      <View {...idOf('Body')} style={[styles.body, bodyStyle]}>
        {children}
      </View>
    </View>
  );
}

/**
 * The card doesn't clip its content, so header and body round their own outer corners to match its
 * radius of 4.
 */
const styles = StyleSheet.create({
  card: {
    width: '80%',
    marginVertical: 12.5,
    marginHorizontal: 25,
    borderWidth: Platform.OS === 'android' ? 0.1 : 0.5,
    borderColor: colorPalette.lightGrey,
    borderRadius: 4,
    backgroundColor: colorPalette.valmoraWhite,
    ...SHADOWS.low,
  },
  header: { paddingVertical: 16, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  headerText: { ...fontBook.bodyRegularNew, textAlign: 'center' },
  body: { borderBottomLeftRadius: 4, borderBottomRightRadius: 4 },
});
