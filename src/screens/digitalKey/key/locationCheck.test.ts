import { AppState } from 'react-native';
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

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['allows it', 'fine', 0],
  ['refuses', 'denied', 1],
])(
  'warns of a missing permission only after the phone’s question: the guest %s',
  async (_, answer, warnings) => {
    jest.mocked(systemAlert).mockClear();
    const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} } as never);
    mockAnswer = 'missing';
    AppState.currentState = 'background';
    void performLocationPermissionCheck();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(systemAlert).not.toHaveBeenCalled();

    mockAnswer = answer;
    AppState.currentState = 'active';
    listen.mock.calls.at(-1)?.[1]('active');
    await jest.advanceTimersByTimeAsync(1000);
    expect(systemAlert).toHaveBeenCalledTimes(warnings);
  },
);
