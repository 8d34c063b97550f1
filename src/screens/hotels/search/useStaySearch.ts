import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  GetPromotionDetailByCode,
  GetRoomListByHid,
  GetValidHotelList,
} from '../../../api/bookingEngine/hotels';
import { readText } from '../../../api/bookingEngine/records';
import { defaultStay, type Stay } from '../../../booking/stay';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { showBookingSystemBusyErrorScreen } from '../../../services/bookingPrompts';
import { engineMember, memberCurrency, paymentCurrency } from '../../../services/engineMember';
import { ensureEngineSession } from '../../../services/engineSession';
import { store } from '../../../store/store';
import { getHotelList } from '../../../utils/engineRows';
import { getErrorMessage } from '../../../utils/errorMessage';
import { isTrue } from '../../../utils/flags';
import { useLatestOnly } from '../../../utils/latestOnly';
import { addZeroToFront } from '../../../utils/numbers';
import { useResortToday } from '../../../utils/resortDay';
import type { BookingCalendarParams, RoomDetails } from '../params';
import { searchAgain, showRooms } from '../rooms/showRooms';
import { inCurrency } from './promotionPrices';

/** The chosen stay and promotion code, and the search for what is free. */
export function useStaySearch(params: BookingCalendarParams = {}) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const beginSearch = useLatestOnly();
  const [stay, setStay] = useState<Stay>(() => params.stay ?? defaultStay(params.availableDates));
  const today = useResortToday();
  // The chosen night has passed while the page was open.
  if (stay.start.isBefore(today, 'day')) setStay(defaultStay(params.availableDates, today));
  const [promoCode, setPromoCode] = useState(params.promoCode ?? '');
  const [isSearching, setIsSearching] = useState(false);

  // The session is opened early, so that a search needn't wait for it.
  const beginOpening = useLatestOnly();
  useEffect(() => {
    const isOpen = beginOpening();
    ensureEngineSession(store.dispatch).then((hasSession) => {
      if (!hasSession && isOpen() && store.getState().home.ocuidFailed) showBookingSystemBusyErrorScreen();
    });
  }, [beginOpening]);

  const searchPromotion = async (roomDetails: RoomDetails, code: string) => {
    const state = store.getState();
    const member = engineMember(state);
    const answer = await GetPromotionDetailByCode({
      ...member,
      ...datesOf(roomDetails),
      memberid: addZeroToFront(member.memberid),
      code,
    });
    if (!isTrue(answer.success)) return () => showMessage({ text: getErrorMessage(answer) });
    const [first] = answer.result ?? [];
    if (!first) return () => showMessage({ text: t('auth.invalid_promocode') });
    const hotel = { hotelName: '', hotelID: readText(first, 'b:HotelID') };
    const rooms = (answer.result ?? []).map((room) => inCurrency(room, state.home.exchangerate));
    return () => showRooms({ roomDetails, hotelDetails: hotel, roomList: rooms, isPromo: true });
  };

  const searchRooms = async (
    roomDetails: RoomDetails,
    { hotelID = '', hotel = '', ppid }: BookingCalendarParams,
  ) => {
    const state = store.getState();
    const answer = await GetRoomListByHid({
      ...engineMember(state),
      ...memberCurrency(state),
      ...datesOf(roomDetails),
      hotelID,
      ppid,
      noofroom: roomDetails.roomCount,
    });
    const [first] = answer.result ?? [];
    if (isTrue(answer.success) && first) {
      const hotelDetails = { hotelName: hotel, hotelID, hotelCode: readText(first, 'a:HotelCode') };
      return () => showRooms({ roomDetails, hotelDetails, roomList: answer.result ?? [] });
    }
    return () => {
      showMessage({ text: isTrue(answer.success) ? t('no_record_found') : getErrorMessage(answer) });
      searchAgain(roomDetails);
    };
  };

  const searchHotels = async (roomDetails: RoomDetails) => {
    const state = store.getState();
    const answer = await GetValidHotelList({
      ...engineMember(state),
      ...paymentCurrency(state),
      ...datesOf(roomDetails),
      noofroom: roomDetails.roomCount,
    });
    if (!isTrue(answer.success)) return () => showMessage({ text: getErrorMessage(answer) });
    const hotelList = getHotelList(answer);
    const selectedDCCode = state.home.dccode;
    return () =>
      addToBookingStack(
        bookingStep(BOOKING_STACK_NAV.hotelListTab, { roomDetails, hotelList, selectedDCCode }),
      );
  };

  const search = async () => {
    const { start, end } = stay;
    if (!end || isSearching) return;
    const roomDetails = { START_DATE: start, END_DATE: end, roomCount: 1, guestCount: 1 };
    const code = promoCode.trim().toUpperCase();
    const isWanted = beginSearch();
    setIsSearching(true);
    let showOutcome: () => void;
    try {
      if (!(await ensureEngineSession(store.dispatch))) showOutcome = showBookingSystemBusyErrorScreen;
      else if (code) showOutcome = await searchPromotion(roomDetails, code);
      else if (params.skipHotelList) showOutcome = await searchRooms(roomDetails, params);
      else showOutcome = await searchHotels(roomDetails);
    } catch {
      showOutcome = () => showMessage({ text: t(code ? 'auth.invalid_promocode' : 'auth.went_wrong') });
    }
    if (!isWanted()) return;
    setIsSearching(false);
    showOutcome();
  };

  return { today, stay, setStay, promoCode, setPromoCode, isSearching, search };
}

const datesOf = ({ START_DATE, END_DATE }: RoomDetails) => ({
  checkindate: START_DATE,
  checkoutdate: END_DATE,
});
