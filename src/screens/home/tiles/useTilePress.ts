/*
 * Turns a tile's code into the action of a press, after asking two sets of flags. The tile's own
 * flag comes first and can stop the press with a message; then the flag of the feature behind it,
 * for rewards and trips, can do the same. A press that passes both runs the caller's callback and
 * opens the target.
 */
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { beginBooking } from '../../../navigation/bookingStack';
import { goTo } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV, HOME_STACK_NAV } from '../../../navigation/routes';
import type { FeatureFlagNode } from '../../../store/apiStatus';
import { useAppSelector } from '../../../store/hooks';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { FeatureCardType, tileFlag } from './homeTiles';

const ALL_HOTELS = { hotel: '', skipHotelList: false, promoCode: '', ppid: '', hotelID: '' };

/**
 * Typed over all the codes, so a code added to FeatureCardType without a target here does not
 * compile.
 */
const OPEN: Record<(typeof FeatureCardType)[keyof typeof FeatureCardType], () => void> = {
  [FeatureCardType.rewards]: () => goTo(HOME_STACK_NAV.myRewardsScreen),
  [FeatureCardType.hotels]: () => beginBooking(BOOKING_STACK_NAV.calendarTab, ALL_HOTELS),
  [FeatureCardType.shows]: () => beginBooking(BOOKING_STACK_NAV.showsProductTab),
  [FeatureCardType.themePark]: () => beginBooking(BOOKING_STACK_NAV.themeparkBookingTab),
  [FeatureCardType.nightLife]: () => beginBooking(BOOKING_STACK_NAV.nightlifesProductTab),
  [FeatureCardType.transport]: () => beginBooking(BOOKING_STACK_NAV.transportProductTab),
  [FeatureCardType.inbox]: () => goTo(HOME_STACK_NAV.notificationScreen),
  [FeatureCardType.trips]: () => goTo(HOME_STACK_NAV.myTripsScreen),
  [FeatureCardType.checkInQueue]: () => goTo(HOME_STACK_NAV.checkInQueueScreen),
  [FeatureCardType.lifestyle]: () => beginBooking(BOOKING_STACK_NAV.lifestyleProductTab),
};

/**
 * A feature without a flag, or with a flag that lacks "active", counts as open; it takes an
 * explicit value that isn't true to close it.
 */
const isOff = (feature: FeatureFlagNode | undefined) =>
  feature?.active !== undefined && !isTrue(feature.active);

/** Opens what a tile stands for, or tells why it can't be opened now. */
export function useTilePress(type: string, beforeOpening?: () => void) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const apiStatus = useAppSelector(({ home }) => home.apiStatus);

  return () => {
    const flag = tileFlag(apiStatus, type);
    if (isTrue(flag?.isPrompt)) return showAlert(getErrorMessage(flag ?? {}));

    // For other codes the lookup gives undefined, which isOff treats as open, so their presses
    // depend on the tile's flag alone.
    const feature = {
      [FeatureCardType.rewards as string]: apiStatus?.offerwallet,
      [FeatureCardType.trips]: apiStatus?.mytrips,
    }[type];
    if (isOff(feature))
      return showAlert(isTrue(feature?.isPrompt) ? getErrorMessage(feature ?? {}) : t('error.backShortly'));

    // Placed after both checks so that a press answered by an alert leaves the caller's state,
    // such as the inbox mark, untouched.
    beforeOpening?.();
    // The code comes from the content and may have no target: "10" passes the checks above and
    // then opens nothing.
    if (Object.hasOwn(OPEN, type)) OPEN[type as keyof typeof OPEN]();
  };
}
