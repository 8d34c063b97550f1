/*
 * Draws a full-width row with an icon and a one-line label above a thin rule, and hands presses to
 * its caller.
 */
import {
  Image,
  type ImageSourcePropType,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';

interface ContactLinkProps {
  contactIcon: ImageSourcePropType;
  contactLabel: string;
  onPress: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
}

/**
 * The automation names are fixed, so all links on a screen share them and a test needs the label
 * to tell them apart. An `activeOpacity` of 1 means that the row doesn't fade under a finger.
 */
export function ContactLink({ contactIcon, contactLabel, onPress, buttonStyle }: ContactLinkProps) {
  return (
    <TouchableOpacity
      {...automationId('ContactLink.TouchableOpacity01')}
      accessibilityRole="button"
      activeOpacity={1}
      onPress={onPress}
      style={[styles.row, buttonStyle]}
    >
      <Image
        {...automationId('ContactLink.Image01')}
        source={contactIcon}
        resizeMode="contain"
        style={styles.icon}
      />
      <View {...automationId('ContactLink.View01')} style={styles.labelBox}>
        <Text {...automationId('ContactLink.Text01')} numberOfLines={1} style={styles.label}>
          {contactLabel}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The icon is lower than the row's `minHeight` of 44, so it doesn't set the height; `flex-end`
 * puts icon and label at the bottom, near the rule.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    width: '100%',
    minHeight: 44,
    marginBottom: 5,
    borderBottomWidth: 0.5,
    borderColor: colorPalette.lightGrey,
  },
  icon: { width: 35, height: Platform.OS === 'android' ? 37 : 38 },
  labelBox: { flex: 1, marginLeft: 16 },
  label: { ...fontBook.bodyRegular, width: '90%', lineHeight: 19 },
});
