import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { Animated, Image, Pressable, StyleSheet, Text } from 'react-native';
import { spokenChoice } from '../../../components/buttons/spokenChoice';
import { useNarrowFrame } from '../../../components/frames/useFrameWidth';
import { FILL } from '../../../theme/fill';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { PURSES } from '../../../utils/money/purses';
import { commaFunction } from '../../../utils/text/numbers';
import type { SliderCard } from './sliderCards';

interface MemberCardProps {
  card: SliderCard;
  holder: string;
  /** 0 in the middle of the slider, -1 to its left and 1 to its right, where the middle card covers a part. */
  position: Animated.AnimatedInterpolation<number>;
  /** How much of it that is. */
  coveredWidth: number;
  /** The wallet bar serves its purse. */
  isSelected: boolean;
  onPress: () => void;
}

export const CARD_HEIGHT = 130;
const ART_WIDTH = 210;

/** A card with its balance and its holder. */
export function MemberCard({ card, holder, position, coveredWidth, isSelected, onPress }: MemberCardProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const isNarrow = useNarrowFrame();
  const aside = position.interpolate({ inputRange: [-1, 0, 1], outputRange: [0, 0, coveredWidth] });
  const balance = card.isLoading ? t('retrieving') : `${commaFunction(card.value)} ${card.unit}`;
  const purse = Object.values(PURSES).find((known) => known?.id === card.unit);
  return (
    <Pressable
      role="button"
      aria-label={`${purse?.title} ${balance} ${holder}`}
      {...spokenChoice(isSelected)}
      disabled={card.isLoading}
      onPress={onPress}
      style={styles.card}
    >
      <Image source={card.art} resizeMode="cover" style={styles.art} />
      <LinearGradient colors={styles.shade.colors} style={styles.shade} />
      <Animated.View style={{ transform: [{ translateX: aside }] }}>
        <Text numberOfLines={1} maxFontSizeMultiplier={1.1} style={[styles.value, isNarrow && styles.small]}>
          {balance}
        </Text>
      </Animated.View>
      <Animated.View style={{ opacity: position.interpolate(FADE) }}>
        <Text numberOfLines={1} maxFontSizeMultiplier={1.1} style={styles.holder}>
          {holder}
        </Text>
      </Animated.View>
    </Pressable>
  );
}

const FADE = { inputRange: [-0.5, 0, 0.5], outputRange: [0, 1, 0], extrapolate: 'clamp' as const };

const createStyles = ({ color, fonts }: Theme) => ({
  ...StyleSheet.create({
    card: {
      height: CARD_HEIGHT,
      justifyContent: 'flex-end',
      padding: 12,
      borderRadius: 15,
      overflow: 'hidden',
      backgroundColor: color.mediumGrey,
    },
    // The name printed on it keeps its place on narrow cards, which cut off the right.
    art: { ...FILL, minWidth: ART_WIDTH },
    value: { ...fonts.largeBoldOnPrimary, fontSize: 19 },
    // Beside the middle card there is no room for more.
    small: { fontSize: 16 },
    holder: { ...fonts.smallRegularOnPrimary, fontSize: 12, lineHeight: 16 },
  }),
  // Light cards would swallow white letters.
  shade: {
    ...StyleSheet.absoluteFill,
    top: '40%' as const,
    colors: ['transparent', color.backdrop] as const,
  },
});
