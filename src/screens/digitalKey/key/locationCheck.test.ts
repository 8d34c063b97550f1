import { AppState, type AppStateStatus } from 'react-native';
import { systemAlert } from '../../../platform/systemAlert';
import { performLocationPermissionCheck } from './locationCheck';

let mockAnswer: string;
jest.mock('../../../platform/roomLock/modules', () => ({
  bluetoothModule: {
    LOCATION_PERMISSION_NOT_GRANTED: 'missing',
    LOCATION_PERMISSION_DENIED_FOREVER: 'denied',
    LOCATION_RESTRICTED: 'restricted',
    checkBluetoothAndLocationServicesV2: async () => mockAnswer,
  },
}));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

const listeners = new Set<(state: AppStateStatus) => void>();
function turn(state: AppStateStatus) {
  AppState.currentState = state;
  for (const listener of [...listeners]) listener(state);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(systemAlert).mockClear();
  listeners.clear();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  AppState.currentState = 'active';
  mockAnswer = 'missing';
});
afterEach(() => jest.useRealTimers());

/** While a question is open, iPhones let the app's timers run and Android stops them. */
async function showQuestion({ stopsTimers }: { stopsTimers: boolean }) {
  await jest.advanceTimersByTimeAsync(100);
  turn('background');
  await jest.advanceTimersByTimeAsync(stopsTimers ? 0 : 60_000);
  expect(systemAlert).not.toHaveBeenCalled();
}

describe.each([{ stopsTimers: true }, { stopsTimers: false }])('on a phone of which %j', (phone) => {
  it.each([
    ['allows it', 'fine', 0],
    ['refuses', 'denied', 1],
  ])('warns of a missing permission only after all questions: the guest %s', async (_, answer, warnings) => {
    void performLocationPermissionCheck();
    // The first one is about Bluetooth.
    await showQuestion(phone);
    turn('active');
    await showQuestion(phone);
    mockAnswer = answer;
    turn('active');
    await jest.advanceTimersByTimeAsync(2000);
    expect(systemAlert).toHaveBeenCalledTimes(warnings);
    expect(listeners.size).toBe(0);
  });
});

it('warns at once where the phone asks nothing any more', async () => {
  void performLocationPermissionCheck();
  await jest.advanceTimersByTimeAsync(1000);
  expect(systemAlert).toHaveBeenCalledTimes(1);
});
