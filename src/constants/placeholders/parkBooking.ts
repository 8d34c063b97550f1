/*
 * Builds the sample data for booking theme park tickets: a list of parks, a list of special events
 * and one combo package. Tickets are nested in each entry, and each ticket has its own price and
 * age groups. Ids are distinct only within their own list: 123 is an age group, a day pass and the
 * combo package at once.
 */
import { PICTURE, TEXT } from './parts';

const PRICES = { priceInCurrency: 89, priceInVP: 3400 };
const PARKS = ['Skyhall Indoor Park', 'Cloudridge Outdoor Park'];

const ageGroup = () => [
  { id: 121, title: 'adultTickets', preHeader: 'Adult (12+)', ...PRICES },
  { id: 122, title: 'childTickets', preHeader: 'Child (3-11)', ...PRICES },
  { id: 123, title: 'seniorTickets', preHeader: 'Senior (60+)', ...PRICES },
];
/**
 * Without `more` there is no `subHeader` key at all, as spreading undefined adds nothing.
 */
const ticket = (id: number, type: string, header: string, more?: { subHeader: string }) => ({
  id,
  type,
  header,
  ...more,
  description: TEXT,
  ...PRICES,
  ageGroup: ageGroup(),
});

const entries = (header: string) =>
  [111, 112, 113].map((id) => ({
    id,
    header,
    ...PRICES,
    image: PICTURE,
    ticketTypes: {
      title: 'Ticket Type',
      type: 'ticketTypes',
      content: {
        header: PARKS[1],
        description: TEXT,
        timing: '9 am - 9 pm',
        tickets: [
          ticket(123, 'ticket', 'Day pass'),
          ticket(124, 'ticket', 'Anytime pass'),
          ticket(125, 'lightning', 'Speed pass'),
          ticket(126, 'calendar', 'Annual Pass'),
        ],
      },
    },
  }));

/**
 * `comboPackage` is a single object, not a list like the two before it, and its content has
 * tickets but no header, description or timing.
 */
export const THEME_PARKS_BOOKING_JSON = {
  title: 'Theme park',
  type: 'themeparks',
  themeParks: entries(PARKS[0]),
  specialEvents: entries(PARKS[1]),
  comboPackage: {
    id: 123,
    header: 'Combo Packages',
    image: PICTURE,
    ...PRICES,
    ticketTypes: {
      title: 'Package Type',
      type: 'ticketTypes',
      content: {
        tickets: [
          ticket(126, 'combo', '1 day 2 Parks'),
          ticket(127, 'combo', '2 day 2 Parks'),
          ticket(128, 'combo', '2 day 2 Parks', { subHeader: 'Unlimited park hopper' }),
        ],
      },
    },
  },
};
