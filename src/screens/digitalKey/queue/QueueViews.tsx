/*
 * Holds the three cards of the check-in queue, which share one set of themed styles. They get the
 * hotel's name and their actions from the screen and decide nothing about the stage themselves.
 * Only the room search reads the store, for the seconds until the guest may refresh again.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { Spinner } from '../../../components/layout/Spinner';
import { goBack } from '../../../navigation/goTo';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';

/**
 * Puts one prefix before each card's id, so 'View01' becomes 'CheckInQueueView.View01'.
 */
const idOf = (element: string) => automationId(`CheckInQueueView.${element}`);

type EarlyCheckInOfferProps = { hotelName: string; onAccept: () => void };

/** For the main guest, who may pay to get in before the hotel's check-in time. */
export function EarlyCheckInOffer({ hotelName, onAccept }: EarlyCheckInOfferProps) {
  // The heading below is trimmed because its translation may have blanks at its ends, which would
  // push centred text off the middle.
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View {...idOf('View01')} style={styles.card}>
      <Text role="heading" style={styles.title}>
        {t('digitalKey.request_auto_checkin').trim()}
      </Text>
      <Text style={styles.text}>{t('digitalKey.notify_check_in', { hotelName })}</Text>
      <Text style={[styles.text, styles.offer]}>{t('digitalKey.check_in_earlier')}</Text>
      <ActionButton primary large buttonText={t('digitalKey.checkin_now')} onPress={onAccept} />
    </View>
  );
}

/**
 * The sentence is built from two translations with the hotel's name between them, so a translator
 * can't move the name within one text. Both the accepted notice and the room search use it.
 */
function Notice({ hotelName }: { hotelName: string }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <Text style={styles.text}>
      {[t('checkin_request_info2'), hotelName, t('checkin_request_info3')].join(' ')}
    </Text>
  );
}

/** For those who share the main guest's room. */
export function RequestAccepted({ hotelName }: { hotelName: string }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // This card offers no refresh and no early check-in, only the way back to the page before.
  return (
    <View {...idOf('View02')} style={styles.card}>
      <Image source={Images.checkInAccepted} resizeMode="contain" style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {t('checkin_request_info1')}
      </Text>
      <Notice hotelName={hotelName} />
      <ActionButton primary large buttonText={t('return_home')} onPress={goBack} />
    </View>
  );
}

/**
 * onRefresh can be pressed only when the countdown has run out.
 */
type RoomSearchProps = { hotelName: string; onRefresh: () => void };

/** The check-in time has come, and the hotel looks for a room. */
export function RoomSearch({ hotelName, onRefresh }: RoomSearchProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The countdown is only read here, not run; each new value in the store draws the card again.
  const secondsLeft = useAppSelector(({ digitalKey }) => digitalKey.checkInStatusIntervalSec);
  // With 25 seconds left, this gives the first text, then 25, then the second text, parted by
  // single spaces. It is put together on each render but shown only above zero.
  const pause = [t('checkin_request_info9'), secondsLeft, t('checkin_request_info10')].join(' ');
  // Above zero the button is disabled, wears the tighter padding and shows the countdown; at zero
  // all three change together, and it becomes a plain refresh button.
  return (
    <View {...idOf('View03')} style={styles.card}>
      <Text role="heading" style={styles.title}>
        {t('checkin_request_info6')}
      </Text>
      <Spinner size="large" />
      <Text style={styles.text}>{t('checkin_request_info7')}</Text>
      <Notice hotelName={hotelName} />
      <ActionButton
        primary
        large
        disabled={secondsLeft > 0}
        buttonStyle={secondsLeft > 0 && styles.pause}
        buttonText={secondsLeft > 0 ? pause : t('checkin_request_info8')}
        onPress={onRefresh}
      />
    </View>
  );
}

/**
 * Built from the theme through useThemeAwareObject, so colours, fonts and spacing come from the
 * theme in use, not from fixed values.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      gap: spacing.wide,
      padding: spacing.wide,
      borderRadius: 24,
      backgroundColor: color.white,
    },
    picture: { width: 160, height: 140 },
    title: { ...fonts.largeBold, textAlign: 'center' },
    text: { ...fonts.mediumRegular, textAlign: 'center' },
    offer: { marginTop: spacing.wide },
    // Its text takes two lines.
    pause: { paddingVertical: spacing.single },
  });
