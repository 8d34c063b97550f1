import { Platform } from 'react-native';
import { BLUETOOTH_WORDS, type DoorSighting } from './bluetoothModule.types';
import type { LockCode } from './lockModule.types';
import { bluetoothModule, listenToBluetooth, openAppSettings } from './modules';
import { readWords } from './words';

export type { DoorSighting } from './bluetoothModule.types';

const constants = readWords(bluetoothModule, BLUETOOTH_WORDS);

/** Phones let a scan fall asleep, so it starts anew again and again. */
const restartPeriod = () => (Platform.OS === 'ios' ? 1000 : 5000);

let restart: ReturnType<typeof setTimeout> | undefined;
/** Counts the cycles, so that a start that is still on its way learns that its cycle has ended. */
let cycle = 0;
const subscriptions = new Set<{ remove: () => void }>();

function subscribe<Event>(name: LockCode, listener: (event: Event) => void) {
  const subscription = listenToBluetooth(name, listener);
  subscriptions.add(subscription);
  return {
    remove: () => {
      subscriptions.delete(subscription);
      subscription.remove();
    },
  };
}

function endCycle() {
  cycle += 1;
  clearTimeout(restart);
}

async function scan(deviceName: string) {
  const mine = cycle;
  try {
    const result = await bluetoothModule.startScanDevice(deviceName);
    if (mine !== cycle || result === constants.BLUETOOTH_NOT_SUPPORTED) return;
    restart = setTimeout(() => {
      bluetoothModule.stopScanDevice();
      void scan(deviceName);
    }, restartPeriod());
  } catch (error) {
    console.debug('The scan for doors did not start', error);
  }
}

/** Whether the phone's Bluetooth is on, and whether a door is near. */
export const BluetoothManager = {
  constants,
  // Phones refuse a call with more arguments than the module takes, such as those of a `then`.
  getState: () => bluetoothModule.getState(),
  openSettings: () => bluetoothModule.openSettings(),
  /** Where the guest can allow what the app was refused. */
  openAppSettings: () => openAppSettings(),
  checkBluetoothAndLocationServicesV2: (flag = true) =>
    bluetoothModule.checkBluetoothAndLocationServicesV2(flag),

  didUpdateState: (listener: (state: LockCode) => void) => subscribe(constants.didUpdateState, listener),
  didDiscover: (listener: (sighting: DoorSighting) => void) => subscribe(constants.didDiscover, listener),
  didConnect: (listener: (event: unknown) => void) => subscribe(constants.didConnect, listener),
  didDisconnect: (listener: (event: unknown) => void) => subscribe(constants.didDisconnect, listener),
  didFailToConnect: (listener: (event: unknown) => void) => subscribe(constants.didFailToConnect, listener),
  removeAllListener() {
    for (const subscription of subscriptions) subscription.remove();
    subscriptions.clear();
  },

  /** Looks for doors until `stopScanDevice`; a scan that runs ends first. */
  startScanDevice(deviceName = 'miwa') {
    BluetoothManager.stopScanDevice();
    void scan(deviceName);
  },
  stopScanDevice() {
    endCycle();
    bluetoothModule.stopScanDevice();
  },
};
