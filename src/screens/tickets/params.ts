import type { ProductRecord } from '../../api/bookingEngine/products';
import type { TicketAgeGroupRate } from '../../api/bookingEngine/ticketRates';
import type { TicketCategory, TicketPromotion } from '../../booking/parkSteps';
import type { ShowDate, TicketScheduleDate, TimeSlot } from '../../utils/engine/engineRows';

/** The day of a show is wanted. */
export type ShowsDateSelectionParams = {
  productId: string;
  header: string;
  location: string;
  /** When the show plays, in words. */
  startDate: string;
  sid: string;
  /** A picture's address, from content pages. */
  floorplan?: string;
  /** The day to begin with, as the engine writes it. */
  suggestedDay?: string;
  showdateResult: ShowDate[];
};

/** The number of seats of a show is wanted. */
export type ShowsTicketSelectionParams = {
  productId: string;
  sid?: string;
  header: string;
  location: string;
  startDate?: string;
  selectedDate: Date;
  /** "08:30 pm" */
  selectedTime: string;
  sschCode: string;
  sschID: string;
  floorplan?: string;
  /** As the engine sent them. */
  showrateResult: object[];
};

/** What every screen of a ticket hands on to the next one. */
type TicketProduct = {
  productId: string;
  header: string;
  ticketDescription?: string;
  ticketTime?: string;
  isSpecialEvent: boolean;
  isCombo: boolean;
};

/** What was chosen in the outdoor park, which sells by categories and promotions. */
type OutdoorParkChoice = {
  tickets?: TicketCategory;
  ticketType?: string;
  /** The name of the promotion. */
  ticketName?: string;
};

/** The day and time of any other ticket are wanted. */
export type TicketDateSelectionParams = TicketProduct &
  OutdoorParkChoice & {
    sid: string;
    /** Opened from the cart's suggestions. */
    isAddon: boolean;
    /** The day to begin with, as the engine writes it. */
    startdate?: string;
    tpDate: TicketScheduleDate[];
    tpList?: ProductRecord[];
    isOutdoorThemePark?: boolean;
  };

/** The number of these tickets is wanted. */
export type TicketSelectionParams = TicketProduct &
  OutdoorParkChoice & {
    START_DATE: Date;
    tpId: string;
    sschId: string;
    /** The chosen time, in words. */
    eventTime?: string;
    /** The same as the engine sent it. */
    timeSlot?: Partial<TimeSlot>;
    /** As the engine sent them. */
    ticketAgeGroup: TicketAgeGroupRate[];
  };

/** The categories of the outdoor park, then the promotions of the chosen one. */
export type TicketTypeParams = {
  productId: string;
  ticketHeader: string;
  ticketDescription?: string;
  ticketTime?: string;
  isSpecialEvent: boolean;
  isCombo: boolean;
  ticketCategory: TicketCategory[];
  /** True while a category is chosen, false for a promotion. */
  isTicketCategory: boolean;
  fromBookingScreen: boolean;
  ticketPromotions?: TicketPromotion[];
  selectedTicketCategory?: TicketCategory;
};

declare module '../../navigation/params' {
  interface RouteParams {
    'shows-date-tab': ShowsDateSelectionParams;
    'shows-ticket-tab': ShowsTicketSelectionParams;
    'nightlifes-date-tab': TicketDateSelectionParams;
    'nightlifes-ticket-tab': TicketSelectionParams;
    'transport-date-tab': TicketDateSelectionParams;
    'transport-ticket-tab': TicketSelectionParams;
    'lifestyle-date-tab': TicketDateSelectionParams;
    'lifestyle-ticket-tab': TicketSelectionParams;
    'themepark-date-tab': TicketDateSelectionParams;
    'themepark-ticket-tab': TicketSelectionParams;
    'ticket-type-tab': TicketTypeParams;
  }
}
