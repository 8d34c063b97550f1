/*
 * Decides between the usable key and the introduction, from the room and the check-in status in
 * the store. One hook handles the key on the phone for both branches: the key's view gets its
 * loading state and retries, the introduction its sharer's dialog.
 */
import { hotelIdOf } from '../../../services/hotelSystem/memberGuest';
import { useAppSelector } from '../../../store/hooks';
import { DigitalKeyIntroView } from '../intro/DigitalKeyIntroView';
import { KeyView } from './KeyView';
import { hasKey } from './keyStatus';
import { useKeyOnPhone } from './useKeyOnPhone';

/** The tile of the home page whose flag also names the video. */
const KEY_TILE = '8';

/** The member's room key, or how to get one. */
export function DigitalKeyScreen() {
  const key = useKeyOnPhone();
  const room = useAppSelector(({ digitalKey }) => digitalKey.checkinRoomData);
  const isReady = useAppSelector(({ digitalKey }) => hasKey(digitalKey.checkInStatus));
  const member = useAppSelector(({ user }) => user.customerdetails);
  const guestId = useAppSelector(({ user }) => hotelIdOf(user));
  // Until the home page's status has this tile, the result is undefined and the introduction
  // leaves its video out.
  const tile = useAppSelector(({ home }) => home.apiStatus?.featureCard_aem?.[KEY_TILE]);
  const video = (tile as { videoId?: string } | undefined)?.videoId;

  // Both are needed: a ready status without a room record still leads to the introduction.
  if (room && isReady)
    return (
      <KeyView
        room={room}
        isLoading={key.isLoading}
        isMissing={key.isMissing}
        findKey={key.findKey}
        onUnlockFailed={key.checkAfterFailure}
      />
    );
  return (
    <DigitalKeyIntroView
      video={video}
      sharerModal={key.isSharerAsked}
      closeModal={key.closeSharerDialog}
      nricPassport={member.icPassportNumber}
      guestName={member.customerName}
      guestID={guestId}
      retrieveKeyPressed={key.retrieveSharerKey}
    />
  );
}
