/*
 * Lists the booked rooms of a hotel group with their days and nights, and closes with a subtotal
 * whose icon opens the prices by night. One set of price fields feeds both the card and the screen
 * it navigates to, and the room names are put together only when that screen is opened.
 */
import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { getNoOfNights } from '../../../utils/dates/bookingDates';
import { toAmountText } from '../../../utils/money/amounts';
import type { PriceSubtotalParams } from '../params';
import { CartCard, type RemoveCard, subTotalRow } from './CartCard';
import { SummaryCardItems } from './SummaryCardItems';

/** Days as "DD MMM YYYY". */
type BookedRoom = { roomName: string; checkIn: string; checkOut: string };

/**
 * `roomName` is left out because it is derived from `rooms`.
 */
interface HotelSummaryCardProps extends Omit<PriceSubtotalParams, 'roomName'> {
  /** Several kinds of room, and even stays months apart, may have been added at once. */
  rooms: BookedRoom[];
  cardId: string;
  otcsmid: string;
  ispackage?: boolean | string;
  showCloseIcon?: boolean;
  closeCard?: RemoveCard;
  navigation: { navigate: (route: string, params: PriceSubtotalParams) => void };
}

/**
 * Day.js reads text by a pattern only once its customParseFormat plugin is extended, so that must
 * have happened before a card renders.
 */
const readDay = (text: string) => dayjs(text, 'DD MMM YYYY').toDate();

/** Rooms in the cart. */
export function HotelSummaryCard({
  rooms,
  cardId,
  otcsmid,
  ispackage = false,
  showCloseIcon = false,
  closeCard = () => {},
  navigation,
  ...price
}: HotelSummaryCardProps) {
  const { t } = useTranslation();
  const { title, daysValue, subTotal, currency } = price;
  // The set drops repeated names and keeps the order of first appearance: Suite, Suite, Standard
  // Room gives "Suite, Standard Room". `subTotal` goes along as it was received, not as the
  // rounded text shown on the card.
  const openPrices = () =>
    navigation.navigate(BOOKING_STACK_NAV.priceSubtotalTab.routeName, {
      title,
      roomName: [...new Set(rooms.map(({ roomName }) => roomName))].join(', '),
      daysValue,
      subTotal,
      currency,
    });

  // Nights are counted for each room, since the stays may differ: 31 Dec 2025 to 02 Jan 2026
  // counts 2. The remove call names the family 'HO' itself, so the caller's callback needs no
  // knowledge of the card.
  return (
    <CartCard
      name="HotelSummaryCard"
      title={title}
      onRemove={showCloseIcon ? () => closeCard(otcsmid, cardId, 'HO', ispackage) : undefined}
    >
      {rooms.map(({ roomName, checkIn, checkOut }, index) => (
        <View key={index}>
          <SummaryCardItems fieldName={t('room_text')} fieldValue={roomName} numberOfLines={2} />
          <SummaryCardItems fieldName={t('room_checkin_text')} fieldValue={checkIn} />
          <SummaryCardItems fieldName={t('room_checkout_text')} fieldValue={checkOut} />
          <SummaryCardItems
            fieldName={t('no_of_nights_text')}
            fieldValue={getNoOfNights(readDay(checkIn), readDay(checkOut))}
          />
        </View>
      ))}
      <SummaryCardItems
        fieldName={t('sub_total_text')}
        fieldValue={toAmountText(subTotal)}
        fieldValueSuffix={currency}
        type="hotel"
        subTotalAction={openPrices}
        style={subTotalRow}
      />
    </CartCard>
  );
}
