/*
 * Draws a pressable card with a picture on the left and up to three texts on the right. The whole
 * card is one button, and its parts get automation ids built from a common prefix. The date text
 * passes through a formatter that falls back to the raw text, so input it can't read still reaches
 * the screen.
 */
import dayjs from 'dayjs';
import {
  Image,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { componentLabelID } from '../../utils/automationId';
import { imageSource } from './imageSource';

interface BoomboxEventProps {
  iconImage?: string;
  headerText: string;
  subheaderText?: string;
  /** A date as the booking engine writes it. */
  secondHeaderText?: string;
  /**
   * Goes to the box around the picture, which clips it, and not to the picture itself.
   */
  imageStyle?: StyleProp<ViewStyle>;
  subheaderStyle?: StyleProp<TextStyle>;
  secondheaderStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

const idOf = (...parts: string[]) => componentLabelID(['BoomboxEvent', ...parts]);

/** What can't be read as a date is shown as it came. */
function formatEventDate(text: string): string {
  // A text read as 5 March comes out as "05 Mar" and the year in the English locale. An empty text
  // is not a valid date and stays empty.
  const date = dayjs(text);
  return text && date.isValid() ? date.format('DD MMM YYYY') : text;
}

/** An event on offer: picture, title, subtitle and date. */
export function BoomboxEvent(props: BoomboxEventProps) {
  // The default keeps an absent date away from dayjs, which reads undefined as the present moment.
  const { headerText, subheaderText, secondHeaderText = '' } = props;
  // The subtitle is tested with a double negation because a bare empty string inside a View is an
  // error in React Native. The date needs no such test, as its string is always inside a Text.
  return (
    <TouchableOpacity
      {...idOf('Touchable')}
      accessibilityRole="button"
      activeOpacity={1}
      onPress={props.onPress}
      style={styles.card}
    >
      <View {...idOf('Touchable', 'ImageView')} style={[styles.imageBox, props.imageStyle]}>
        <Image {...idOf('Touchable', 'Image')} source={imageSource(props.iconImage)} style={styles.image} />
      </View>
      <View {...idOf('Content')} style={styles.texts}>
        <Text
          {...idOf('Content', 'HeaderText')}
          allowFontScaling={false}
          numberOfLines={2}
          style={styles.title}
        >
          {headerText}
        </Text>
        {!!subheaderText && (
          <Text
            {...idOf('Content', 'SubHeaderText')}
            allowFontScaling={false}
            numberOfLines={1}
            style={[styles.subtitle, props.subheaderStyle]}
          >
            {subheaderText}
          </Text>
        )}
        <Text
          {...idOf('Content', 'SecondHeaderText')}
          allowFontScaling={false}
          numberOfLines={1}
          style={[styles.date, props.secondheaderStyle]}
        >
          {formatEventDate(secondHeaderText)}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The minimum width of the title takes over in narrow cards: where the texts have 180 points, 70%
 * would be 126, so 140 applies.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    // As high as its neighbours in a row.
    flexGrow: 1,
    width: '100%',
    borderRadius: 5,
    backgroundColor: colorPalette.valmoraRed,
  },
  imageBox: { borderTopLeftRadius: 5, borderBottomLeftRadius: 5, overflow: 'hidden' },
  // As high as the texts beside it, where these need more.
  image: { flexGrow: 1, width: 105, height: 105 },
  texts: { flex: 1, paddingTop: 12, paddingLeft: 12, paddingRight: 10, paddingBottom: 8 },
  title: { ...fontBook.h1BoomboxTextWhite, width: '70%', minWidth: 140 },
  subtitle: { ...fontBook.bodyNewLightWhite, width: '90%' },
  date: { ...fontBook.bodyBoldWhite, marginTop: Platform.OS === 'android' ? 0 : 10 },
});
