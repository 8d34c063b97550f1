import i18n from '../../i18n/i18n';
import { goTo } from '../../navigation/goTo';
import { HOME_STACK_NAV } from '../../navigation/routes';
import { systemAlert } from '../../platform/systemAlert';
import type { CheckinReservation } from '../../store/checkinRecords';
import { hotelOfStay } from '../../utils/trips/hotelNames';

/** For guests who look at another page: names the hotel, and offers the way to the stay. */
export function tellOfStay({ PropertyCode, hotelName }: CheckinReservation, text: string) {
  systemAlert(hotelOfStay({ PropertyCode, ProductName: hotelName }), text, [
    { text: i18n.t('ok_text') },
    { text: i18n.t('go_to_mytrips'), onPress: () => goTo(HOME_STACK_NAV.myTripsScreen) },
  ]);
}
