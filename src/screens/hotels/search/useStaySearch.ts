/*
 * Holds the chosen stay and promotion code and finds what is free for them. A session with the
 * engine is requested on mount and awaited again in each search. Depending on the input, a search
 * goes to the promotion, to one hotel's rooms or to the list of hotels, and gets back a function
 * that shows the outcome. That function runs last, after the check that the search is still wanted
 * and the end of loading.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { defaultStay, type Stay } from '../../../booking/stay';
import { useAnswerInFront } from '../../../booking/useAnswerInFront';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { showBookingSystemBusyErrorScreen } from '../../../services/bookingPrompts';
import { ensureEngineSession } from '../../../services/engine/engineSession';
import { store } from '../../../store/store';
import { useResortToday } from '../../../utils/dates/resortDay';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { BookingCalendarParams } from '../params';
import { searchHotels, searchPromotion, searchRooms } from './staySearches';

/** The chosen stay and promotion code, and the search for what is free. */
export function useStaySearch(params: BookingCalendarParams = {}) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const beginSearch = useLatestOnly();
  const answerInFront = useAnswerInFront();
  // The parameters count only on the first render, so new ones take effect only if the caller
  // mounts this afresh.
  const [stay, setStay] = useState<Stay>(() => params.stay ?? defaultStay(params.availableDates));
  const today = useResortToday();
  // The chosen night has passed while the page was open.
  if (stay.start.isBefore(today, 'day')) setStay(defaultStay(params.availableDates, today));
  const [promoCode, setPromoCode] = useState(params.promoCode ?? '');
  const [isSearching, setIsSearching] = useState(false);

  // The session is opened early, so that a search needn't wait for it.
  const beginOpening = useLatestOnly();
  // The busy screen needs all three: no session, a page that still wants it, and ocuidFailed in
  // the store. Other failures stay silent until a search is made.
  useEffect(() => {
    const isOpen = beginOpening();
    answerInFront(() => ensureEngineSession(store.dispatch)).then((hasSession) => {
      if (!hasSession && isOpen() && store.getState().home.ocuidFailed) showBookingSystemBusyErrorScreen();
    });
  }, [beginOpening, answerInFront]);

  const tell = (text: string) => showMessage({ text });

  const search = async () => {
    const { start, end } = stay;
    // Stops a second press during a search, and a submit from the keyboard while the departure is
    // missing.
    if (!end || isSearching) return;
    const roomDetails = { START_DATE: start, END_DATE: end, roomCount: 1, guestCount: 1 };
    // ' abc ' is sent as 'ABC', and a code of blanks alone becomes '', which leads to the ordinary
    // search.
    const code = promoCode.trim().toUpperCase();
    const isWanted = beginSearch();
    setIsSearching(true);
    let showOutcome: () => void;
    try {
      // The early opening may still be under way or have failed by now, so the search can't rely
      // on it.
      const hasSession = await ensureEngineSession(store.dispatch);
      showOutcome = await answerInFront(async () => {
        if (!hasSession) return showBookingSystemBusyErrorScreen;
        if (code) return searchPromotion(roomDetails, code, tell);
        return params.skipHotelList
          ? searchRooms(roomDetails, params, tell)
          : searchHotels(roomDetails, tell);
      });
    } catch {
      // With a code, any error thrown on the way is told as an invalid code, even a failed
      // connection.
      showOutcome = () => tell(t(code ? 'auth.invalid_promocode' : 'auth.went_wrong'));
    }
    if (!isWanted()) return;
    // Loading ends first, so that the message or the next page doesn't appear under the loader.
    setIsSearching(false);
    showOutcome();
  };

  return { today, stay, setStay, promoCode, setPromoCode, isSearching, search };
}
