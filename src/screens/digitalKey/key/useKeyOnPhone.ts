import { useIsFocused } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useReturnToForeground } from '../../../platform/device/useReturnToForeground';
import { Miwa } from '../../../platform/roomLock/miwa';
import { systemAlert } from '../../../platform/systemAlert';
import { GET_CHECK_IN_STATUS, noteKeyRetrieved } from '../../../services/hotelSystem/checkInStatus';
import { failureText } from '../../../services/hotelSystem/client';
import { hotelIdOf } from '../../../services/hotelSystem/memberGuest';
import { GET_MOBILE_KEY, keyArrival } from '../../../services/hotelSystem/roomKey';
import { removeEndedKey, restoreStoredKey, storeRoom } from '../../../services/hotelSystem/storedRoom';
import { useAppDispatch } from '../../../store/hooks';
import { store } from '../../../store/store';
import { errorHtmlWithHeader } from '../../../utils/requests/errorMessage';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { hasKey, isForSharer, isOnItsWay } from './keyStatus';
import { performLocationPermissionCheck } from './locationCheck';

type KeyCheck = {
  /** Goes on to what the phone must allow before it opens a door. */
  prepare?: boolean;
  /** Tells the guest when no key has come. */
  report?: boolean;
  /** Without a loader. */
  quiet?: boolean;
};

const currentKey = () => store.getState().digitalKey;
const currentGuestId = () => hotelIdOf(store.getState().user);

/** Brings the key to this phone, and tells whether it is there. */
export function useKeyOnPhone() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showAlert = useAlert();
  const begin = useLatestOnly();
  const isFocused = useIsFocused();
  const isInFront = useInFront();
  /** Until the page closes or the member signs out. */
  const isOpen = useRef<() => boolean>(() => true);
  const [isLoading, setIsLoading] = useState(true);
  const [isMissing, setIsMissing] = useState(false);
  const [isSharerAsked, setIsSharerAsked] = useState(false);
  const [isQueueDue, setIsQueueDue] = useState(false);

  /** Whether the phone holds the member's own key, which is then the one that opens the door. */
  async function findKey() {
    const roomNo = Number(currentKey().checkinRoomData?.RoomNo);
    const loadKey = () => Miwa.loadKeyData(currentGuestId(), roomNo);
    let { code } = await loadKey();
    if (code === Miwa.KEY_IS_NULL) {
      // It may be on its way to this phone.
      setIsLoading(true);
      await keyArrival();
      setIsLoading(false);
      ({ code } = await loadKey());
    }
    if (!isOpen.current() || !isInFront()) return false;
    if (code === Miwa.KEY_IS_NULL) {
      setIsMissing(true);
      const header = t('digitalKey.digital_key_retrieved1');
      showAlert(errorHtmlWithHeader(t('digitalKey.digital_key_retrieved2'), header));
    } else if (code !== Miwa.KEY_FOUND) {
      systemAlert('', t('auth.went_wrong'));
    }
    return code === Miwa.KEY_FOUND;
  }

  async function installKey({ prepare, report }: KeyCheck) {
    const room = currentKey().checkinRoomData;
    if (!room) return;
    const guestId = currentGuestId();
    const key = await GET_MOBILE_KEY(room, guestId);
    if (key?.isAddNewKey) void storeRoom(guestId, room);
    if (!isOpen.current()) return;
    if (!key?.isAddNewKey) {
      // The next attempt to open the door tells of it then.
      if (!isInFront()) return;
      const isWithdrawn = key?.isDeleteKey && hasKey(currentKey().checkInStatus);
      if (isWithdrawn) setIsMissing(true);
      if (isWithdrawn || (report && !key)) showAlert(t('digital_key_error'));
      return;
    }
    setIsMissing(false);
    noteKeyRetrieved(dispatch);
    if (key.isReplaceKey && isInFront())
      systemAlert('', t('digital_key_extend') + dayjs(room.CheckOutDateTime).format('HH:mm'));
    if (prepare && isInFront()) await performLocationPermissionCheck();
    // The key is there, whatever becomes of this.
    await GET_CHECK_IN_STATUS(dispatch).catch(() => undefined);
  }

  /** Gives what went wrong. The guest then goes on with the key that the phone has, if any. */
  async function checkMobileKey(check: KeyCheck) {
    if (!check.quiet) setIsLoading(true);
    const failure = await installKey(check).catch((error: Error) => error);
    setIsLoading(false);
    return failure;
  }

  async function retrieveCheckInStatus() {
    try {
      await GET_CHECK_IN_STATUS(dispatch);
    } catch {
      if (!currentKey().checkinRoomData) await restoreStoredKey(dispatch, currentGuestId());
      return;
    }
    if (!isOpen.current()) return;
    await removeEndedKey(currentGuestId()).catch((error) => console.debug('An old key stays', error));
    const { checkInStatus } = currentKey();
    if (isForSharer(checkInStatus)) setIsSharerAsked(true);
    else if (isOnItsWay(checkInStatus)) setIsQueueDue(true);
    else await checkMobileKey({ quiet: true });
  }

  const open = useEffectEvent(() => {
    isOpen.current = begin();
    const { checkInStatus } = currentKey();
    void retrieveCheckInStatus();
    const prepareKey = async () => {
      if (hasKey(checkInStatus) && (await findKey())) await performLocationPermissionCheck();
    };
    if (isForSharer(checkInStatus)) setIsSharerAsked(true);
    prepareKey()
      .catch((error) => console.debug('The lock can’t be asked for its keys', error))
      .then(() => setIsLoading(false));
  });
  useEffect(() => open(), []);

  // Nobody is taken there from a page that has opened over this one.
  useEffect(() => {
    if (isQueueDue && isFocused) endOnHomePage(HOME_STACK_NAV.checkInQueueScreen);
  }, [isQueueDue, isFocused]);

  // Meanwhile the hotel may have ended the key, or handed out another one.
  useReturnToForeground(() => {
    if (isFocused) void retrieveCheckInStatus();
  });

  return {
    isLoading,
    isMissing,
    isSharerAsked: isSharerAsked && isFocused,
    findKey,
    /** The door stayed shut: perhaps the stay has changed, or another key is due. */
    checkAfterFailure: async () => {
      try {
        await GET_CHECK_IN_STATUS(dispatch);
      } catch {
        return;
      }
      if (isOpen.current()) await checkMobileKey({ report: true });
    },
    closeSharerDialog: () => setIsSharerAsked(false),
    retrieveSharerKey: async () => {
      setIsSharerAsked(false);
      const failure = await checkMobileKey({ prepare: true, report: true });
      if (!failure || !isOpen.current()) return;
      const askAgain = () => setIsSharerAsked(true);
      if (!isInFront()) return askAgain();
      const ok = { text: t('ok_text'), onPress: askAgain };
      systemAlert('', failureText(failure), [ok], { cancelable: false });
    },
  };
}
