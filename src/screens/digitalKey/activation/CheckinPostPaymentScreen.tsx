/*
 * Chooses between the scanning view and the sharer's notice for the checked-in room in the store.
 * Scanning opens the QR screen, which gets a callback that ends on the key's page. Refreshing
 * replaces this page with the check-in queue.
 */
import { useEffect } from 'react';
import { findCheckInContent } from '../../../constants/hotelKeyCards';
import { goTo, replaceWith } from '../../../navigation/goTo';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useClosePage } from '../../../navigation/useClosePage';
import { hotelIdOf } from '../../../services/hotelSystem/memberGuest';
import { useAppSelector } from '../../../store/hooks';
import { KeyPage } from '../KeyPage';
import { MainGuestActivation, SharerNotice } from './ActivationViews';

/**
 * Needs nothing from the screen's state, so it can be called after this page has gone.
 */
const showKey = () => endOnHomePage(HOME_STACK_NAV.digitalKeyScreen);

/** For guests who are checked in, and whose key waits for the hotel's code. */
export function CheckinPostPaymentScreen() {
  const room = useAppSelector(({ digitalKey }) => digitalKey.checkinRoomData);
  const isMainGuest = useAppSelector(({ digitalKey }) => digitalKey.checkInStatus.isMainGuest);
  const customerID = useAppSelector(({ user }) => hotelIdOf(user));
  // The effect depends on this boolean, so a new record for the room doesn't run it again.
  const hasRoom = !!room;
  const closePage = useClosePage();
  useEffect(() => {
    if (!hasRoom) closePage();
  }, [hasRoom, closePage]);
  // Stands after the hooks, which must run in the same order in every render. Nothing is drawn
  // while the effect closes the page.
  if (!room) return null;

  const hotel = findCheckInContent(room.HotelName, room.PropertyCode);
  const scan = () =>
    goTo(HOME_STACK_NAV.zoomQRscreen, {
      screenFrom: HOME_STACK_NAV.checkinPostPaymentScreen.routeName,
      customerID,
      performQrScanCallBack: showKey,
    });

  return (
    <KeyPage>
      {isMainGuest ? (
        <MainGuestActivation hotel={hotel} room={room} onScan={scan} />
      ) : (
        <SharerNotice hotel={hotel} onRefresh={() => replaceWith(HOME_STACK_NAV.checkInQueueScreen)} />
      )}
    </KeyPage>
  );
}
