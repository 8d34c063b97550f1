/*
 * Opens the booking page for a suggestion pressed in the cart. Each kind of row has an opener that
 * asks the engine for dates or rooms, throws if the answer is unusable, and navigates only if the
 * user still waits for it. The hook runs the opener, keeps the loading flag and turns whatever was
 * thrown into a message. A refusal is thrown as the engine's own answer and unusable data as an
 * `Error`, a difference that the message's header relies on.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AddOnFamily } from '../../../api/bookingEngine/cart';
import { readText } from '../../../api/bookingEngine/records';
import { GET_SHOWDATE, GetTPDateForSID } from '../../../api/bookingEngine/schedules';
import { GET_SHOWRATE } from '../../../api/bookingEngine/ticketRates';
import { findRooms } from '../../../booking/findRooms';
import { stepAfterShow } from '../../../booking/ticketSteps';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import type { TextKey } from '../../../i18n/textKeys';
import { openAnother } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { engineMember, memberCurrency, ticketCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import { addDays, formatEngineDay, readEngineDate } from '../../../utils/dates/bookingDates';
import {
  type AddOnItem,
  getShowDates,
  getTPDates,
  type HotelAddOn,
  type TicketAddOn,
} from '../../../utils/engine/engineRows';
import { isTrue } from '../../../utils/isTrue';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { familyOf, type Group } from '../cartTotals';

/**
 * Stops the opening if the date can not be read, so no room search goes out without a day. The
 * time is cut off: 2027-01-06T15:00 becomes the start of 6 January.
 */
const dayOf = (text: string | undefined) => {
  const date = readEngineDate(text);
  if (!date) throw new Error('The booking engine sent no date.');
  return date.startOf('day');
};

/** Opens the screen on which a suggestion is booked; the cart stays beneath it. */
type Opener = (isWanted: () => boolean) => Promise<void>;

/**
 * The family that suggestions are asked for: that of the group added last, where cable-car tickets are a family
 * of their own.
 */
export function addOnFamilyOf(groups: readonly Group[], isTransportProduct = false): AddOnFamily {
  // Needs at least one group, since `reduce` without a start value throws on an empty list.
  const group = groups.reduce((last, next) => (next['a:OTCSMID'] > last['a:OTCSMID'] ? next : last));
  const family = familyOf(group) as AddOnFamily;
  // Looks at the first detail only, in any letter case, and only within `TP`: a product type of
  // `Gondola Adult` gives `TR`.
  const isGondola = family === 'TP' && /gondola/i.test(group.details[0]['a:ProductType']);
  return isTransportProduct || isGondola ? 'TR' : family;
}

/**
 * Asks for the show's days, then lets `stepAfterShow` choose the page and its parameters. Rates
 * are asked for through the callback, so this opener decides how they are requested and what
 * counts as a refusal.
 */
const getShowDate =
  (item: TicketAddOn): Opener =>
  async (isWanted) => {
    // One snapshot serves both requests, so member and currency belong together even if the store
    // changes during the wait.
    const state = store.getState();
    const member = engineMember(state);
    const sid = item['b:SID'];
    const answer = await GET_SHOWDATE({ ...member, sid });
    if (!isTrue(answer.success)) throw answer;
    const days = getShowDates(answer);
    const show = {
      productId: readText(answer.result?.[0], 'a:PID'),
      header: item['b:slDisplayDesc'],
      location: readText(answer.result?.[0], 'a:svlDisplayDesc'),
      startDate: formatEngineDay(item['b:checkIn']),
      suggestedDay: item['b:checkIn'],
      sid,
    };
    const { route, params } = await stepAfterShow(show, days, async (request) => {
      // `dpmid` stands last so that it wins over a field of the same name in the spread objects.
      const rates = await GET_SHOWRATE({ ...member, ...request, dpmid: ticketCurrency(state).dpmid });
      if (!isTrue(rates.success)) throw rates;
      return rates.result ?? [];
    });
    // Checked after the last wait, because the user may have pressed another card or left the page
    // meanwhile.
    if (isWanted()) openAnother(route, params);
  };

/** The cable car's name; its tickets have screens of their own. */
const CABLE_CAR = 'Vantrel';

/**
 * Asks for the ticket's dates and opens the date page with them. The first row supplies the
 * product's id and texts, so an answer without rows is treated as a failure, just like one without
 * dates.
 */
const getTPDate =
  (item: TicketAddOn): Opener =>
  async (isWanted) => {
    const [sid, header] = [item['b:SID'], item['b:slDisplayDesc']];
    const answer = await GetTPDateForSID({ ...engineMember(store.getState()), sid });
    if (!isTrue(answer.success)) throw answer;
    const tpDate = getTPDates(answer);
    const firstRow = answer.result?.[0];
    if (!firstRow || tpDate.length === 0) throw new Error('The booking engine sent no dates.');
    if (!isWanted()) return;
    // The route hangs on the display name alone: a header that contains `CABLE_CAR`, in exactly
    // that spelling, goes to the transport page.
    const route = header.includes(CABLE_CAR)
      ? BOOKING_STACK_NAV.transportDateTab
      : BOOKING_STACK_NAV.themeparkDateTab;
    openAnother(route, {
      productId: readText(firstRow, 'a:PID'),
      header,
      sid,
      startdate: item['b:checkIn'],
      ticketDescription: readText(firstRow, 'a:plDisplayDesc'),
      ticketTime: readText(firstRow, 'a:sschDate'),
      isSpecialEvent: false,
      isCombo: false,
      isAddon: true,
      tpDate,
    });
  };

/**
 * Searches the suggested hotel for one room, one guest and one night: a check-in on 6 January
 * gives an end date of 7 January. The same details go to the room list, so the page matches what
 * was searched.
 */
const getRoomListByHid =
  (item: HotelAddOn): Opener =>
  async (isWanted) => {
    const [start, hotelID] = [dayOf(item['b:checkIn']), item.HID ?? ''];
    const roomDetails = { START_DATE: start, END_DATE: addDays(start, 1), roomCount: 1, guestCount: 1 };
    const currency = memberCurrency(store.getState());
    const answer = await findRooms({ ...roomDetails, hotelID, currency });
    if (!isTrue(answer.success)) throw answer;
    if (!isWanted()) return;
    openAnother(BOOKING_STACK_NAV.roomListTab, {
      roomDetails,
      hotelDetails: { hotelName: item.hlDisplayDesc ?? '', hotelID, hotelCode: item.HotelCode },
      roomList: answer.rooms,
    });
  };

/**
 * Whatever is neither a hotel nor a show is handled as a theme-park ticket.
 */
const openerOf = (item: AddOnItem): Opener => {
  if (item.type === 'HO') return getRoomListByHid(item);
  return item.type === 'SH' ? getShowDate(item) : getTPDate(item);
};

/** What stands above the message; a show that is refused is no trouble of booking as such. */
const headerOf = ({ type }: AddOnItem, failure: unknown): TextKey => {
  if (type === 'HO') return 'booking_text';
  if (type === 'TP') return 'theme_parks';
  // A thrown engine answer is not an `Error`, so a refusal gets `shows_text`, while a broken
  // request or unreadable date gets `booking_show`.
  return failure instanceof Error ? 'booking_show' : 'shows_text';
};

export function useAddOns() {
  const { t } = useTranslation();
  const showFailure = useFailureAlert();
  const beginOpening = useLatestOnly();
  const isInFront = useInFront();
  const [isOpening, setIsOpening] = useState(false);

  const openAddOn = async (item: AddOnItem) => {
    const isCurrent = beginOpening();
    // Messages and navigation need both conditions: this is still the latest press, and the cart
    // is still the page in front.
    const isHere = () => isCurrent() && isInFront();
    setIsOpening(true);
    try {
      await openerOf(item)(isHere);
    } catch (failure) {
      if (isHere()) showFailure(failure, { header: t(headerOf(item, failure)) });
    }
    // Asks only whether this press is the latest. An older one must not end the loading of a newer
    // one, but the flag must be cleared even if the user has moved to another page.
    if (isCurrent()) setIsOpening(false);
  };

  return { isOpening, openAddOn };
}
