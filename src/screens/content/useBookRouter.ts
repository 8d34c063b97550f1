/*
 * Gives a content page its `book` action and tells whether a booking is being prepared. `book`
 * first goes through the checks that need no waiting, then makes sure of the engine session and
 * runs `prepare`, which picks the way for a hotel, a show or tickets and returns a route with its
 * params. `beginBooking` opens that route only if the member is still on the page. Failures thrown
 * on the way end in `tell`, which shows them and may close the page.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { BookingFailure, type PreparedRoute } from '../../booking/bookingSteps';
import { askForPrices } from '../../booking/useAnswerInFront';
import { beginBooking } from '../../navigation/bookingStack';
import { openInItsTab } from '../../navigation/goTo';
import { BOOKING_STACK_NAV, PROFILE_STACK_NAV } from '../../navigation/routes';
import { useClosePage } from '../../navigation/useClosePage';
import { systemAlert } from '../../platform/systemAlert';
import { showBookingSystemBusyErrorScreen } from '../../services/bookingPrompts';
import { engineMember } from '../../services/engine/engineMember';
import { ensureEngineSession } from '../../services/engine/engineSession';
import type { FeatureFlagNode } from '../../store/apiStatus';
import { useAppDispatch } from '../../store/hooks';
import type { RootState } from '../../store/store';
import { isTrue } from '../../utils/isTrue';
import { getErrorMessage } from '../../utils/requests/errorMessage';
import { useInFront } from '../../utils/waiting/useInFront';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';
import {
  BOOKING_FLAGS,
  type ContentDetail,
  hotelSearchParams,
  isProductType,
  ProductType,
} from './contentDetail';
import type { ContentDetailParams } from './params';
import { prepareShow } from './prepareShow';
import { prepareTicket } from './prepareTicket';

/** Takes the member from a page to the screen where its product is booked. */
export function useBookRouter(detail: ContentDetail | null, params: ContentDetailParams) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [isPreparing, setIsPreparing] = useState(false);
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const closePage = useClosePage();

  // Opened early, so that Book need not wait for it.
  useEffect(() => void ensureEngineSession(dispatch), [dispatch]);

  const inviteToJoin = () =>
    systemAlert(t('contentDetails.memberExclusiveTitle'), t('contentDetails.memberExclusiveMessage'), [
      { text: t('contentDetails.cancelButton') },
      {
        text: t('contentDetails.signupButton'),
        onPress: () => openInItsTab(PROFILE_STACK_NAV.profileScreen),
      },
    ]);

  // Reads the store when it runs, which is after `book` has the session, so the member and
  // currency are those of that moment and not of the last render.
  const prepare = async (): Promise<PreparedRoute> => {
    const { type = '', bookingID = '', ...product } = detail?.callToProductModel ?? {};
    const state = store.getState();
    const member = engineMember(state);
    const { isPaymentByVP, dpmid, dcid, exchangerate } = state.home;
    // A hotel needs no answer from the engine at this point: its search is made from the page's
    // record and params alone.
    if (type === ProductType.hotel)
      return {
        route: BOOKING_STACK_NAV.calendarTab,
        params: hotelSearchParams({ bookingID, ...product }, params.hotelName ?? ''),
      };
    if (type === ProductType.show) {
      // Paying with points gives '2' for shows and tickets alike. Without points a show takes the
      // stored `dpmid` and tickets take '1', so a stored '3' goes out as '3' here and as '1'
      // below.
      const currency = { dpmid: isPaymentByVP ? '2' : dpmid, dcid, exchangerate };
      return prepareShow({ sid: bookingID, floorPlan: params.floorPlan, member, currency });
    }
    const currency = { dpmid: isPaymentByVP ? '2' : '1', dcid, exchangerate };
    return prepareTicket({ type, bookingID, member, currency });
  };

  const book = async () => {
    const { home, user } = store.getState();
    const type = detail?.callToProductModel?.type;
    // From here on the type is a key of `BOOKING_FLAGS`, which the lookup below relies on.
    if (!isProductType(type)) return;
    if (home.ocuidFailed) return showBookingSystemBusyErrorScreen('button.go_back');
    // An exclusive page wants at least one linked card; a missing profile and an empty list both
    // lead to the invitation.
    if (isTrue(params.isMemberExclusive) && !user.profile?.linkedCards?.length) return inviteToJoin();

    const flag = home.apiStatus?.booking?.[BOOKING_FLAGS[type]] as FeatureFlagNode | undefined;
    if (!isTrue(flag?.active)) {
      // Without a prompt, a closed booking ends here with nothing shown.
      if (isTrue(flag?.isPrompt)) systemAlert(t('booking_text'), getErrorMessage(flag ?? {}));
      return;
    }

    const isCurrent = begin();
    // Whoever has gone elsewhere may be booking something else there.
    const isHere = () => isCurrent() && isInFront();
    setIsPreparing(true);
    try {
      const hasSession = await ensureEngineSession(dispatch);
      // Asked again after each wait, since the member can leave during either.
      if (!isHere()) return;
      // Returning from inside the `try` still runs `finally`, so the loader goes away.
      if (!hasSession) return showBookingSystemBusyErrorScreen('button.go_back');
      const prepared = await askForPrices(prepare);
      if (isHere()) beginBooking(prepared.route, prepared.params);
    } catch (failure) {
      if (isHere()) tell(failure);
    } finally {
      // `isCurrent` alone decides, not `isHere`: a member who went elsewhere must find the page,
      // not the loader, on coming back.
      if (isCurrent()) setIsPreparing(false);
    }
  };

  // Only a `BookingFailure` brings its own words; another error, such as the one for an unknown
  // ticket type, gets the general text and leaves the page open.
  const tell = (failure: unknown) => {
    const known =
      failure instanceof BookingFailure
        ? failure
        : new BookingFailure(t('auth.oops_text'), t('auth.went_wrong'));
    systemAlert(known.title, known.text, [{ text: t('ok_text') }]);
    if (known.closesPage) closePage();
  };

  return { isPreparing, book };
}
