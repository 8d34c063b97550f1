/*
 * Answers what is asked between picking a hotel and filling the cart: room types, the plans of a
 * room, a price calendar and the nightly prices of a stay. The handlers look up plans or rooms,
 * price them where needed in the requested pay mode and turn the result into engine rows.
 * getPriceDetail also registers a rate for each night and plan through rateFor; the ids it sends
 * out are the ones that the cart procedures later expect back, one per night.
 */
import { type Answer, type Call, ok, refuse } from '../../adapter';
import { amountText, currencyOf, IN_POINTS, payModeOf } from '../currencies';
import { addDays, type Day, dateTime, nightsOf, readDay } from '../days';
import { rateFor } from '../rates';
import { unknownProduct } from '../refusals';
import { bareRows, engineRow, wordsFor } from '../wire';
import { hotels } from './hotels';
import { findPlans, type RatePlan, ratePlans } from './ratePlans';
import { bookablePrice, freeRooms, NOT_BOOKABLE, nightPrice, priceBefore } from './roomRates';
import { readStay } from './stayRequest';

/**
 * Longer ranges are cut at the end without a refusal. The four placeholders come on top, so a
 * calendar has at most 104 rows.
 */
const LONGEST_RANGE = 100;

/** The engine fills a calendar up: with days of other months, one that no month has, and one without a date. */
function placeholders({ ppid, room }: RatePlan, first: Day, last: Day, words: ReturnType<typeof wordsFor>) {
  const texts = { PPID: ppid, PPRDID: ppid, ppdProductID: room.id, RoomTypeCode: room.code };
  const placeholder = (dates: object) =>
    engineRow({
      IsDummy: true,
      prhmRate1: NOT_BOOKABLE,
      ...texts,
      hrcRoomType: words(room.name),
      pprdRateCode: '',
      ...dates,
    });
  // For a range from 1 to 31 March these are 1 April, the last day of February and 31 June. The
  // last one is put together as text because addDays yields real days only, and dateTime passes it
  // on without parsing it.
  const days = [addDays(last, 1), addDays(first, -1), `${first.slice(0, 4)}-06-31`];
  return [...days.map((day) => placeholder({ dtStayDate: dateTime(day) })), placeholder({})];
}

/** The price of each day of a range, in the currency that the request names. */
export function getRateCalendar({ params }: Call): Answer {
  const plans = findPlans(params.ppid);
  // The room's product id picks among the plans found for the ppid; without a match the first one
  // serves. With no plans at all, `plan` is undefined and the next check refuses.
  const plan = plans.find(({ room }) => room.id === params.roomproductid) ?? plans[0];
  const [first, last] = [readDay(params.checkindate), readDay(params.checkoutdate)];
  if (!plan || !first || !last) return unknownProduct();
  const words = wordsFor(params);
  const mode = payModeOf(params);
  const { room } = plan;
  // nightsOf leaves out its end, so one day is added to keep the last day in: 1 to 31 March gives
  // 31 rows.
  const rows = nightsOf(first, addDays(last, 1))
    .slice(0, LONGEST_RANGE)
    .map((day) => {
      const price = bookablePrice(plan, day, mode);
      // NOT_BOOKABLE goes out as it is. Through amountText it would be treated as a cash amount,
      // divided by the currency's rate and given decimals.
      return engineRow({
        dtStayDate: dateTime(day),
        prhmRate1: price === NOT_BOOKABLE ? price : amountText(price, mode, currencyOf(params)),
        PPID: plan.ppid,
        PPRDID: plan.ppid,
        ppdProductID: room.id,
        RoomTypeCode: room.code,
        hrcRoomType: words(room.name),
        hrcRoomCode: room.code,
        pplDisplayDesc: words(plan.name),
        pprdRateCode: `${room.code}${plan.id.slice(-2)}`,
        CanSelectDate: Boolean(plan.ticket),
      });
    });
  return ok([...placeholders(plan, first, last, words), ...rows]);
}

/**
 * Lists the room types whether or not a room is free. isMYOB is added outside engineRow, as 0 or
 * 1.
 */
export function getRoomTypes({ params }: Call): Answer {
  const hotel = hotels.find(({ id }) => id === params.hotelID);
  if (!hotel) return unknownProduct();
  const words = wordsFor(params);
  return ok(
    hotel.rooms.map((room) => ({
      ...engineRow({ hrclDisplayDesc: words(room.name), hrcProductID: room.id }),
      isMYOB: Number(room.isMyob),
    })),
  );
}

/** The rate plans of a room type that can be paid the way the member pays. */
export function getPackages({ params }: Call): Answer {
  const words = wordsFor(params);
  // Plans of a promotion are left out, as getPromotion finds those by their code. Cash-only plans
  // drop out just for points; a request without a payMode keeps them.
  const plans = ratePlans.filter(
    (plan) =>
      plan.room.id === params.productID &&
      !plan.promotion &&
      !(plan.isCashOnly && params.payMode === IN_POINTS),
  );
  if (plans.length === 0) return refuse('No package is offered for this room.', '此客房暂无配套。');
  const rows = plans.map((plan) =>
    engineRow({ pplDisplayDesc: words(plan.name), PPID: plan.ppid, CanSelectDate: Boolean(plan.ticket) }),
  );
  return ok(bareRows(rows));
}

const PACKAGE = 7;
const ROOM = 1;

/** The nights of a stay with the ids of their rates; no night of a room that isn't free for all of them. */
export function getPriceDetail({ params }: Call): Answer {
  const stay = readStay(params);
  // A stay that can't be read brings a successful but empty answer here, where the hotel search
  // refuses it.
  if (!stay) return ok('');
  const mode = payModeOf(params);
  const currency = currencyOf(params);
  // One night without a price or a free room removes the plan from all nights, so the remaining
  // plans have a rate for the complete stay. This asks for a single room; addPackage checks the
  // requested number again.
  const isFree = (plan: RatePlan) =>
    stay.nights.every((day) => nightPrice(plan, day, mode) !== undefined && freeRooms(plan.room, day) > 0);
  const plans = findPlans(params.ppid).filter(isFree);
  // Rows are grouped by night: two nights and three plans give six rows, the first night's three
  // in front.
  const rows = stay.nights.flatMap((day) =>
    plans.map((plan) => {
      const { hotel, room, ticket, discount } = plan;
      // isFree has already dropped plans with an unpriced night, so the 0 merely satisfies the
      // type.
      const amount = nightPrice(plan, day, mode) ?? 0;
      // The rate is registered with the unconverted amount, whatever currency the row shows. A
      // night of 420 MYR reads 100.00 in USD at a rate of 4.2, but its rate keeps 420, and that
      // becomes the price of the cart item.
      return engineRow({
        dtStayDate: dateTime(day),
        // A type of room that stands alone goes without its code.
        RoomTypeCode: plans.length > 1 ? room.code : '',
        prhmRate1: amountText(amount, mode, currency),
        SellingPrice: amountText(priceBefore(amount, discount), mode, currency),
        HID: hotel.id,
        PPID: plan.ppid,
        PPRDID: plan.ppid,
        PID: room.id.slice(2),
        DSID: 0,
        ppdProductID: room.id,
        RainmakerRateID: rateFor({ planId: plan.id, day, mode, amount }).id,
        CustSegment: 0,
        ADTValue: 0,
        prhmTierSeq: 1,
        pType: ticket ? PACKAGE : ROOM,
        Paymode1: mode,
        DCTPID: 0,
        DPCID: 0,
        hasTrans: false,
        pMaxNight: 7,
        pMinNight: 1,
        prhmDCID1: currency.id,
        prhmPMID1: mode,
      });
    }),
  );
  return ok(bareRows(rows));
}
