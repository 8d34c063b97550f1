/*
 * Holds the filter of a hotel's room list, which is the kinds of offer and a price range, and runs
 * the search for it. A successful answer replaces the booking stack with the search page and the
 * filtered list, so the guest goes on from there. Whatever the outcome, it is shown only while the
 * check from beginSearch still holds. The search uses the kinds and prices of the render it was
 * called from.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { GetRoomListByHidWithFilter, SEARCH_BY } from '../../../api/bookingEngine/hotels';
import { readRooms } from '../../../booking/roomInfo';
import { useAnswerInFront } from '../../../booking/useAnswerInFront';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { useClosePage } from '../../../navigation/useClosePage';
import { engineMember, memberCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage, isServerError } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { useRetryLater } from '../../../utils/waiting/useRetryLater';
import type { FilterParams } from '../params';
import { showRooms } from './showRooms';

/**
 * The range a filter starts with; untouched, it goes to the engine as 0 and 5000.
 */
export const PRICE_LIMITS = { lowest: 0, highest: 5000 };

type RoomKind = 'room' | 'packages';

/** No kind at all means both. */
export function getSearchBy(kinds: readonly RoomKind[]) {
  // Both [] and ['room', 'packages'] search for everything; only a single kind narrows the search.
  if (kinds.length !== 1) return SEARCH_BY.everything;
  return kinds[0] === 'room' ? SEARCH_BY.rooms : SEARCH_BY.packages;
}

export function useRoomFilter({ roomDetails, hotelDetails }: FilterParams) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('phone');
  const beginSearch = useLatestOnly();
  const closePage = useClosePage();
  const answerInFront = useAnswerInFront();
  const [kinds, setKinds] = useState<RoomKind[]>(['room', 'packages']);
  const [prices, setPrices] = useState<[number, number]>([PRICE_LIMITS.lowest, PRICE_LIMITS.highest]);
  const [isSearching, setIsSearching] = useState(false);
  const retryLater = useRetryLater();

  // From ['room', 'packages'], toggling 'room' leaves ['packages'], and toggling it again gives
  // ['packages', 'room']. The changed order does no harm, as getSearchBy reads an entry only when
  // it is the sole one.
  const toggleKind = (kind: RoomKind) =>
    setKinds(kinds.includes(kind) ? kinds.filter((other) => other !== kind) : [...kinds, kind]);

  const search = async () => {
    const isWanted = beginSearch();
    setIsSearching(true);
    try {
      // The member and currency are read from the store when the request is built, not when the
      // page was drawn.
      const answer = await answerInFront(() =>
        GetRoomListByHidWithFilter({
          ...engineMember(store.getState()),
          ...memberCurrency(store.getState()),
          checkindate: roomDetails.START_DATE,
          checkoutdate: roomDetails.END_DATE,
          hotelID: hotelDetails.hotelID,
          noofroom: roomDetails.roomCount,
          searchby: getSearchBy(kinds),
          filter_minprice: prices[0],
          filter_maxprice: prices[1],
        }),
      );
      if (!isWanted()) return;
      // Closing this message leaves the filter page too, whereas the message for an error that
      // isn't the server's keeps it open with the choices intact.
      if (!isTrue(answer.success)) return showMessage({ text: getErrorMessage(answer), onClose: closePage });
      const roomList = readRooms(answer);
      // The rooms of a promotion, from which the guest may come, don't tell the hotel's code.
      const hotelCode = hotelDetails.hotelCode || roomList[0]?.hotelCode;
      // An empty list is shown as well. isPromo and currentRoom are left out, so the filtered list
      // no longer counts as a promotion's.
      showRooms({ roomDetails, hotelDetails: { ...hotelDetails, hotelCode }, roomList });
    } catch (error) {
      if (!isWanted()) return;
      if (!isServerError(error)) return showMessage({ text: t('auth.please_try_again') });
      // The retry hangs on the closing of the message and repeats this very search, with the same
      // kinds and prices.
      showMessage({ text: t('connectionLost'), button: t('retry_text'), onClose: retryLater(search) });
    } finally {
      if (isWanted()) setIsSearching(false);
    }
  };

  return { kinds, toggleKind, prices, setPrices, isSearching, search };
}
