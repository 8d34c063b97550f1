import { CommonActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { CollapsableNavbar } from '../../../components/frames/CollapsableNavbar';
import { PageTopNavigation } from '../../../components/frames/PageTopNavigation';
import { Marked } from '../../../components/layout/Marked';
import { QRCarousel } from '../../../components/qr/QRCarousel';
import { BOOKING_STACK_NAV, HOME_STACK_NAV, MAIN_TAB_NAV } from '../../../navigation/routes';
import { Images } from '../../../theme/images';
import { fontBook } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';

interface BookingResultProps {
  /** The page's name in automation ids. */
  name: string;
  header: string;
  /** The booking's reference; without one there is no QR code. */
  refNo?: string;
  title: string;
  texts: string[];
}

const tripList = CommonActions.reset({
  index: 1,
  routes: [
    { name: MAIN_TAB_NAV.bookingTab.routeName },
    {
      name: MAIN_TAB_NAV.homeTab.routeName,
      state: {
        index: 1,
        routes: [
          { name: HOME_STACK_NAV.homeScreen.routeName },
          { name: HOME_STACK_NAV.myTripsScreen.routeName },
        ],
      },
    },
  ],
});

/** How a checkout ended: the booking's code, what happened, and the two ways on. */
export function BookingResult({ name, header, refNo, title, texts }: BookingResultProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const navigation = useNavigation();
  // The page keeps the code that it was opened with.
  const [qrCodes] = useState(() =>
    refNo === undefined ? [] : [{ qrCode: refNo, qrlabel: t('booking.receipt_booking_code') }],
  );
  const startNewBooking = () =>
    navigation.dispatch(
      CommonActions.navigate(BOOKING_STACK_NAV.bookingTab.routeName, undefined, { pop: true }),
    );

  return (
    <CollapsableNavbar
      showInitialAnimation
      headerElm={PageTopNavigation}
      headerHeight={63}
      headerProps={{ label: header, navigation, showBack: false }}
    >
      <View {...automationId(`${name}.View01`)} style={styles.content}>
        {qrCodes.length > 0 && (
          <Marked name="HotelBookingConfirmationView.QRCarousel01">
            <QRCarousel qrCodes={qrCodes} />
          </Marked>
        )}
        <Text {...automationId(`${name}.Text01`)} role="heading" style={styles.title}>
          {title}
        </Text>
        {texts.map((text, index) => (
          <Text key={text} {...automationId(`${name}.Text0${index + 2}`)} style={styles.text}>
            {text}
          </Text>
        ))}
        <Image
          {...automationId('HotelBookingConfirmationView.Image01')}
          source={Images.myTipGrey}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={styles.buttons}>
          <ActionButton
            automationID="_gotomytrips"
            buttonText={t('go_to_mytrips')}
            primary
            medium
            onPress={() => navigation.dispatch(tripList)}
            buttonStyle={styles.button}
            buttonTextStyle={styles.buttonText}
          />
          <ActionButton
            buttonText={t('newbooking_button_text')}
            secondary
            medium
            onPress={startNewBooking}
            buttonStyle={styles.button}
            buttonTextStyle={styles.buttonText}
          />
        </View>
      </View>
    </CollapsableNavbar>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: spacing.double, padding: spacing.wide },
    title: { ...fontBook.h2Grey, textAlign: 'center' },
    text: { ...fontBook.bodyNewRegularGrey, textAlign: 'center' },
    picture: { width: 56, height: 51, marginVertical: spacing.single },
    buttons: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
    button: { width: 133 },
    buttonText: { fontSize: 14 },
  });
