/*
 * Binds the app to the native modules for locks and Bluetooth, or to substitutes where the build
 * lacks them, so that callers can import either without a check. The substitutes reject calls that
 * owe an answer, ignore the others and send no events.
 */
import { Linking } from 'react-native';
import { findClassicModule } from '../classicModule';
import { BLUETOOTH_WORDS, type BluetoothModule } from './bluetoothModule.types';
import { type Listen, LOCK_WORDS, type LockModule } from './lockModule.types';
import { wordsAsValues } from './words';

/** What a module answers that the build came without. */
const fail = async () => {
  throw new Error('This build has no module for room doors');
};
const hearNothing: Listen = () => ({ remove: () => {} });

const lock = findClassicModule<LockModule>('ALV2BLE');
export const listenToLock = lock?.listen ?? hearNothing;
/**
 * Each word is its own value here, so the constants stay distinct in comparisons instead of all
 * being undefined.
 */
export const lockModule: LockModule = lock?.module ?? {
  ...wordsAsValues(LOCK_WORDS),
  loadKeyData: fail,
  addKey: fail,
  delSelectedKey: fail,
  delAllKey: fail,
  startAuth: fail,
  startRecv: fail,
  stopMiwa: () => {},
  openLocationSetting: () => {},
};

/** The app's own page in the phone's settings. */
export const openAppSettings = () => Linking.openSettings();

const bluetooth = findClassicModule<BluetoothModule>('RNBluetooth');
export const listenToBluetooth = bluetooth?.listen ?? hearNothing;
export const bluetoothModule: BluetoothModule = bluetooth?.module ?? {
  ...wordsAsValues(BLUETOOTH_WORDS),
  getState: fail,
  openSettings: () => {},
  startScanDevice: fail,
  // `BluetoothManager.startScanDevice` stops before it scans, so a failure here would come before
  // the scan's own error handling.
  stopScanDevice: () => {},
  checkBluetoothAndLocationServicesV2: fail,
};
