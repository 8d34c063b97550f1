/*
 * Plays the lock maker's kit in a browser. Keys lie in `localStorage`, and an attempt to unlock
 * runs on timers that send the same kind of events as the real module. `loadKeyData` must come
 * before `startAuth`, since the last step looks up the key it remembered; how that step ends
 * depends on the simulated door at that moment. One timer handle, `nextStep`, tells whether an
 * attempt is running.
 */
import { AppConfig } from '../../../config/appConfig';
import { readDate } from '../../../utils/dates/readDate';
import { LOCK_WORDS, type LockModule } from '../lockModule.types';
import { wordsAsValues } from '../words';
import { changeDoor, getDoor } from './simulatedDoor';
import { simulatedEvents } from './simulatedEvents';

const { AUTH_KEY, CONNECTING, TIME_OUT, SUCCESSFUL, BLE_INACTIVE, USER_CANCEL } =
  AppConfig.MIWA_SCAN_STATUS_CODE;
const REFUSED = 1;

/** A key without its secret: there is no door to show that to. */
type Key = { memberId: string; roomNo: number; validTo: string };

const STORE = 'simulatedLock.keys';
const TIME = 'DD/MM/YYYY HH:mm:ss';
/** What the kit takes of a key's first part. */
const KEY_LENGTH = 56;
/** Between the steps of an attempt. */
const STEP_MS = 700;

const constants = wordsAsValues(LOCK_WORDS);
const { listen, send } = simulatedEvents();

/**
 * Text that is no JSON, or JSON that is no list, counts as having no keys.
 */
function readKeys(): Key[] {
  try {
    const keys = JSON.parse(localStorage.getItem(STORE) ?? '[]');
    return Array.isArray(keys) ? keys : [];
  } catch {
    return [];
  }
}

const writeKeys = (keys: Key[]) => localStorage.setItem(STORE, JSON.stringify(keys));

/** The key that was looked up last: no other member's opens a door. */
let loaded: { memberId: string; roomNo: number } | undefined;
const find = ({ memberId, roomNo }: { memberId: string; roomNo: number }) =>
  readKeys().find((key) => key.memberId === memberId && key.roomNo === roomNo);

/**
 * A key that was not found, or an end that `readDate` makes nothing of, gives false.
 */
const isValid = (key?: Key) => !!readDate(key?.validTo, TIME)?.isAfter(new Date());

let nextStep: ReturnType<typeof setTimeout> | undefined;

const report = (code: number, msg: string) => send(constants.EVENT_ALV2BLE, { code, msg });

function finish() {
  const { isBluetoothOn, isInRange, nextUnlock } = getDoor();
  // The outcome was read just above, so this reset affects only later attempts. It happens however
  // this one ends, even with Bluetooth off.
  changeDoor({ nextUnlock: 'opens' });
  if (!isBluetoothOn) return report(BLE_INACTIVE, 'Bluetooth is off');
  if (!isInRange || nextUnlock === 'times out') return report(TIME_OUT, 'No answer from the door');
  if (nextUnlock === 'fails' || !loaded || !isValid(find(loaded)))
    return report(REFUSED, 'The door has refused the key');
  report(SUCCESSFUL, 'The door is open');
}

export const listenToLock = listen;

export const lockModule: LockModule = {
  ...constants,
  async loadKeyData(memberId, roomNo) {
    // Remembered even when no such key exists; an attempt that gets as far as the key is then
    // refused.
    loaded = { memberId, roomNo };
    return { code: find(loaded) ? constants.KEY_FOUND : constants.KEY_IS_NULL };
  },
  async addKey(keyData1, keyData2, keyData3, memberId, roomNo, _validFrom, validTo) {
    // A first part of 56 characters passes, one of 57 does not; the other two need only be
    // present.
    const isWhole = keyData1 && keyData1.length <= KEY_LENGTH && keyData2 && keyData3;
    if (!isWhole || !memberId || Number.isNaN(roomNo) || !readDate(validTo, TIME))
      throw new Error('This is no room key');
    writeKeys([...readKeys(), { memberId, roomNo, validTo }]);
  },
  async delSelectedKey(roomNo) {
    writeKeys(readKeys().filter((key) => key.roomNo !== roomNo));
  },
  async delAllKey() {
    writeKeys([]);
  },
  async startRecv() {},
  async startAuth() {
    if (!getDoor().isBluetoothAllowed) return constants.BLUETOOTH_PERMISSION_NOT_GRANTED;
    const steps = [
      () => report(AUTH_KEY, 'Checking the key'),
      () => report(CONNECTING, 'Connecting to the door'),
      finish,
    ];
    const takeStep = () => {
      const step = steps.shift();
      // The next timer is set before the step runs, so a listener that calls `stopMiwa` during a
      // step can still cancel what follows. Before `finish` the handle is already undefined, and
      // such a call does nothing. The three steps come at about 0, 700 and 1400 ms.
      nextStep = steps.length > 0 ? setTimeout(takeStep, STEP_MS) : undefined;
      step?.();
    };
    // A second start replaces the running attempt without reporting USER_CANCEL.
    clearTimeout(nextStep);
    // Even the first step waits for a timer, so the caller has its answer before any event
    // arrives.
    nextStep = setTimeout(takeStep);
    return constants.ALL_CONDITIONS_OK;
  },
  stopMiwa() {
    // With no attempt running there is nothing to cancel, and listeners hear nothing.
    if (nextStep === undefined) return;
    clearTimeout(nextStep);
    nextStep = undefined;
    report(USER_CANCEL, 'Stopped');
  },
  openLocationSetting() {},
};
