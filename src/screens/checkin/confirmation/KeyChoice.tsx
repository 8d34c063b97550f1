/*
 * Offers a digital key and a physical card side by side, with a tip below. The digital one leads
 * to the check-in queue, while the card opens a popover telling where to get it. Whether the hotel
 * hands out keys at reception decides the wording of both tips.
 */
import { useTranslation } from 'react-i18next';
import { Image, type ImageSourcePropType, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { InfoPopover } from '../../../components/dialogs/InfoPopover';
import { findHotel } from '../../../constants/hotels';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { CheckinCard } from '../CheckinCard';

interface KeyChoiceProps {
  propertyCode: string;
  /** The hotel's key card; not every hotel has a picture of it. */
  keyCard?: ImageSourcePropType;
}

/**
 * It needs nothing from the component, so it stands outside and stays the same function between
 * renders.
 */
const openQueue = () => endOnHomePage(HOME_STACK_NAV.checkInQueueScreen);

/** The two ways into the room. */
export function KeyChoice({ propertyCode, keyCard }: KeyChoiceProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // A property code that isn't found gives undefined, which counts as false: the guest then reads
  // the kiosk tip and the general digital key tip.
  const isAtReception = findHotel(propertyCode)?.hasReceptionKeys;
  return (
    <CheckinCard>
      <View style={styles.ways}>
        <Way image={Images.digitalKeyIconNew} text={t('digital_key')} onPress={openQueue} />
        <Text style={styles.or}>{t('or_text')}</Text>
        {keyCard ? (
          <InfoPopover
            renderButton={(open) => <Way image={keyCard} text={t('physical_keycard')} onPress={open} />}
          >
            {t(isAtReception ? 'physical_card_tip_counter' : 'physical_card_tip_kiosk')}
          </InfoPopover>
        ) : (
          <Text style={styles.name}>{t('physical_keycard')}</Text>
        )}
      </View>
      <Text style={styles.tip}>{t(isAtReception ? 'digital_key_tip_other' : 'digital_key_tip')}</Text>
    </CheckinCard>
  );
}

/**
 * Both ways share this shape, so the card's press can be the popover's open function just as the
 * digital key's is a navigation.
 */
interface WayProps {
  image: ImageSourcePropType;
  text: string;
  onPress: () => void;
}

/**
 * The picture and its name form one button. A hotel without a card picture doesn't use it and
 * shows the bare name, which can't be pressed and has no popover.
 */
function Way({ image, text, onPress }: WayProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.way}>
      <Image source={image} resizeMode="contain" style={styles.image} />
      <Text style={styles.name}>{text}</Text>
    </TouchableOpacity>
  );
}

/**
 * The fixed width keeps both ways equally wide whatever their names' length, and a longer
 * translation wraps, centred, under its picture.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    ways: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly', gap: spacing.single },
    way: { alignItems: 'center', gap: spacing.single, width: 120 },
    image: { width: 100, height: 64 },
    name: { ...fonts.smallRegular, textAlign: 'center' },
    or: { ...fonts.smallRegular, color: color.quietText },
    tip: { ...fonts.smallRegular, textAlign: 'center' },
  });
