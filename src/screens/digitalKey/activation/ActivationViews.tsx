/*
 * Draws the two bodies of the activation page: one for the main guest, who scans a code, and one
 * for a guest who shares the room. Both get the hotel's content record and a callback from the
 * screen, and neither navigates or reads the store. Texts in that record are translation keys,
 * resolved here, while the hotel's name is shown as it is.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import type { HotelCheckInContent } from '../../../constants/hotelKeyCards';
import type { CheckedInRoomData } from '../../../store/checkinRecords';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { HelpLine } from '../HelpLine';
import { RoomPlace, RoomStay } from '../room/RoomFacts';

/**
 * Prefixes the element's name, so 'View01' becomes 'CheckInPostPaymentView.View01'. Both views
 * share the prefix, hence their different element names.
 */
const idOf = (element: string) => automationId(`CheckInPostPaymentView.${element}`);

type MainGuestActivationProps = { hotel: HotelCheckInContent; room: CheckedInRoomData; onScan: () => void };

/** Where the main guest finds the code, and the room that it opens. */
export function MainGuestActivation({ hotel, room, onScan }: MainGuestActivationProps) {
  // Four fields of the hotel record go through this function: the description, the popover's text,
  // the button's text and, in the sharer's view, its content. They must hold keys, not finished
  // sentences.
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // A fragment, because the page's frame lays out the cards and the button as its own children. A
  // hotel without a bottom image gets its name as text in the same place, and one with an image
  // keeps the name as its alternative text.
  return (
    <>
      <View {...idOf('View01')} style={styles.card}>
        <View style={styles.place}>
          <Image source={hotel.kioskImage} resizeMode="contain" style={styles.kiosk} />
          <Text style={styles.description}>{t(hotel.topDescription)}</Text>
        </View>
        <View style={styles.help}>
          <HelpLine text={t('digitalKey.key_activation')} help={t(hotel.popoverText)} />
        </View>
      </View>
      <View style={styles.button}>
        <ActionButton primary large buttonText={t(hotel.buttonText)} onPress={onScan} />
      </View>
      <View style={styles.card}>
        {hotel.bottomImage ? (
          <Image alt={hotel.hotelName} source={hotel.bottomImage} resizeMode="contain" style={styles.logo} />
        ) : (
          <Text style={styles.hotel}>{hotel.hotelName}</Text>
        )}
        <RoomPlace room={room} />
        <View style={styles.stay}>
          <RoomStay room={room} />
        </View>
      </View>
    </>
  );
}

/** Whoever shares the room waits for the main guest. */
export function SharerNotice({ hotel, onRefresh }: { hotel: HotelCheckInContent; onRefresh: () => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // There is no scan button here: the sharer can just ask for a refresh, and the screen decides
  // where that leads.
  return (
    <>
      <View {...idOf('View02')} style={styles.card}>
        <Image source={hotel.sharerImageBg} resizeMode="contain" style={styles.sharer} />
        <Text style={styles.text}>{t(hotel.sharerContent)}</Text>
      </View>
      <View style={styles.button}>
        <ActionButton primary large buttonText={t('checkin_request_info8')} onPress={onRefresh} />
      </View>
    </>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: { gap: spacing.double, padding: spacing.double, borderRadius: 24, backgroundColor: color.white },
    place: { flexDirection: 'row', alignItems: 'center', gap: spacing.double },
    kiosk: { width: 100, height: 120 },
    description: { ...fonts.mediumRegular, flex: 1 },
    help: { flexDirection: 'row' },
    button: { alignItems: 'center' },
    hotel: { ...fonts.largeBold, textAlign: 'center' },
    logo: { alignSelf: 'center', width: 200, height: 60 },
    stay: {
      gap: spacing.double,
      padding: spacing.double,
      borderRadius: 12,
      backgroundColor: color.lightGrey,
    },
    sharer: { width: '100%', height: 180 },
    text: fonts.mediumRegular,
  });
