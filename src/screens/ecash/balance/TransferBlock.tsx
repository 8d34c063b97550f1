/*
 * Offers two round buttons that lead from the float to the verification screen, each passing on
 * where the transfer takes place. The features decide for each button whether a press navigates,
 * explains or does nothing. If neither has anything to offer, the whole block is dimmed and takes
 * no touches.
 */
import { useTranslation } from 'react-i18next';
import { Image, type ImageSourcePropType, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { readFeatures } from './features';

interface TransferBlockProps {
  /**
   * Typed by what readFeatures returns, so the two can't drift apart.
   */
  features: ReturnType<typeof readFeatures>;
  /**
   * Counts for the slot machine alone; the table can be opened with an empty float.
   */
  hasFloat: boolean;
}

/** The ways from the float into the e-Cash: at a slot machine, and at a gaming table. */
export function TransferBlock({ features, hasFloat }: TransferBlockProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { slotQrTransfer: slot, tableGameTransfer: table } = features;
  // The float plays no part here: with the slot feature on but the float empty, the block stays
  // bright while the slot button is shut.
  const isOffered = [slot, table].some(({ isOn, isExplained }) => isOn || isExplained);
  const open = (from: 'SLOT' | 'TABLE') => goTo(PROFILE_STACK_NAV.ecashVerificationScreen, { from });

  // pointerEvents 'none' keeps touches from the buttons inside as well, and aria-disabled tells
  // assistive tools the same.
  return (
    <View
      aria-disabled={!isOffered}
      style={[styles.block, !isOffered && styles.off, { pointerEvents: isOffered ? 'auto' : 'none' }]}
    >
      <Text style={styles.heading}>
        {`${t('ecash.topupToEcash')}\n${t('ecash.performedAt')}\n${t('kvl')}`}
      </Text>
      <View style={styles.ways}>
        <Way
          image={Images.slotMachine}
          caption={t('ecash.slotMachineLabel')}
          isEnabled={(slot.isOn && hasFloat) || slot.isExplained}
          onPress={() => (slot.isExplained ? slot.explain() : open('SLOT'))}
        />
        <View style={[styles.label, !isOffered && styles.quietLabel]}>
          <Text style={[styles.labelText, !isOffered && styles.quietLabelText]}>
            {t('topupToEcashLabel')}
          </Text>
        </View>
        <Way
          image={Images.tableGame}
          caption={t('ecash.tableGameLabel')}
          isEnabled={table.isOn || table.isExplained}
          onPress={() => (table.isExplained ? table.explain() : open('TABLE'))}
        />
      </View>
    </View>
  );
}

interface WayProps {
  image: ImageSourcePropType;
  caption: string;
  /**
   * Also true for a way that is off but explained, or its press couldn't tell the reason.
   */
  isEnabled: boolean;
  onPress: () => void;
}

/**
 * Knows nothing of features: the caller has already folded flag and float into isEnabled, and
 * onPress chooses between explaining and opening.
 */
function Way({ image, caption, isEnabled, onPress }: WayProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={caption}
      disabled={!isEnabled}
      onPress={onPress}
      style={[styles.way, !isEnabled && styles.off]}
    >
      <View style={styles.circle}>
        <Image source={image} resizeMode="contain" style={styles.image} />
      </View>
      <Text numberOfLines={3} style={styles.caption}>
        {caption}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Sets both the circles and the label between them: half of it, 36, rounds the border, and (72 -
 * 44) / 2 = 14 moves the 44 high label down to the middle of the circles. A long caption doesn't
 * shift the label, since it is aligned to the top of the row.
 */
const CIRCLE = 72;

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    block: { gap: spacing.double, width: '100%', padding: spacing.double },
    off: { opacity: 0.5 },
    heading: { ...fonts.mediumBold, textAlign: 'center' },
    ways: { flexDirection: 'row', justifyContent: 'center' },
    way: { flex: 1, alignItems: 'center', gap: spacing.single },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: CIRCLE,
      height: CIRCLE,
      borderWidth: 1,
      borderColor: color.primary,
      borderRadius: CIRCLE / 2,
      backgroundColor: color.white,
    },
    image: { width: 44, height: 44 },
    caption: { ...fonts.smallRegular, textAlign: 'center' },
    label: {
      flex: 1.2,
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'flex-start',
      minHeight: 44,
      marginTop: (CIRCLE - 44) / 2,
      padding: spacing.single,
      borderRadius: 22,
      backgroundColor: color.primary,
    },
    quietLabel: { backgroundColor: color.lightGrey },
    labelText: { ...fonts.smallBoldOnPrimary, fontSize: 14, textAlign: 'center' },
    quietLabelText: { color: color.darkGrey },
  });
