import { CONDITIONS, type LockCode } from './lockModule.types';

/**
 * The module's names for its events and their fields, for the phone's Bluetooth and connections, and for what it saw
 * of a door.
 */
export const BLUETOOTH_WORDS = [
  'didUpdateState',
  'didDiscover',
  'didConnect',
  'didDisconnect',
  'didFailToConnect',
  'event',
  'state',
  'errorKey',
  'name',
  'uuid',
  'msg',
  'rssi',
  'rssiLevel',
  'unknown',
  'resetting',
  'unsupported',
  'unauthorized',
  'off',
  'on',
  'connected',
  'connecting',
  'disconnecting',
  'disconnected',
  'DOOR_IN_RANGE',
  'DOOR_NOT_IN_RANGE',
  ...CONDITIONS,
] as const;

export type BluetoothConstants = Record<(typeof BLUETOOTH_WORDS)[number], LockCode>;

export type DoorSighting = { code: LockCode };

type Operations = {
  getState: () => Promise<LockCode>;
  openSettings: () => unknown;
  startScanDevice: (deviceName: string) => Promise<LockCode>;
  stopScanDevice: () => unknown;
  checkBluetoothAndLocationServicesV2: (flag: boolean) => Promise<LockCode>;
};

/** Our own module: it tells whether Bluetooth is on, and whether a lock is near. */
export type BluetoothModule = Operations & BluetoothConstants;
