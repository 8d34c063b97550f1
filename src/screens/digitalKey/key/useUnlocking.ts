import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { AppConfig } from '../../../config/appConfig';
import { BluetoothManager } from '../../../platform/roomLock/bluetoothManager';
import { type LockEvent, Miwa } from '../../../platform/roomLock/miwa';
import { systemAlert } from '../../../platform/systemAlert';
import { PERFORM_PUSH_NOTIFICATION } from '../../../services/hotelSystem/roomKey';
import { useAppSelector } from '../../../store/hooks';
import { errorHtmlWithHeader } from '../../../utils/requests/errorMessage';

const CLOSE_DELAY = 2000;
const { AUTH_KEY, CONNECTING, TIME_OUT, SUCCESSFUL, BLE_INACTIVE, USER_CANCEL } =
  AppConfig.MIWA_SCAN_STATUS_CODE;
/** Steps that tell the guest something and change nothing. */
const NOTES: readonly number[] = [CONNECTING, BLE_INACTIVE, USER_CANCEL];

type UnlockingOptions = {
  /** Whether the phone holds the member's key; it tells the guest if not. */
  findKey: () => Promise<boolean>;
  /** The guest has read that the door stayed shut. */
  onFailed: () => void;
};

/** Opens the door with the key on the phone, and follows the attempt. */
export function useUnlocking({ findKey, onFailed }: UnlockingOptions) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const folioId = useAppSelector(({ digitalKey }) => digitalKey.checkinRoomData?.FolioID);
  const [isOpen, setIsOpen] = useState(false);
  const [isHelpAsked, setIsHelpAsked] = useState(false);
  const [message, setMessage] = useState('');
  const [isUnlocked, setIsUnlocked] = useState(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);

  const closeSoon = () => {
    clearTimeout(closing.current);
    closing.current = setTimeout(() => setIsOpen(false), CLOSE_DELAY);
  };

  const tellFailure = () => {
    // It would go on saying that the door is being unlocked.
    setIsOpen(false);
    systemAlert(
      t('alert_error_text'),
      t('digitalKey.failed_to_unlock'),
      [{ text: t('ok_text'), onPress: onFailed }],
      { cancelable: false },
    );
  };

  const follow = ({ code, msg }: LockEvent) => {
    setMessage(msg);
    setIsUnlocked(code === SUCCESSFUL);
    if (code === AUTH_KEY) {
      clearTimeout(closing.current);
      setIsOpen(true);
    } else if (code === SUCCESSFUL) {
      // The hotel only takes note of it.
      if (folioId) PERFORM_PUSH_NOTIFICATION(folioId).catch(() => undefined);
      closeSoon();
    } else if (code === TIME_OUT) closeSoon();
    else if (!NOTES.includes(code)) tellFailure();
  };
  const latest = useRef(follow);
  latest.current = follow;

  useEffect(() => {
    const subscription = Miwa.addEventListener((event) => latest.current(event));
    return () => {
      subscription.remove();
      // No door opens for whoever has the phone next.
      Miwa.stopMiwa();
      clearTimeout(closing.current);
    };
  }, []);

  type Setting = 'bluetooth_enable' | 'bluetooth_permission' | 'location_enable';
  const askForSetting = (setting: Setting, openSettings: () => unknown) =>
    systemAlert(t(`digitalKey.${setting}1`), t(`digitalKey.${setting}2`), [
      { text: t('cancel_button_text'), style: 'cancel' },
      { text: t('digitalKey.go_to_settings'), onPress: () => void openSettings() },
    ]);

  const tellObstacle = (result: string | number) => {
    if (result === Miwa.BLUETOOTH_NOT_ENABLED)
      askForSetting('bluetooth_enable', BluetoothManager.openSettings);
    else if (
      result === Miwa.BLUETOOTH_PERMISSION_NOT_GRANTED ||
      result === Miwa.BLUETOOTH_PERMISSION_DENIED_FOREVER
    )
      askForSetting('bluetooth_permission', BluetoothManager.openAppSettings);
    else if (result === Miwa.LOCATION_NOT_ENABLED) askForSetting('location_enable', Miwa.openLocationSetting);
    else if (
      result === Miwa.LOCATION_PERMISSION_NOT_GRANTED ||
      result === Miwa.LOCATION_PERMISSION_DENIED_FOREVER
    )
      showAlert(
        errorHtmlWithHeader(t('digitalKey.location_permission2'), t('digitalKey.location_permission1')),
      );
    else if (result === Miwa.LOCATION_RESTRICTED)
      showAlert(
        errorHtmlWithHeader(t('digitalKey.location_restriction2'), t('digitalKey.location_restriction1')),
      );
  };

  const unlock = async () => {
    setIsHelpAsked(false);
    try {
      const state = await BluetoothManager.getState();
      // iPhones tell of a missing permission here, Android with the attempt.
      if (state === BluetoothManager.constants.unauthorized)
        return tellObstacle(Miwa.BLUETOOTH_PERMISSION_NOT_GRANTED);
      if (state !== BluetoothManager.constants.on) return tellObstacle(Miwa.BLUETOOTH_NOT_ENABLED);
      // Another member's key may be on the phone too.
      if (!(await findKey())) return;
      const result = await Miwa.startAuth();
      tellObstacle(result);
      setMessage(String(result));
    } catch (error) {
      console.debug('The door can’t be opened', error);
      systemAlert(t('auth.oops_text'), t('auth.went_wrong'));
    }
  };

  /** Asking for help has stopped the attempt already. */
  const stop = () => {
    if (!isHelpAsked) Miwa.stopMiwa();
  };

  return {
    isOpen,
    isHelpAsked,
    message,
    isUnlocked,
    unlock,
    stop,
    askForHelp: () => {
      Miwa.stopMiwa();
      setIsHelpAsked(true);
    },
    close: () => {
      stop();
      setIsOpen(false);
    },
  };
}
