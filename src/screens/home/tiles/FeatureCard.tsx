/*
 * Draws one tile with its icon, an optional rolling number, an optional badge and a label, and
 * passes presses on to the hook that decides what opens. A tile that looks closed stays pressable,
 * because the hook is what explains the closure to the member. The look comes from the props
 * alone, while the hook reads the flags from the store itself, so the two must follow the same
 * flags to agree.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { NumberAnimatorV2 } from '../../../components/carousels/NumberAnimatorV2';
import { useFrameWidth } from '../../../components/frames/useFrameWidth';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { reportPress } from '../reportPress';
import { TILE_ICONS, TILE_NAMES } from './homeTiles';
import { useTilePress } from './useTilePress';

interface FeatureCardProps {
  type: string;
  title: string;
  /** Name of a packaged icon. */
  icon: string;
  /** Address of an icon that takes its place. */
  iconImageUrl?: string;
  /** Rolls up over the icon. */
  count?: number;
  /** Looks closed; a press then tells why. */
  disabled?: boolean;
  hasNewNotification?: boolean;
  /**
   * Handed to the press hook, which calls it once the flags let the press through and before the
   * target opens.
   */
  updateHasNewNotification?: () => void;
}

const idOf = (element: string) => automationId(`FeatureCard.${element}`);

/** A shortcut of the front page. */
export function FeatureCard(props: FeatureCardProps) {
  const { type, title, icon, iconImageUrl, count, disabled = false, hasNewNotification } = props;
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Undefined for a code outside the table; such a tile without a title gets no label for screen
  // readers.
  const name = TILE_NAMES[type];
  const open = useTilePress(type, props.updateHasNewNotification);
  // An empty address counts as none and falls back to the packaged icon. A name that is not in the
  // table gives an undefined source, so the tile keeps its place but shows no picture.
  const source = iconImageUrl ? { uri: iconImageUrl } : TILE_ICONS[icon as keyof typeof TILE_ICONS];

  // The press is reported before the hook decides, so presses that end in an alert are reported
  // too.
  const press = () => {
    reportPress(`${title} feature icon`);
    open();
  };

  return (
    <TouchableOpacity
      {...idOf('TouchableOpacity01')}
      accessibilityRole="button"
      aria-label={!title && name ? t(name) : undefined}
      activeOpacity={0.3}
      onPress={press}
      style={styles.tile}
    >
      <View style={disabled && styles.closed}>
        <Image source={source} resizeMode="contain" style={styles.icon} />
        {!!count && <RollingCount count={count} />}
        {hasNewNotification && <View style={styles.badge} />}
      </View>
      <Text
        {...idOf('Text01')}
        numberOfLines={2}
        maxFontSizeMultiplier={1.4}
        style={[styles.label, disabled && styles.closed]}
      >
        {title}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Mounted for a count other than 0 and NaN. It lies over the icon and lets touches through to the
 * tile. A count of 5 is handed over as "3", "4", "5", so the real number comes last.
 */
function RollingCount({ count }: { count: number }) {
  const styles = useThemeAwareObject(createStyles);
  // The tile is taken as 19% of the frame, whatever the number of columns. A frame of 350 gives
  // 66.5 and size 9.9, one of 375 gives 71.25 and size 11, one of 480 gives 91.2 and size 15.
  const tileWidth = 0.19 * useFrameWidth();
  const fontSize = tileWidth > 90 ? 15 : tileWidth < 68 ? 9.9 : 11;
  return (
    <View {...idOf('NumberAnimator01')} pointerEvents="none" style={styles.count}>
      <NumberAnimatorV2
        values={[count - 2, count - 1, count].map(String)}
        delay={1500}
        textStyle={[styles.countText, { fontSize }]}
      />
    </View>
  );
}

const createStyles = ({ color, fonts }: Theme) =>
  StyleSheet.create({
    tile: { alignItems: 'center', width: '100%', minHeight: 90 },
    icon: { width: 54, height: 54 },
    closed: { opacity: 0.4 },
    badge: {
      position: 'absolute',
      top: 1,
      right: 1,
      width: 15,
      height: 15,
      borderWidth: 2,
      borderRadius: 8,
      borderColor: color.white,
      backgroundColor: color.primary,
    },
    label: {
      ...fonts.smallBold,
      minHeight: 30,
      paddingHorizontal: 2,
      marginTop: 4,
      fontSize: 12,
      lineHeight: 15,
      textAlign: 'center',
    },
    count: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    countText: { ...fonts.smallBoldPrimary, textAlign: 'center' },
  });
