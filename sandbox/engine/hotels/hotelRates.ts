import { type Answer, type Call, ok, refuse } from '../../adapter';
import { amountText, currencyOf, IN_POINTS, payModeOf } from '../currencies';
import { addDays, dateTime, nightsOf, readDay } from '../days';
import { rateFor } from '../rates';
import { unknownProduct } from '../refusals';
import { engineRow, wordsFor } from '../wire';
import { hotels } from './hotels';
import { findPlan, ratePlans } from './ratePlans';
import { bookablePrice, freeRooms, NOT_BOOKABLE, nightPrice, priceBefore } from './roomRates';
import { readStay } from './stayRequest';

const LONGEST_RANGE = 100;

/** The price of each day of a range, in the currency that the request names. */
export function getRateCalendar({ params }: Call): Answer {
  const plan = findPlan(params.ppid);
  const [first, last] = [readDay(params.checkindate), readDay(params.checkoutdate)];
  if (!plan || !first || !last) return unknownProduct();
  const words = wordsFor(params);
  const mode = payModeOf(params);
  const { room } = plan;
  const rows = nightsOf(first, addDays(last, 1))
    .slice(0, LONGEST_RANGE)
    .map((day) => {
      const price = bookablePrice(plan, day, mode);
      return engineRow({
        dtStayDate: dateTime(day),
        prhmRate1: price === NOT_BOOKABLE ? price : amountText(price, mode, currencyOf(params)),
        PPID: plan.id,
        PPRDID: plan.id,
        ppdProductID: room.id,
        RoomTypeCode: room.code,
        hrcRoomType: words(room.name),
        hrcRoomCode: room.code,
        pplDisplayDesc: words(plan.name),
        pprdRateCode: `${room.code}${plan.id.slice(-2)}`,
        CanSelectDate: Boolean(plan.ticket),
      });
    });
  return ok(rows);
}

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
  const plans = ratePlans.filter(
    (plan) =>
      plan.room.id === params.productID &&
      !plan.promotion &&
      !(plan.isCashOnly && params.payMode === IN_POINTS),
  );
  if (plans.length === 0) return refuse('No package is offered for this room.', '此客房暂无配套。');
  return ok(
    plans.map((plan) =>
      engineRow({ pplDisplayDesc: words(plan.name), PPID: plan.id, CanSelectDate: Boolean(plan.ticket) }),
    ),
  );
}

const PACKAGE = 7;
const ROOM = 1;

/** The nights of a stay with the ids of their rates; no night when the room isn't free for all of them. */
export function getPriceDetail({ params }: Call): Answer {
  const plan = findPlan(params.ppid);
  const stay = readStay(params);
  if (!plan || !stay) return ok([]);
  const { hotel, room, ticket, discount } = plan;
  const mode = payModeOf(params);
  const currency = currencyOf(params);
  const rows = stay.nights.flatMap((day) => {
    const amount = nightPrice(plan, day, mode);
    if (amount === undefined || freeRooms(room, day) < 1) return [];
    return [
      engineRow({
        dtStayDate: dateTime(day),
        RoomTypeCode: room.code,
        prhmRate1: amountText(amount, mode, currency),
        SellingPrice: amountText(priceBefore(amount, discount), mode, currency),
        HID: hotel.id,
        PPID: plan.id,
        PPRDID: plan.id,
        PID: room.id.slice(2),
        DSID: 0,
        ppdProductID: room.id,
        RainmakerRateID: rateFor({ planId: plan.id, day, mode, amount }).id,
        CustSegment: 0,
        ADTValue: 0,
        prhmTierSeq: 1,
        PaymentCategory: mode,
        PaymentMode: mode,
        rateCategory: 1,
        pType: ticket ? PACKAGE : ROOM,
        Paymode1: mode,
        DCTPID: 0,
        DPCID: 0,
        hBkCutOffTime: '23:59',
        hasTrans: false,
        pMaxNight: 7,
        pMinNight: 1,
        prhmDCID1: currency.id,
        prhmPMID1: mode,
      }),
    ];
  });
  return ok(rows.length === stay.nights.length ? rows : []);
}
