/*
 * Answers the app's requests for what is on sale: product cards, shows with their dates, the
 * schedule of a product, and the categories and promotions of the outdoor park. Each handler
 * selects products by list name or id, words them in the language of the request and shapes them
 * into rows. The schedule ids handed out here are built by scheduleId, and findSchedule later
 * recognises them by building them again, so both sides must keep to that function.
 */
import { type Answer, type Call, ok, refuse } from '../../adapter';
import { amountText, currencyOf, IN_POINTS, POINTS, payModeOf } from '../currencies';
import { type Day, dateTime, today } from '../days';
import { unknownProduct } from '../refusals';
import { engineRow, nestedRows, wordsFor } from '../wire';
import type { TicketList, TicketProduct } from './ticketProduct';
import { scheduleId, slotsOf, ticketPrice } from './ticketRates';
import { findProduct, openDays, ticketProducts } from './tickets';

const inList = (list: TicketList) => ticketProducts.filter((product) => product.list === list);

/**
 * The copy follows its original directly and keeps its id, so either card leads to the same
 * product.
 */
const withSecondNames = (products: TicketProduct[]) =>
  products.flatMap((product) =>
    product.alsoNamed ? [product, { ...product, name: product.alsoNamed }] : [product],
  );

/** How a list names the time of something that has none. */
const NO_TIME = '0001-01-01T00:00:00';

/** The lowest price of a product, as its card shows it. */
function priceFrom({ groups }: TicketProduct, params: Call['params']) {
  const mode = payModeOf(params);
  const currency = currencyOf(params);
  // The cheapest group sets the price: 75, 60 and 110 MYR give 60, or 480 in points. A single
  // group with a hidden price blanks the whole card.
  const lowest = Math.min(...groups.map((group) => ticketPrice(group, mode)));
  return {
    prhmRate1: groups.some(({ hidesPrice }) => hidesPrice) ? '' : amountText(lowest, mode, currency),
    DCCode1: mode === IN_POINTS ? POINTS : currency.code,
  };
}

export const getProducts =
  (list: TicketList) =>
  ({ params }: Call): Answer => {
    // Cash-only products drop out when the guest pays with points; if none remain, the answer is a
    // refusal instead of an empty list.
    const products = inList(list).filter(
      ({ isCashOnly }) => !(isCashOnly && payModeOf(params) === IN_POINTS),
    );
    if (products.length === 0)
      return refuse('These tickets can’t be paid with points.', '此类门票不可使用积分支付。');
    const words = wordsFor(params);
    return ok(
      withSecondNames(products).map((product) =>
        engineRow({
          ...priceFrom(product, params),
          tpId: product.id,
          PID: product.id,
          tplDisplayDesc: words(product.name),
          plDisplayDesc: words(product.description),
          tpschTime: product.hasCategories ? dateTime(today(), product.opens) : NO_TIME,
          tpImageURL: product.picture,
          ...(product.hasCategories && { tpType: 'isOTP' }),
        }),
      ),
    );
  };

/** When a show plays, in words. */
function runOf(product: TicketProduct) {
  // Relies on openDays being in order. A day such as 2031-05-09 is shown as 09/05/2031. One open
  // day gives a single date, and none gives '', since first and last are then both undefined.
  const days = openDays(product);
  const [first, last] = [days[0], days.at(-1)].map((day) => day?.split('-').reverse().join('/'));
  return first === last ? (first ?? '') : `${first} – ${last}`;
}

/**
 * Shared by the list of shows and the list of dates, so a show looks the same in both. PPID is the
 * id of the first price group, as in the rate rows.
 */
const showMembers = (product: TicketProduct, { params }: Call) => {
  const words = wordsFor(params);
  return {
    ...priceFrom(product, params),
    SID: product.id,
    PID: product.id,
    PPID: `${product.id}0`,
    slDisplayDesc: words(product.name),
    svlDisplayDesc: words(product.venue),
    slReportDesc: runOf(product),
    sImageURL: product.picture,
  };
};

export const getShows = (call: Call): Answer =>
  ok(withSecondNames(inList('shows')).map((product) => engineRow(showMembers(product, call))));

export function getShowDates(call: Call): Answer {
  const product = inList('shows').find(({ id }) => id === call.params.sid);
  if (!product) return unknownProduct();
  // One row for each open day, with slot 0 in its id since shows sell days. The performances are
  // only listed, in a member added outside engineRow.
  return ok(
    openDays(product).map((day) => ({
      ...engineRow({
        ...showMembers(product, call),
        SSCHID: scheduleId({ product, day, slot: 0 }),
        sschCode: `${product.id}-1`,
        sschDate: `${dateTime(day)}.000Z`,
      }),
      'a:sschTime': product.times.map((time) => dateTime(day, time)),
    })),
  );
}

/**
 * Expects a two-digit hour. "15:00" becomes "03:00 PM"; for hours 0 and 12 the remainder is 0, so
 * 12 is shown instead.
 */
const twelveHours = (time: string) => {
  const hour = Number(time.slice(0, 2));
  const shown = String(hour % 12 || 12).padStart(2, '0');
  return `${shown}${time.slice(2)} ${hour < 12 ? 'AM' : 'PM'}`;
};

function scheduleRow(product: TicketProduct, day: Day, description: string) {
  const slots = slotsOf(product);
  const hasSlots = slots.length > 1;
  // The slot's index goes into its id, while the code counts from 1: the 15:00 entry of product
  // 201 has an id ending in 1 and the code 201-2.
  const slotRows = slots.map((time, slot) =>
    engineRow(
      {
        tsldTPSCHID: scheduleId({ product, day, slot }),
        tsldsschCode: `${product.id}-${slot + 1}`,
        tsldtpschTime: twelveHours(time),
      },
      'b:',
    ),
  );
  return engineRow({
    tpId: product.id,
    PID: product.id,
    plDisplayDesc: description,
    // A day with several times has its schedule ids in the list.
    TPSCHID: hasSlots ? 0 : scheduleId({ product, day, slot: 0 }),
    sschDate: `${dateTime(day)}+08:00`,
    tpschTime: dateTime(day, slots[0]),
    tpschDuration: product.minutes,
    TimeSlotList: nestedRows('b:TimeSlotListData', hasSlots ? slotRows : []),
  });
}

export function getTicketSchedule({ params }: Call): Answer {
  const product = findProduct(params.sid);
  if (!product) return unknownProduct();
  const description = wordsFor(params)(product.description);
  const rows = openDays(product).map((day) => scheduleRow(product, day, description));
  // A product without open days is answered with null, not with an empty list.
  return ok(rows.length > 0 ? rows : null);
}

/** The outdoor park asks first whether the guests hold a Malaysian identity card. */
export function getParkCategories({ params, origin }: Call): Answer {
  const words = wordsFor(params);
  const names = {
    true: { en: 'Malaysian (with MyKad)', zh: '马来西亚公民（持身份证）' },
    false: { en: 'Standard', zh: '标准' },
  };
  // The flags are text here because they serve as keys of the names and go out in the row as they
  // are; the products' booleans are turned into text to compare.
  return ok(
    (['true', 'false'] as const).map((isMyKad, index) => {
      const product = inList('outdoor').find(({ isForMyKad }) => String(isForMyKad) === isMyKad);
      return engineRow({
        IsMyKad: isMyKad,
        tpId: product?.id,
        tpImageURL: `${origin}/pictures/${product?.picture}`,
        tplDisplayDesc: words(names[isMyKad]),
        tplMarketingDesc: index + 1,
      });
    }),
  );
}

/** Cash prices are in MYR here: the app converts them, and shows the code of the currency asked for. */
export function getParkPromotions({ params }: Call): Answer {
  const words = wordsFor(params);
  const mode = payModeOf(params);
  // Only the exact texts "true" and "false" find anything; other values give an empty list.
  const products = inList('outdoor').filter(({ isForMyKad }) => String(isForMyKad) === params.isMyKad);
  return ok(
    products.map((product) =>
      engineRow({
        plDisplayDesc: words(product.name),
        tplOtherInfo: words(product.description),
        prhmRate1: Math.min(...product.groups.map((group) => ticketPrice(group, mode))).toFixed(2),
        tpId: product.id,
        PID: product.id,
        DCCode1: mode === IN_POINTS ? POINTS : currencyOf(params).code,
      }),
    ),
  );
}
