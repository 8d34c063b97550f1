/*
 * Drives the Bluetooth sign through a whole visit with fake time: looking, near a door, away
 * again, and Bluetooth off. The mock keeps the hook's listeners so that the test can send events
 * itself, and each step reads the sign after the clock has moved.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { DoorSighting } from '../../../platform/roomLock/bluetoothManager';
import { useDoorRange } from './useDoorRange';

type Event = DoorSighting | number;
/**
 * Holds the last listener for each event number: 1 for state changes, 2 for sightings.
 */
const mockListeners: Record<number, (event: Event) => void> = {};
// The values are the module's own and say nothing.
jest.mock('../../../platform/roomLock/modules', () => ({
  listenToBluetooth: (name: number, listener: (event: Event) => void) => {
    mockListeners[name] = listener;
    return { remove: () => {} };
  },
  bluetoothModule: {
    didUpdateState: 1,
    didDiscover: 2,
    off: 3,
    on: 4,
    DOOR_IN_RANGE: 5,
    // Answers 4, which is "on", so the hook starts scanning and blinking without any state event.
    getState: async () => 4,
    startScanDevice: async () => 0,
    stopScanDevice: () => {},
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('blinks while it looks for a door, is lit near one, and dark without Bluetooth', async () => {
  const sign = renderHook(useDoorRange);
  // The async advance also lets pending promises settle, so wait(0) gets the hook through its
  // permission and state requests before any blink is due.
  const wait = async (time: number) => {
    await act(() => jest.advanceTimersByTimeAsync(time));
    return sign.result.current;
  };
  const hear = (name: number, event: Event) => act(() => mockListeners[name](event));

  // The light starts dark and flips every 1000 ms: false at 0, true at 1000, false at 2000.
  expect([await wait(0), await wait(1000), await wait(1000)]).toEqual([false, true, false]);
  // A sighting in range clears the interval, so the light stays on through two more seconds.
  hear(2, { code: 'DOOR_IN_RANGE' });
  expect([await wait(0), await wait(1000), await wait(1000)]).toEqual([true, true, true]);
  // Blinking goes on from the present light instead of resetting it: lit now, dark after one
  // second, lit after two.
  hear(2, { code: 'DOOR_NOT_IN_RANGE' });
  expect([await wait(1000), await wait(1000)]).toEqual([false, true]);
  // State 3 is "off", which darkens the sign at once and ends the blinking, so a further second
  // changes nothing.
  hear(1, 3);
  expect([await wait(0), await wait(1000)]).toEqual([false, false]);
  sign.unmount();
});
