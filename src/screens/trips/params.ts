import type { CheckInItem, TripTimelineItem } from '../../utils/trips/tripItems';
import type { ItineraryGroup } from '../../utils/trips/trips';

export type TripPackageParams = {
  index: ItineraryGroup;
  /** A stay, an event, or whichever of the two the group holds. */
  type: 'HO' | 'E' | 'HO_E';
};

declare module '../../navigation/params' {
  interface RouteParams {
    'my-trips-detail-screen': { data: TripTimelineItem };
    'trip-package-screen': TripPackageParams;
    'check-in-tab': { data: CheckInItem };
  }
}
