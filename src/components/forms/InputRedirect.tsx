/*
 * Draws a pressable row with a title on the left and a call to action with a chevron on the right.
 * The title does double duty: it is shown as given, and its lower-case form looks up an optional
 * mark. No state is kept, and a press goes straight to the caller's `onPress`, without the press
 * event.
 */
import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../theme/images';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { automationId, elementId } from '../../utils/automationId';

interface InputRedirectProps {
  /** Also chooses the mark: "Facebook" and "Google" have one. */
  inputTitle: string;
  /**
   * When left out, the text is empty but the chevron stays.
   */
  subscribeText?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Keys have to be lower case, because the title is lowered before the lookup. The `undefined` in
 * the type makes the compiler insist on a check for titles without a mark.
 */
const MARKS: Record<string, { image: typeof Images.googleIcon; id: string } | undefined> = {
  facebook: { image: Images.facebookRoundIcon, id: 'Image01' },
  google: { image: Images.googleIcon, id: 'Image02' },
};

const idOf = (element: string) => elementId(`InputRedirect.${element}`);

/** A form row that leads elsewhere instead of taking input. */
export function InputRedirect({ inputTitle, subscribeText = '', onPress, style }: InputRedirectProps) {
  // The whole title has to match: "Google" finds `google`, while "Google account" finds nothing
  // and the row starts with its text.
  const mark = MARKS[inputTitle.toLowerCase()];
  return (
    <TouchableOpacity
      {...automationId('InputRedirect.TouchableOpacity01')}
      accessibilityRole="button"
      activeOpacity={1}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={() => onPress()}
      style={[styles.row, style]}
    >
      <View {...idOf('View01')} style={styles.part}>
        {mark && <Image {...idOf(mark.id)} source={mark.image} resizeMode="contain" style={styles.mark} />}
        <Text {...idOf('Text01')} style={styles.title}>
          {inputTitle}
        </Text>
      </View>
      <View {...idOf('View02')} style={[styles.part, styles.end]}>
        <Text {...idOf('Text02')} style={styles.callToAction}>
          {subscribeText}
        </Text>
        <Image {...idOf('Image03')} source={Images.rightRed} resizeMode="contain" style={styles.chevron} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The row is 29 high; the `hitSlop` of 8 above and below brings the touch height to 45. A caller's
 * `style` comes after `row` and can override it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    height: 29,
    borderBottomWidth: 1,
    borderColor: colorPalette.lightGrey,
    backgroundColor: 'transparent',
  },
  part: { flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end' },
  mark: { width: 18, height: 18, marginRight: 20 },
  title: { ...fontBook.bodyRegularSmall, fontSize: 15 },
  callToAction: { ...fontBook.bodyNewBoldRed, marginRight: 10 },
  chevron: { width: 6, height: 14 },
});
