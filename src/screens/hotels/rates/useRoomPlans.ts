/*
 * Keeps the room types of a hotel, the plans of the chosen type and the chosen plan, for the
 * pickers of the rate calendar. It starts from the answer that the screen was opened with, so
 * there is something to show at once, then loads the full lists when it mounts. Choosing a type
 * loads its plans and picks the first of them; choosing a plan reports it with its type through
 * showRates, which is where the caller can fetch prices.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { readText } from '../../../api/bookingEngine/records';
import {
  GetAllHotelProductByCardType,
  GetAllPackageByHotelRoom,
  type RateCalendarDayRecord,
} from '../../../api/bookingEngine/roomRates';
import { useAnswerInFront } from '../../../booking/useAnswerInFront';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { engineMember, paymentCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { RateCalendarParams } from '../params';
import { leadNight } from './nightlyRates';

/**
 * The productID is what the plans are asked for by; the name is what tells two types apart in the
 * list.
 */
export type RoomType = { name: string; productID: string; isMYOB: boolean };
export type RoomPlan = { name: string; ppid: string; canSelectDate: boolean };

/** The first row wins: a picker shows names, and two of a kind could not be told apart. */
const withoutTwins = <Row extends { name: string }>(rows: Row[]) =>
  rows.filter((row, index) => rows.findIndex(({ name }) => name === row.name) === index);

/** The calendar opens with the rates of the first room. */
function firstType({ calendarJSON, roomList }: RateCalendarParams): RoomType {
  // Uses the night that has a rate code if there is one, else the first, so that the name and the
  // product come from the same row.
  const night = leadNight(calendarJSON.result);
  return {
    name: readText(night, 'a:hrcRoomType'),
    productID: readText(night, 'a:ppdProductID'),
    isMYOB: roomList[0]?.isMYOB ?? false,
  };
}

/**
 * Takes a calendar night as well as a package row, as both carry these fields. A missing row gives
 * a plan whose date can't be selected.
 */
const toPlan = (
  row: Pick<RateCalendarDayRecord, 'a:pplDisplayDesc' | 'a:PPID' | 'a:CanSelectDate'> | undefined,
): RoomPlan => ({
  name: readText(row, 'a:pplDisplayDesc'),
  ppid: readText(row, 'a:PPID'),
  canSelectDate: isTrue(row?.['a:CanSelectDate']),
});

async function loadTypes(hotelID: string, first: RoomType) {
  const answer = await GetAllHotelProductByCardType({ ...engineMember(store.getState()), hotelID });
  const types = (answer.result ?? []).map((row) => ({
    name: readText(row, 'a:hrclDisplayDesc'),
    productID: readText(row, 'a:hrcProductID'),
    isMYOB: isTrue(row.isMYOB),
  }));
  // The shown type goes in front so that it wins over its twin from the engine: with Deluxe shown,
  // an answer of Deluxe and Suite leaves the shown Deluxe, then Suite. An answer without rows
  // leaves the shown type alone.
  return withoutTwins([first, ...types]);
}

/** A refusal means that the room type has no plan. */
async function loadPlans(hotelID: string, { productID }: RoomType) {
  // Read once, so that the member and the pay mode come from the same state.
  const state = store.getState();
  const answer = await GetAllPackageByHotelRoom({
    ...engineMember(state),
    hotelID,
    productID,
    payMode: paymentCurrency(state).dpmid === '2' ? '2' : '1',
  });
  return isTrue(answer.success) ? withoutTwins((answer.result ?? []).map(toPlan)) : [];
}

/** The room types of a hotel, and the rate plans of the one that is chosen. */
export function useRoomPlans(
  params: RateCalendarParams,
  showRates: (type: RoomType, plan: RoomPlan) => void,
) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const beginLoad = useLatestOnly();
  const answerInFront = useAnswerInFront();
  const { hotelID } = params.hotelDetails;
  const [types, setTypes] = useState(() => [firstType(params)]);
  const [type, setType] = useState(types[0]);
  // One plan, made from the same lead night as the first type, so the two match before anything is
  // loaded.
  const [plans, setPlans] = useState(() => [toPlan(leadNight(params.calendarJSON.result))]);
  const [plan, setPlan] = useState<RoomPlan | undefined>(plans[0]);
  const [isLoading, setIsLoading] = useState(false);

  // The default type is that of the current drawing. Right after setType it is still the old one,
  // which is why chooseType passes the chosen type itself.
  const choosePlan = (chosen: RoomPlan, ofType = type) => {
    setPlan(chosen);
    showRates(ofType, chosen);
  };

  /** What is shown changes only once the plans are there: a type never stands beside another's plans. */
  const chooseType = async (chosen: RoomType, shouldLoadTypes = false) => {
    const isWanted = beginLoad();
    setIsLoading(true);
    try {
      // The two requests run one after the other. If either throws, nothing below is set, and the
      // earlier type, plans and plan stay together. The types are fetched only on opening; later
      // choices keep the list.
      const { found, offered } = await answerInFront(async () => ({
        found: shouldLoadTypes ? await loadTypes(hotelID, chosen) : types,
        offered: await loadPlans(hotelID, chosen),
      }));
      if (!isWanted()) return;
      setTypes(found);
      setType(chosen);
      setPlans(offered);
      // The first plan is chosen without a press, so its rates are shown at once. Without plans
      // the old one is cleared and showRates isn't called.
      if (offered[0]) choosePlan(offered[0], chosen);
      else setPlan(undefined);
    } catch {
      if (isWanted()) showMessage({ text: t('auth.please_try_again') });
    } finally {
      if (isWanted()) setIsLoading(false);
    }
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    // Chooses the type that is already shown, to load its plans and the list of types. Running it
    // again on each change of type would repeat the requests.
    chooseType(type, true);
  }, []);

  return { types, type, plans, plan, isLoading, chooseType, choosePlan };
}
