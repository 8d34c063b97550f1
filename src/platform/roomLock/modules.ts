import {
  DeviceEventEmitter,
  NativeEventEmitter,
  type NativeModule,
  NativeModules,
  Platform,
} from 'react-native';
import { BLUETOOTH_WORDS, type BluetoothModule } from './bluetoothModule.types';
import { type Listen, LOCK_WORDS, type LockModule } from './lockModule.types';
import { wordsAsValues } from './words';

/** What a module answers that the build came without. */
const fail = async () => {
  throw new Error('This build has no module for room doors');
};

function find(name: string): { module?: NativeModule; listen: Listen } {
  const module: NativeModule | undefined = NativeModules[name] ?? undefined;
  if (!module) return { listen: () => ({ remove: () => {} }) };
  const events = Platform.OS === 'android' ? DeviceEventEmitter : new NativeEventEmitter(module);
  return { module, listen: (event, listener) => events.addListener(String(event), listener) };
}

const lock = find('ALV2BLE');
export const listenToLock = lock.listen;
export const lockModule = (lock.module ?? {
  ...wordsAsValues(LOCK_WORDS),
  loadKeyData: fail,
  addKey: fail,
  delSelectedKey: fail,
  startAuth: fail,
  stopMiwa: () => {},
  openLocationSetting: () => {},
}) as LockModule;

const bluetooth = find('RNBluetooth');
export const listenToBluetooth = bluetooth.listen;
export const bluetoothModule = (bluetooth.module ?? {
  ...wordsAsValues(BLUETOOTH_WORDS),
  getState: fail,
  openSettings: () => {},
  startScanDevice: fail,
  stopScanDevice: () => {},
  checkBluetoothAndLocationServicesV2: fail,
}) as BluetoothModule;
