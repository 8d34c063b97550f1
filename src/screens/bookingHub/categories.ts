import type { TextKey } from '../../i18n/textKeys';
import { BOOKING_STACK_NAV } from '../../navigation/routes';
import type { ApiStatus, FeatureFlagNode } from '../../store/apiStatus';

/** What can be booked, in the order of the tiles. Each id also names the flag, icon and colours. */
export const CATEGORIES = [
  { id: 'hotel', label: 'hotels_text', route: BOOKING_STACK_NAV.calendarTab },
  { id: 'shows', label: 'shows_text', route: BOOKING_STACK_NAV.showsProductTab },
  { id: 'themepark', label: 'theme_parks', route: BOOKING_STACK_NAV.themeparkBookingTab },
  { id: 'nightlife', label: 'nocta_valmora_text', route: BOOKING_STACK_NAV.nightlifesProductTab },
  { id: 'vantrel', label: 'vantrels_text', route: BOOKING_STACK_NAV.transportProductTab },
  { id: 'lifestyle', label: 'lifestyles_text', route: BOOKING_STACK_NAV.lifestyleProductTab },
] as const satisfies { id: string; label: TextKey; route: object }[];

export type BookingCategory = (typeof CATEGORIES)[number];

/** A category without a flag is closed. */
export const categoryFlag = (apiStatus: ApiStatus | null, { id }: BookingCategory) =>
  apiStatus?.booking?.[id] as FeatureFlagNode | undefined;
