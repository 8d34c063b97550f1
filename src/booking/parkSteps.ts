import type {
  OutdoorParkCategoryRecord,
  OutdoorParkPromotionRecord,
  ProductRecord,
} from '../api/bookingEngine/products';
import { readText } from '../api/bookingEngine/records';

/*
 * What the screens of the theme parks hand to each other. The outdoor park sells by categories of guests, each
 * with promotions; the others go on to the choice of a day at once.
 */

export type TicketCategory = ReturnType<typeof readCategory>;

const readCategory = (row: OutdoorParkCategoryRecord) => ({
  type: 'DayPass',
  isMyKad: readText(row, 'a:IsMyKad'),
  imageUrl: readText(row, 'a:tpImageURL'),
  tplDisplayDesc: readText(row, 'a:tplDisplayDesc'),
});

export type TicketPromotion = ReturnType<typeof readPromotion>;

export const readPromotion = (row: OutdoorParkPromotionRecord, { type }: TicketCategory) => ({
  type,
  header: readText(row, 'a:plDisplayDesc'),
  description: readText(row, 'a:tplOtherInfo'),
  priceInCurrency: readText(row, 'a:prhmRate1'),
  tpid: readText(row, 'a:tpId'),
  pid: readText(row, 'a:PID'),
  productDcCode: readText(row, 'a:DCCode1'),
});

/** Opens the categories of the outdoor park. */
export const toTicketTypes = (park: ProductRecord, categories: OutdoorParkCategoryRecord[]) => ({
  productId: readText(park, 'a:PID'),
  ticketHeader: readText(park, 'a:tplDisplayDesc'),
  ticketDescription: readText(park, 'a:plDisplayDesc'),
  ticketTime: readText(park, 'a:tpschTime'),
  isSpecialEvent: false,
  isCombo: false,
  ticketCategory: categories.map(readCategory),
  isTicketCategory: true,
  fromBookingScreen: true,
});

/** Parks that are sold by category, under their present and their former name. */
const BY_CATEGORY = ['isOTP', 'isBrax'];
/** The others, some of which come without a kind. */
const BY_DAY = ['notOTP', 'notBrax', ''];

/** How a park is sold; nothing for a kind that the app doesn't know. */
export function parkKind(park: ProductRecord) {
  const kind = readText(park, 'a:tpType');
  if (BY_CATEGORY.includes(kind)) return 'byCategory';
  return BY_DAY.includes(kind) ? 'byDay' : undefined;
}
