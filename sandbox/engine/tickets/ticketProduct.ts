import { addDays, type Day, today, weekday } from '../days';
import type { Text } from '../wire';

/** The lists in which the app looks for products. */
export type TicketList = 'shows' | 'parks' | 'outdoor' | 'night' | 'lifestyle' | 'transport';

export type TicketGroup = {
  name: Text;
  /** MYR for one ticket. */
  price: number;
  seats: number;
  /** Its rates name no price; the cart does. */
  hidesPrice?: boolean;
  /** What a combined ticket holds besides; the guest picks a time of each. */
  parts?: { name: Text; times: string[] }[];
};

export type TicketProduct = {
  id: string;
  /** Begins with the product family. */
  productId: string;
  list: TicketList;
  name: Text;
  description: Text;
  /** Listed a second time under another name, with the same ids. */
  alsoNamed?: Text;
  venue: Text;
  picture: string;
  /** Opening hour of a park. */
  opens: string;
  minutes: number;
  /** Starting times of a day; one alone has no list of slots. */
  times: string[];
  isOpenOn: (day: Day) => boolean;
  /** Days and times without a seat from the start. */
  isSoldOut?: (day: Day, slot: number) => boolean;
  groups: TicketGroup[];
  isCashOnly?: boolean;
  /** A park that sells by ticket categories first; its tickets are in the list "outdoor". */
  hasCategories?: boolean;
  /** Sold in the category for holders of a Malaysian identity card. */
  isForMyKad?: boolean;
  /** Sold with the names of their holders. */
  isAnnualPass?: boolean;
  /** How many tickets one guest may buy. */
  limit?: number;
  /** Every add is refused, with these words. */
  refusal?: Text;
};

export const group = (en: string, zh: string, price: number, seats = 200): TicketGroup => ({
  name: { en, zh },
  price,
  seats,
});
export const visitors = (adult: number, child: number, seats?: number) => [
  group('Adult', '成人', adult, seats),
  group('Child', '儿童', child, seats),
];

const daily = () => true;
export const onWeekends = (day: Day) => [0, 5, 6].includes(weekday(day));
export const inDays = (count: number) => (day: Day) => day === addDays(today(), count);

export const defaults = { opens: '10:00', minutes: 120, times: ['10:00'], isOpenOn: daily };
