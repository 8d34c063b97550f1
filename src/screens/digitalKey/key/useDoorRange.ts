import { useEffect, useState } from 'react';
import { BluetoothManager } from '../../../platform/roomLock/bluetoothManager';
import { askForLockPermissions } from '../../../platform/roomLock/lockPermissions';

const BLINK_MS = 1000;
/** What a sighting says, whatever value the module's constant of that name has. */
const IN_RANGE = 'DOOR_IN_RANGE';

/** The Bluetooth sign of the key card: lit near a door, blinking while the phone looks for one, else dark. */
export function useDoorRange() {
  const [isLit, setIsLit] = useState(false);

  useEffect(() => {
    const { constants } = BluetoothManager;
    let isOpen = true;
    let timer: ReturnType<typeof setInterval> | undefined;
    const hold = (lit: boolean) => {
      clearInterval(timer);
      setIsLit(lit);
    };
    const blink = () => {
      clearInterval(timer);
      timer = setInterval(() => setIsLit((wasLit) => !wasLit), BLINK_MS);
    };
    const follow = (state: string | number) => {
      if (state === constants.on) {
        BluetoothManager.startScanDevice();
        blink();
      } else {
        BluetoothManager.stopScanDevice();
        hold(false);
      }
    };

    BluetoothManager.removeAllListener();
    BluetoothManager.didUpdateState(follow);
    BluetoothManager.didDiscover(({ code }) => (code === IN_RANGE ? hold(true) : blink()));
    askForLockPermissions()
      .catch((error) => console.debug('The phone did not ask', error))
      .then(BluetoothManager.getState)
      .then((state) => isOpen && follow(state))
      .catch((error) => console.debug('The state of Bluetooth is not to be had', error));

    return () => {
      isOpen = false;
      BluetoothManager.removeAllListener();
      BluetoothManager.stopScanDevice();
      clearInterval(timer);
    };
  }, []);

  return isLit;
}
