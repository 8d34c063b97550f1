/*
 * Finds hotels, rooms and promotions for the stay that readStay takes from a request. Amounts stay
 * in MYR or points while the lowest is sought and become text in the requested currency at the
 * end, with NOT_BOOKABLE passed along as a marker. getRoomList and getPromotion share roomRow but
 * draw on separate plans: the former on those without a promotion, the latter on those of the
 * given code. The failures set is the state kept between requests, until resetHotelSearch clears
 * it.
 */
import { PROMO_DETAILS } from '../../../src/mocks/hotelSamples';
import { type Answer, type Call, ok, type Params, refuse } from '../../adapter';
import type { Member } from '../../members/members';
import { amountText, CASH, currencyOf, IN_POINTS, type PayMode, toMoney } from '../currencies';
import type { Day } from '../days';
import { invalidStay, unknownProduct } from '../refusals';
import { bareRows, engineRow, readText, wordsFor } from '../wire';
import { type Hotel, hotels } from './hotels';
import { type RatePlan, ratePlans, refusedPromotions } from './ratePlans';
import { lowestPrice, NOT_BOOKABLE, priceBefore } from './roomRates';
import { readStay } from './stayRequest';

type Stay = { nights: Day[]; rooms: number };

/**
 * The marker skips amountText, which would convert it like a price.
 */
const priceText = (amount: number, mode: PayMode, params: Params) =>
  amount === NOT_BOOKABLE ? String(NOT_BOOKABLE) : amountText(amount, mode, currencyOf(params));

/**
 * Filtered once, when the module loads; plans added to ratePlans later would not show up here.
 */
const openPlans = ratePlans.filter((plan) => !plan.promotion);
/**
 * Hotels are compared by identity, so a plan must refer to the very object in `hotels`. A copy
 * would match nothing.
 */
const plansOf = (hotel: Hotel) => openPlans.filter((plan) => plan.hotel === hotel);

/** The lowest price of a hotel; free nights are an extra and don't count. */
function lowestOf(hotel: Hotel, { nights, rooms }: Stay, mode: PayMode) {
  const prices = plansOf(hotel).map((plan) => lowestPrice(plan, nights, mode, rooms));
  const paid = prices.filter((price) => price > 0);
  // Math.min of an empty list is Infinity, hence the separate answer when no plan has a price
  // above zero.
  return paid.length > 0 ? Math.min(...paid) : NOT_BOOKABLE;
}

/** The hotels with a free room for the stay. */
export function getValidHotelList({ params }: Call): Answer {
  const stay = readStay(params);
  if (!stay) return invalidStay();
  const words = wordsFor(params);
  const rows = hotels.flatMap((hotel) => {
    const cash = lowestOf(hotel, stay, CASH);
    // The cash price decides: a hotel without one is left out even if points could pay for it.
    // Past this line the hotel has at least one open plan, which `[0]` below relies on.
    if (cash === NOT_BOOKABLE) return [];
    const cashText = priceText(cash, CASH, params);
    return [
      engineRow({
        HotelID: hotel.id,
        HotelCode: hotel.code,
        HotelName: words(hotel.name),
        HotelImage: hotel.picture,
        PPID: plansOf(hotel)[0].ppid,
        HotelMinRate: cashText,
        HotelMinCashRate: cashText,
        HotelMinVPRate: priceText(lowestOf(hotel, stay, IN_POINTS), IN_POINTS, params),
      }),
    ];
  });
  if (rows.length > 0) return ok(rows);
  return refuse(
    'Sorry, all hotels are full for these dates. Please choose other dates.',
    '抱歉，所选日期所有酒店均已满房，请选择其他日期。',
  );
}

/** Promotion results have the members of the room under "b:" and nothing else. */
function roomRow(plan: RatePlan, { nights, rooms }: Stay, params: Params, prefix: 'a:' | 'b:' = 'a:') {
  const words = wordsFor(params);
  const { hotel, room, discount = 0 } = plan;
  const cash = lowestPrice(plan, nights, CASH, rooms);
  const points = lowestPrice(plan, nights, IN_POINTS, rooms);
  const isOwnResult = prefix === 'a:';
  // Room pictures rotate by the room's place in its hotel: with two pictures, the third room
  // (index 2) shows the first one again. indexOf needs the hotel's own room object, as a copy
  // would give -1 and no picture.
  return {
    ...engineRow(
      {
        HotelID: hotel.id,
        ID: room.id.slice(2),
        PID: room.id.slice(2),
        PPID: plan.ppid,
        PPRDID: plan.ppid,
        PPrdRateCode: `${room.code}${plan.id.slice(-2)}`,
        RoomProductID: room.id,
        RoomTypeCode: room.code,
        RoomName: words(room.name),
        RoomImage: hotel.roomPictures[hotel.rooms.indexOf(room) % hotel.roomPictures.length],
        RoomRateEntitlement: words(plan.includes),
        // The engine knows the lowest price of some packages in points alone.
        ...(plan.ticket !== 'combined' && {
          RoomMinCashRate: priceText(cash, CASH, params),
          RoomMaxCashRate: priceText(priceBefore(cash, discount), CASH, params),
        }),
        RoomMinVPRate: priceText(points, IN_POINTS, params),
        RoomMaxVPRate: priceText(priceBefore(points, discount), IN_POINTS, params),
        RoomDiscount: discount,
        RoomDetailroomCategory: words(room.category),
        RoomAmentities: words(room.amenities),
        ...(isOwnResult && {
          HotelCode: hotel.code,
          CanSelectDate: Boolean(plan.ticket),
          package: Boolean(plan.ticket),
        }),
      },
      prefix,
    ),
    isMYOB: Number(room.isMyob),
  };
}

const ROOMS_ONLY = '3';
const PACKAGES_ONLY = '9';

/**
 * "3" keeps plans without a ticket and "9" those with one; another value, or none, keeps both.
 */
const isOfKind = ({ ticket }: RatePlan, kind: string | undefined) =>
  kind === ROOMS_ONLY ? !ticket : kind !== PACKAGES_ONLY || Boolean(ticket);

/**
 * The bounds are compared in the request's currency: 420 MYR counts as 100 in USD at a rate of
 * 4.2, so a highest price of 100 still lets it through. Both bounds are inclusive, and an empty
 * one is open. Without bounds everything passes, NOT_BOOKABLE too.
 */
function priceTest(params: Params) {
  const [lowest, highest] = [params.filter_minprice, params.filter_maxprice].map(readText);
  if (!lowest && !highest) return () => true;
  return (price: number) => {
    const amount = price === NOT_BOOKABLE ? price : toMoney(price, currencyOf(params));
    return amount >= Number(lowest || 0) && amount <= Number(highest || Number.POSITIVE_INFINITY);
  };
}

/** Hotels that have failed, for each member. */
const failures = new Set<string>();
export const resetHotelSearch = () => failures.clear();

function failFirst(hotel: Hotel, member: Member | undefined) {
  // Requests without a member share one key per hotel, so they use up a single failure between
  // them.
  const request = `${hotel.id} ${member?.oneId}`;
  if (!hotel.failsFirst || failures.has(request)) return;
  // Has to come before the throw, or the hotel would fail on every request.
  failures.add(request);
  throw new Error(`The first request for the rooms of ${hotel.name.en} fails, to try that out`);
}

export function getRoomList({ params, member }: Call): Answer {
  const stay = readStay(params);
  const hotel = hotels.find(({ id }) => id === params.hotelID);
  if (!stay) return invalidStay();
  if (!hotel) return unknownProduct();
  // Comes after the checks, so a request that is refused anyway doesn't use up the failure.
  failFirst(hotel, member);

  const ratePlanId = readText(params.ppid);
  const isInRange = priceTest(params);
  // The price test looks at the cash price, even when the member pays in points. With no price
  // bounds, rooms that can't be booked stay in the list and carry the marker as their price.
  const plans = plansOf(hotel).filter(
    (plan) =>
      (!ratePlanId || plan.ppid === ratePlanId) &&
      isOfKind(plan, params.searchby) &&
      isInRange(lowestPrice(plan, stay.nights, CASH, stay.rooms)),
  );
  return ok(bareRows(plans.map((plan) => roomRow(plan, stay, params))));
}

/** Brings a voucher and no room. */
const VOUCHER_CODE = 'SAMPLE42';

export function getPromotion({ params }: Call): Answer {
  const stay = readStay(params);
  if (!stay) return invalidStay();
  // Refused codes are answered first, so a code listed there never reaches the voucher or the
  // plans.
  const refusal = refusedPromotions.get(params.code);
  if (refusal) return refuse(refusal.en, refusal.zh);
  if (params.code === VOUCHER_CODE) return ok(PROMO_DETAILS.result);
  // The first half of the test matters when the request has no code: undefined would otherwise
  // equal the missing promotion of ordinary plans and bring them all up.
  const plans = ratePlans.filter(({ promotion }) => promotion && promotion === params.code);
  if (plans.length === 0) return refuse('Invalid promo code.', '优惠码无效。');
  return ok(bareRows(plans.map((plan) => roomRow(plan, stay, params, 'b:'))));
}
