/*
 * Proposes other products for the days that a cart covers, as rows in the engine's wire format.
 * The cart gives the first and last day, and the requested product type decides which kinds may
 * appear. Tickets can fall on any day of that span, while hotels are priced for its first day
 * alone. Without a cart the answer still succeeds, with empty lists.
 */
import { type Answer, type Call, ok } from '../../adapter';
import type { Member } from '../../members/members';
import { amountText, CASH, currencyOf } from '../currencies';
import { addDays, type Day, dateTime } from '../days';
import { hotels } from '../hotels/hotels';
import { ratePlans } from '../hotels/ratePlans';
import { lowestPrice, NOT_BOOKABLE } from '../hotels/roomRates';
import type { TicketList } from '../tickets/ticketProduct';
import { openDays, ticketProducts } from '../tickets/tickets';
import { attributedText, engineRow, nestedRows, type Text } from '../wire';
import { findCart } from './carts';

/** What fits beside a booking of each family. */
const suggestions: Record<string, (TicketList | 'hotels')[]> = {
  HO: ['shows', 'parks'],
  SH: ['hotels', 'parks'],
  TP: ['hotels', 'shows'],
  NC: ['hotels', 'transport'],
  TR: ['hotels', 'parks'],
};

type Words = (text: Text) => string;

/** Tickets for the first day of a visit on which they are sold. */
function ticketRows(list: TicketList, [from, to]: [Day, Day], words: Words, origin: string) {
  // The limit of two holds for each list and comes after products without a fitting day are gone,
  // so those don't use up a place.
  return ticketProducts
    .filter((product) => product.list === list && !product.hasCategories && !product.refusal)
    .flatMap((product) => {
      // Days compare as text and both ends count, so a ticket for the day of departure is
      // possible.
      const day = openDays(product).find((open) => open >= from && open <= to);
      return day ? [{ product, day }] : [];
    })
    .slice(0, 2)
    .map(({ product, day }) =>
      engineRow(
        {
          SID: product.id,
          checkIn: dateTime(day),
          checkOut: dateTime(day),
          slDisplayDesc: words(product.name),
          plDisplayDesc: words(product.description),
          // The engine puts its folder before whole addresses too.
          sImageURL: `images/themepark/${origin}/pictures/${product.picture}`,
        },
        'b:',
      ),
    );
}

function hotelRows(day: Day, words: Words, params: Call['params']) {
  const currency = currencyOf(params);
  const offers = hotels.flatMap((hotel) => {
    // Plans that can't be booked have to go before the minimum is taken, or their marker would win
    // as the lowest price.
    const prices = ratePlans
      .filter((plan) => plan.hotel === hotel && !plan.promotion)
      .map((plan) => lowestPrice(plan, [day], CASH))
      .filter((price) => price > NOT_BOOKABLE);
    // The length check also keeps Math.min from an empty list, for which it gives Infinity.
    return prices.length > 0 && !hotel.failsFirst ? [{ hotel, price: Math.min(...prices) }] : [];
  });
  // These are the first two in the order of `hotels`, not the two cheapest. The offer is for one
  // night, as the price is, so check-out is the day after.
  return offers.slice(0, 2).map(({ hotel, price }) => ({
    ...engineRow(
      {
        HID: attributedText(hotel.id),
        HotelCode: attributedText(hotel.code),
        hlDisplayDesc: attributedText(words(hotel.name)),
        hlMinRate: attributedText(amountText(price, CASH, currency)),
        hImageURL: attributedText(hotel.picture),
        hlReportDesc: attributedText(words(hotel.description)),
      },
      '',
    ),
    ...engineRow({ checkIn: dateTime(day), checkOut: dateTime(addDays(day, 1)) }, 'b:'),
  }));
}

/** Suggestions for the days of what is in the cart. */
export function getAddOns({ params, member, language, origin }: Call & { member: Member }): Answer {
  const cart = findCart(params.OTCID, member, params.device_id);
  // An item without a departure gives its day twice. A stay from the 3rd to the 5th and a ticket
  // for the 9th give 3, 5, 9, 9, so the span runs from the 3rd to the 9th.
  const days = cart?.items.flatMap((item) => [item.day, item.until ?? item.day]).sort() ?? [];
  const [day, lastDay] = [days[0], days.at(-1) ?? ''];
  const words: Words = (text) => text[language];
  const lists = suggestions[params.prodType ?? ''] ?? [];
  // Only lists that suit the product type pass: for HO, asking for parks and transport gives rows
  // of parks alone.
  const rowsOf = (...wanted: TicketList[]) =>
    day
      ? wanted
          .filter((list) => lists.includes(list))
          .flatMap((list) => ticketRows(list, [day, lastDay], words, origin))
      : [];
  const stays = day && lists.includes('hotels') ? hotelRows(day, words, params) : [];
  return ok([
    engineRow({
      lstReturnAddOnTP: nestedRows('b:DC_AddOnShow', rowsOf('parks', 'transport')),
      lstReturnAddOnShow: nestedRows('b:DC_AddOnShow', rowsOf('shows')),
      lstReturnAddOnHotel: nestedRows('b:DC_AddOnHotel', stays),
    }),
  ]);
}
