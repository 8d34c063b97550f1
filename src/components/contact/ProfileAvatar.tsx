/*
 * Draws a round-cornered photo in one of two sizes, with a border whose colour is looked up from
 * the member's rank in the current theme.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { useTheme } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { automationId } from '../../utils/automationId';

interface ProfileAvatarProps {
  /**
   * No placeholder is filled in here; without an image only the ring is left to see.
   */
  profileImage?: ImageSourcePropType;
  small?: boolean;
  /** The member's tier, as the profile record has it. */
  cardTypeRank?: number | string | null;
  /** For the large form only. */
  imageStyle?: StyleProp<ImageStyle>;
}

/**
 * The rank is an index into the list: 3 and '3' both give gold, 4 and 5 both platinum. Null counts
 * as 0 and gives white, as does whatever finds no entry, such as undefined, a word or 6.
 */
function tierRingColor(rank: number | string | null | undefined, { color }: Theme): string {
  const { classic, silver, gold, platinum } = color.tiers;
  return [color.white, classic, silver, gold, platinum, platinum][Number(rank)] ?? color.white;
}

/** The member's photo in a ring of the tier's colour. */
export function ProfileAvatar({ profileImage, small = false, cardTypeRank, imageStyle }: ProfileAvatarProps) {
  const { theme } = useTheme();
  // The ring colour stands last in the style list, so a `borderColor` in `imageStyle` has no
  // effect.
  return (
    <View {...automationId('ProfileAvatar.View01')}>
      <Image
        {...automationId('ProfileAvatar.Image01')}
        source={profileImage}
        resizeMode="cover"
        style={[
          small ? styles.small : [styles.large, imageStyle],
          { borderColor: tierRingColor(cardTypeRank, theme) },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  large: { width: 100, height: 100, borderWidth: 3, borderRadius: 50 },
  small: { width: 64, height: 64, borderWidth: 3, borderRadius: 30 },
});
