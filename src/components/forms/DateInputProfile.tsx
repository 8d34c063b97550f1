/*
 * Shows a stored date in the screen's own format, or a translated prompt while there is none, as
 * one line that can be pressed. It holds no date and opens no picker; a press just runs the
 * screen's callback. The same text element goes into one of two layouts: behind a picture, or in
 * front of a calendar glyph.
 */
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { useTranslation } from 'react-i18next';
import {
  Image,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  TouchableOpacity,
  View,
} from 'react-native';
import { Images } from '../../theme/images';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { Glyph } from '../Glyph';

// Needed before the first render: without this plugin dayjs ignores the format given as the second
// argument and reads the text in its own way.
dayjs.extend(customParseFormat);

interface DateInputProfileProps {
  /** The date as "YYYYMMDD", or empty. */
  dateText?: string;
  /**
   * A dayjs format for showing the date. With "DD/MM/YYYY" the stored "19900215" appears as
   * "15/02/1990".
   */
  dateFormat: string;
  /**
   * Called without the press event.
   */
  onPress?: () => void;
  /**
   * Blocks the press and, in the plain layout, takes the calendar glyph away; the picture of the
   * `profile` layout stays.
   */
  disabled?: boolean;
  /** With a birthday picture before the text. */
  profile?: boolean;
  textStyle?: StyleProp<TextStyle>;
  dobInputStyle?: StyleProp<TextStyle>;
  textProps?: TextProps;
}

/** A date of birth as a line to press; the screen opens its own date picker. */
export function DateInputProfile({
  dateText,
  dateFormat,
  onPress,
  disabled = false,
  profile = false,
  textStyle,
  dobInputStyle,
  textProps,
}: DateInputProfileProps) {
  const { t } = useTranslation();
  // Missing and empty dates both give the prompt. A text that is no date in that form shows as
  // dayjs's "Invalid Date", so the screen has to pass clean input. `textStyle` goes over
  // `dobInputStyle`, and a `style` inside `textProps` replaces them all.
  const text = (
    <Text style={[styles.text, !profile && styles.plainText, dobInputStyle, textStyle]} {...textProps}>
      {dateText ? dayjs(dateText, 'YYYYMMDD').format(dateFormat) : t('profile.dob_text')}
    </Text>
  );

  return (
    <TouchableOpacity
      accessible={false}
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={{ top: 10, bottom: 10 }}
      onPress={() => onPress?.()}
      style={styles.press}
    >
      {profile ? (
        <View style={styles.profileRow}>
          <Image source={Images.orgDob} resizeMode="contain" style={styles.picture} />
          {text}
        </View>
      ) : (
        <View style={styles.row}>
          {text}
          {!disabled && (
            <View style={styles.glyph}>
              <Glyph name="calendar" size={18} color={colorPalette.darkGrey} />
            </View>
          )}
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * Constant for the life of the app, so the styles below can be built once.
 */
const isIos = Platform.OS === 'ios';

/**
 * `plainText` takes back the left margin of `text`, 8 on iOS and 10 elsewhere, which is there to
 * part the date from the picture.
 */
const styles = StyleSheet.create({
  press: { width: '100%', marginTop: isIos ? 10 : 5, marginBottom: 10, marginLeft: 10 },
  text: {
    ...fontBook.bodyRegular,
    marginLeft: isIos ? 8 : 10,
    textAlign: 'left',
    backgroundColor: 'transparent',
  },
  plainText: { marginLeft: 0 },
  profileRow: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 25, height: 25, right: 2 },
  row: { flexDirection: 'row', justifyContent: 'space-between', minHeight: 20, marginRight: 18 },
  glyph: { height: 22, marginBottom: -2, bottom: isIos ? 5 : 0 },
});
