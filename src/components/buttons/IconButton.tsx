import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type Insets,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { automationId } from '../../utils/automationId';
import { HitArea, TEN_AROUND } from './HitArea';
import type { PressHandler } from './useTrailingPress';

interface IconButtonProps {
  iconImage: ImageSourcePropType;
  onPress: PressHandler;
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  automationID?: string;
  /** What the button does, for those who can't see its icon. */
  spokenLabel?: string;
}

/**
 * Most of these stand in bars that move with the page. Phones move them without telling React Native, which would look
 * for the finger where the bar last stood and take its smallest movement for leaving the button.
 */
const ALONG_THE_PAGE = { top: 200, right: 20, bottom: 200, left: 20 };

/** The older image button, without debounce; also known as `IconButtonV2`. */
export function IconButton({
  iconImage,
  onPress,
  hitSlop = TEN_AROUND,
  style,
  iconStyle,
  automationID = '',
  spokenLabel,
}: IconButtonProps) {
  return (
    <TouchableOpacity
      accessibilityLabel={spokenLabel}
      {...automationId(`IconButton.TouchableOpacity01${automationID}`)}
      accessibilityRole="button"
      activeOpacity={0.8}
      hitSlop={hitSlop}
      pressRetentionOffset={ALONG_THE_PAGE}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <HitArea hitSlop={hitSlop} />
      <Image
        {...automationId(`IconButton.Image01.${automationID}`)}
        source={iconImage}
        resizeMode="cover"
        style={[styles.icon, iconStyle]}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { backgroundColor: 'transparent' },
  icon: { width: 22, height: 19 },
});
