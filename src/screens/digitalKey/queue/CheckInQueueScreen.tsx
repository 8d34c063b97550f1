/*
 * Picks what a waiting guest sees from the stage that useCheckInQueue gives: an offer to check in
 * early, a notice that the request is accepted, or the search for a room. A loader takes the place
 * of all three while the status loads or a room is being assigned. Any other stage leaves the page
 * frame empty.
 */
import { useEffect } from 'react';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { AppAnalytics } from '../../../services/analytics';
import { useAppSelector } from '../../../store/hooks';
import { hotelOfStay } from '../../../utils/trips/hotelNames';
import { KeyPage } from '../KeyPage';
import { EarlyCheckInOffer, RequestAccepted, RoomSearch } from './QueueViews';
import { useCheckInQueue } from './useCheckInQueue';
import { useEarlyCheckIn } from './useEarlyCheckIn';
import { useStatusPoll } from './useStatusPoll';

/** Where a guest waits to be checked in. */
export function CheckInQueueScreen() {
  const { stage, isLoading, isWaiting, refresh } = useCheckInQueue();
  const { isAssigning, checkInEarly } = useEarlyCheckIn(refresh);
  const room = useAppSelector(({ digitalKey }) => digitalKey.checkinRoomData);
  // The poll is switched off while an early check-in is under way, even if the guest still counts
  // as waiting.
  useStatusPoll(isWaiting && !isAssigning);
  // The void keeps the effect from returning the tracker's result, which React would take for a
  // cleanup function. The empty list means once per mount.
  useEffect(() => void AppAnalytics.currentInstance.trackEvent('DigitalKey CheckIn queue'), []);

  const isBusy = isLoading || isAssigning;
  // The room may not be in the store yet; the name is then empty, and accepting the offer does
  // nothing.
  const hotelName = room ? hotelOfStay({ PropertyCode: room.PropertyCode, ProductName: room.HotelName }) : '';
  return (
    <KeyPage>
      {isBusy && <LoaderV2 />}
      {!isBusy && stage === 'CHECKIN_REQ_ACCEPTED_BEFORE_3PM_MG' && (
        <EarlyCheckInOffer hotelName={hotelName} onAccept={() => room && checkInEarly(room)} />
      )}
      {!isBusy && stage === 'CHECKIN_REQ_ACCEPTED_BEFORE_3PM_TW' && <RequestAccepted hotelName={hotelName} />}
      {!isBusy && stage === 'FINDING_ROOM' && <RoomSearch hotelName={hotelName} onRefresh={refresh} />}
    </KeyPage>
  );
}
