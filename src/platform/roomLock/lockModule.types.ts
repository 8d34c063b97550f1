/** What the modules answer; the values are their own. */
export type LockCode = string | number;

/** What may stand in the way of a lock. */
export const CONDITIONS = [
  'BLUETOOTH_NOT_ENABLED',
  'BLUETOOTH_NOT_SUPPORTED',
  'BLUETOOTH_PERMISSION_NOT_GRANTED',
  'BLUETOOTH_PERMISSION_DENIED_FOREVER',
  'LOCATION_NOT_ENABLED',
  'LOCATION_PERMISSION_NOT_GRANTED',
  'LOCATION_PERMISSION_DENIED_FOREVER',
  'LOCATION_RESTRICTED',
  'ALL_CONDITIONS_OK',
] as const;

export const LOCK_WORDS = ['EVENT_ALV2BLE', 'KEY_FOUND', 'KEY_IS_NULL', ...CONDITIONS] as const;

/** A step of the running attempt to unlock: a code of `MIWA_SCAN_STATUS_CODE`, or that of a failure. */
export type LockEvent = { code: number; msg: string };

type Operations = {
  loadKeyData: (memberId: string, roomNo: number) => Promise<{ code: LockCode }>;
  /** The times are the phone's own, as "DD/MM/YYYY HH:mm:ss". */
  addKey: (
    keyData1: string,
    keyData2: string,
    keyData3: string,
    memberId: string,
    roomNo: number,
    validFrom: string,
    validTo: string,
  ) => Promise<unknown>;
  delSelectedKey: (roomNo: number) => Promise<unknown>;
  delAllKey: () => Promise<unknown>;
  /** Begins an attempt; its steps follow as events. */
  startAuth: () => Promise<LockCode>;
  startRecv: () => Promise<unknown>;
  stopMiwa: () => unknown;
  openLocationSetting: () => unknown;
};

/** The lock maker's kit, which keeps the room keys and opens the doors. */
export type LockModule = Operations & Record<(typeof LOCK_WORDS)[number], LockCode>;

/** Takes listeners for one event; its result ends that. */
export type Listen = <Event>(
  name: LockCode,
  listener: (event: Event) => void,
) => {
  remove: () => void;
};
