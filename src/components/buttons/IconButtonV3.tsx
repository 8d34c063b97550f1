/*
 * Draws an icon alone as a button, by default a close icon in a 20 by 20 box. Presses go through
 * `useTrailingPress`, so a burst ends in one call 200 ms after its last press, unless `noDebounce`
 * hands the caller's handler straight to the touchable. Caller styles come after the built-in ones
 * and therefore win.
 */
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
import { Images } from '../../theme/images';
import { HitArea, TEN_AROUND } from './HitArea';
import { type PressHandler, useTrailingPress } from './useTrailingPress';

interface IconButtonV3Props {
  iconImage?: ImageSourcePropType;
  onPress?: PressHandler;
  noDebounce?: boolean;
  hitSlop?: Insets;
  buttonStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  /** What the button does, for those who can't see its icon. */
  spokenLabel?: string;
}

export function IconButtonV3({
  iconImage = Images.closeIconRed,
  onPress,
  noDebounce = false,
  hitSlop = TEN_AROUND,
  buttonStyle,
  iconStyle,
  spokenLabel,
}: IconButtonV3Props) {
  // Called whatever `noDebounce` says, since a hook may not be called conditionally. The flag only
  // picks between the two handlers below.
  const pressLater = useTrailingPress(onPress);

  return (
    <TouchableOpacity
      accessibilityLabel={spokenLabel}
      accessibilityRole="button"
      activeOpacity={0.8}
      hitSlop={hitSlop}
      onPress={noDebounce ? onPress : pressLater}
      style={[styles.button, buttonStyle]}
    >
      <HitArea hitSlop={hitSlop} />
      <Image source={iconImage} resizeMode="contain" style={[styles.icon, iconStyle]} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { backgroundColor: 'transparent' },
  icon: { width: 20, height: 20 },
});
