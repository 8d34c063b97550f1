import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { commaFunction } from '../../../utils/numbers';
import type { SliderCard } from './sliderCards';

interface MemberCardProps {
  card: SliderCard;
  holder: string;
  onPress: () => void;
}

export const CARD_HEIGHT = 130;

/** A card with its balance and its holder. */
export function MemberCard({ card, holder, onPress }: MemberCardProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <Pressable role="button" disabled={card.isLoading} onPress={onPress} style={styles.card}>
      <Image alt="" source={card.art} resizeMode="cover" style={styles.art} />
      <LinearGradient colors={styles.shade.colors} style={styles.shade} />
      <Text numberOfLines={1} adjustsFontSizeToFit maxFontSizeMultiplier={1.1} style={styles.value}>
        {card.isLoading ? t('retrieving') : `${commaFunction(card.value)} ${card.unit}`}
      </Text>
      <Text numberOfLines={1} maxFontSizeMultiplier={1.1} style={styles.holder}>
        {holder}
      </Text>
    </Pressable>
  );
}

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
    art: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
    value: { ...fonts.largeBoldOnPrimary, fontSize: 19 },
    holder: { ...fonts.smallRegularOnPrimary, fontSize: 12, lineHeight: 16 },
  }),
  // Light cards would swallow white letters.
  shade: {
    ...StyleSheet.absoluteFill,
    top: '40%' as const,
    colors: ['transparent', color.backdrop] as const,
  },
});
