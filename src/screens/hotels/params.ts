import type { RateCalendarDayRecord } from '../../api/bookingEngine/roomRates';
import type { AdapterResponse } from '../../api/mfpAdapterRequest';
import type { RoomInfo } from '../../booking/roomInfo';
import type { RoomDetails, Stay } from '../../booking/stay';
import type { HotelRow } from '../../utils/engine/engineRows';

export type BookingCalendarParams = {
  /** The stay to begin with, unless it has passed. */
  stay?: Stay;
  /** The name of a hotel whose rooms are wanted, with its id. */
  hotel?: string;
  hotelID?: string;
  /** Shows that hotel's rooms without the list of hotels. */
  skipHotelList?: boolean;
  promoCode?: string;
  /** Asks for this rate plan only. */
  ppid?: string;
  /** The only days that may be chosen, as local day starts in milliseconds. */
  availableDates?: number[];
};

export type HotelDetails = {
  /** Empty, like the code, when the rooms come from a promotion code. */
  hotelName: string;
  hotelID: string;
  hotelCode?: string;
};

export type HotelListingParams = {
  roomDetails: RoomDetails;
  hotelList: HotelRow[];
  /** The currency in which the hotels' rates were asked for. */
  selectedDCCode: string;
};

export type RoomListParams = {
  roomDetails: RoomDetails;
  hotelDetails: HotelDetails;
  roomList: RoomInfo[];
  /** The rooms come from a promotion code. */
  isPromo?: boolean;
  /** How many rooms of this booking are in the cart already. */
  currentRoom?: number;
};

export type FilterParams = Pick<RoomListParams, 'roomDetails' | 'hotelDetails'>;

/** The nights of a rate plan, as the engine sent them. */
export type RateCalendarAnswer = AdapterResponse<RateCalendarDayRecord[]>;

export type HotelDetailViewParams = RoomListParams & {
  roomInfo: RoomInfo;
  calendarJSON: RateCalendarAnswer;
};

export type RateCalendarParams = RoomListParams & { calendarJSON: RateCalendarAnswer };

declare module '../../navigation/params' {
  interface RouteParams {
    'calendar-tab': BookingCalendarParams | undefined;
    'hotel-list-tab': HotelListingParams;
    'room-list-tab': RoomListParams;
    'filter-tab': FilterParams;
    'hotel-detail-tab': HotelDetailViewParams;
    'rate-calendar-tab': RateCalendarParams;
  }
}
