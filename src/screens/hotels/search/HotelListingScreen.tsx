/*
 * Shows the hotels that a search for a stay has found, each as a card that leads to its rooms. The
 * list, the stay and the currency of the prices come in with the route's parameters, so nothing is
 * fetched to draw the page. A press on a card hands the hotel's row to openHotel, which fetches
 * the rooms and covers the page with the loader meanwhile.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BookingPage } from '../../../booking/BookingPage';
import { ShowcaseCard } from '../../../components/cards/ShowcaseCard';
import { Divider } from '../../../components/layout/Divider';
import { EmptyNotice } from '../../../components/layout/EmptyNotice';
import { Marked } from '../../../components/layout/Marked';
import { useParams } from '../../../navigation/useParams';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId, componentObjID } from '../../../utils/automationId';
import { formatDateToLongString } from '../../../utils/dates/bookingDates';
import { engineImageUrl } from '../../../utils/engine/engineImage';
import { useOpenHotel } from './useOpenHotel';

/** The hotels with a free room for the stay, in the engine's order. */
export function HotelListingScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // selectedDCCode is the currency at the time of the search. The cards need it because the prices
  // in hotelList don't change when another currency is chosen later.
  const { roomDetails, hotelList, selectedDCCode } = useParams('hotel-list-tab');
  // Read live from the store, unlike the currency, so a change in the way of paying alters the
  // cards at once.
  const isPaymentByVP = useAppSelector(({ home }) => home.isPaymentByVP);
  // The rooms are looked up for the same dates and room count as the list.
  const { isOpening, openHotel } = useOpenHotel(roomDetails);

  // When paying by points, a hotel with a points rate of '-1' gets a cash price of -1 too, even if
  // its cash rate is '180'. With a points rate of '0', or when not paying by points, the '180'
  // stays. The index can serve as key since the cards are neither sorted nor removed here.
  return (
    <BookingPage id="HotelListing" title={t('hotels_text')} isLoading={isOpening} loaderOpacity={0.8}>
      <Text {...automationId('HotelListing.LinkButton01')} style={styles.stay}>
        {formatDateToLongString(roomDetails.START_DATE, roomDetails.END_DATE).trim()}
      </Text>
      <Marked name="HotelListing.Divider01">
        <Divider />
      </Marked>
      <View {...componentObjID(['HotelListing', 'View02'])} style={styles.list}>
        {hotelList.length === 0 && <EmptyNotice />}
        {hotelList.map((hotel, index) => (
          <Marked key={index} name="HotelListing.ShowcaseCard01">
            <ShowcaseCard
              type="HOTELS"
              header={hotel['a:HotelName']}
              image={engineImageUrl(hotel['a:HotelImage'])}
              priceInCurrency={
                isPaymentByVP && Number(hotel['a:HotelMinVPRate']) < 0 ? -1 : hotel['a:HotelMinCashRate']
              }
              priceInVP={hotel['a:HotelMinVPRate']}
              overrideDCCode={selectedDCCode}
              item={hotel}
              onCardPress={openHotel}
            />
          </Marked>
        ))}
      </View>
    </BookingPage>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    stay: { ...fonts.mediumBoldPrimary, paddingHorizontal: spacing.wide, paddingVertical: spacing.double },
    list: { flexGrow: 1, gap: spacing.wide, padding: spacing.wide },
  });
