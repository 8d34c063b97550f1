/*
 * Checks the timing and call order of the door scan against a mocked native module, with fake
 * timers in place of real waits. The mock is in place before `bluetoothManager` loads, because
 * that reads its constants on import, here 7 for a phone without Bluetooth.
 */
import { Platform } from 'react-native';
import { BluetoothManager } from './bluetoothManager';
import { bluetoothModule } from './modules';

jest.mock('./modules', () => ({
  listenToBluetooth: jest.fn(),
  bluetoothModule: {
    BLUETOOTH_NOT_SUPPORTED: 7,
    getState: jest.fn(),
    startScanDevice: jest.fn(),
    stopScanDevice: jest.fn(),
  },
}));

const start = jest.mocked(bluetoothModule.startScanDevice);
const stop = jest.mocked(bluetoothModule.stopScanDevice);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  start.mockResolvedValue(0);
});
afterEach(() => jest.useRealTimers());

it.each([
  ['ios', 1000],
  ['android', 5000],
] as const)('on %s starts the scan anew every %i ms until it is stopped', async (os, period) => {
  jest.replaceProperty(Platform, 'OS', os);
  BluetoothManager.startScanDevice();
  await jest.advanceTimersByTimeAsync(3 * period);
  // One start at once and one at the end of each period: 1 + 3 = 4.
  expect(start.mock.calls).toEqual(Array(4).fill(['miwa']));

  BluetoothManager.startScanDevice('other');
  // The stop comes while the fifth start is still unanswered, so `scan` finds its cycle ended and
  // sets no timer.
  BluetoothManager.stopScanDevice();
  await jest.advanceTimersByTimeAsync(3 * period);
  expect(start).toHaveBeenCalledTimes(5);
  expect(stop.mock.invocationCallOrder.at(-1)).toBeGreaterThan(
    start.mock.invocationCallOrder.at(-1) as number,
  );
});

it.each([
  ['has no Bluetooth', () => start.mockResolvedValue(7)],
  ['can’t scan', () => start.mockRejectedValue(new Error('busy'))],
])('does not go on when the phone %s', async (_, arrange) => {
  arrange();
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  BluetoothManager.startScanDevice();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(start).toHaveBeenCalledTimes(1);
});

it('asks for the state without arguments, which phones would refuse', async () => {
  // `then` hands its value to the callback, so a bare reference to the module's function would
  // receive 'an answer'.
  await Promise.resolve('an answer').then(BluetoothManager.getState);
  expect(jest.mocked(bluetoothModule.getState).mock.calls).toEqual([[]]);
});
