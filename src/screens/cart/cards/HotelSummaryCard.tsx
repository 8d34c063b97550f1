import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { getNoOfNights } from '../../../utils/dates/bookingDates';
import { toAmountText } from '../../../utils/money/amounts';
import type { PriceSubtotalParams } from '../params';
import { CartCard, type RemoveCard, subTotalRow } from './CartCard';
import { SummaryCardItems } from './SummaryCardItems';

interface HotelSummaryCardProps extends PriceSubtotalParams {
  /** Days as "DD MMM YYYY". */
  checkIn: string;
  checkOut: string;
  cardId: string;
  otcsmid: string;
  ispackage?: boolean | string;
  showCloseIcon?: boolean;
  closeCard?: RemoveCard;
  navigation: { navigate: (route: string, params: PriceSubtotalParams) => void };
}

const readDay = (text: string) => dayjs(text, 'DD MMM YYYY').toDate();

/** A room in the cart. */
export function HotelSummaryCard({
  checkIn,
  checkOut,
  cardId,
  otcsmid,
  ispackage = false,
  showCloseIcon = false,
  closeCard = () => {},
  navigation,
  ...price
}: HotelSummaryCardProps) {
  const { t } = useTranslation();
  const { title, roomName, daysValue, subTotal, currency } = price;
  const openPrices = () =>
    navigation.navigate(BOOKING_STACK_NAV.priceSubtotalTab.routeName, {
      title,
      roomName,
      daysValue,
      subTotal,
      currency,
    });

  return (
    <CartCard
      name="HotelSummaryCard"
      title={title}
      onRemove={showCloseIcon ? () => closeCard(otcsmid, cardId, 'HO', ispackage) : undefined}
    >
      <SummaryCardItems fieldName={t('room_text')} fieldValue={roomName} numberOfLines={2} />
      <SummaryCardItems fieldName={t('room_checkin_text')} fieldValue={checkIn} />
      <SummaryCardItems fieldName={t('room_checkout_text')} fieldValue={checkOut} />
      <SummaryCardItems
        fieldName={t('no_of_nights_text')}
        fieldValue={getNoOfNights(readDay(checkIn), readDay(checkOut))}
      />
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
