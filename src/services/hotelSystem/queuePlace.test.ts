/*
 * Runs `noteLeaving` and `tellLostPlace` against the app's own store and note, faking just the
 * request to the hotel and the alert. Each case puts a guest in the queue, has the note written,
 * then lets the hotel answer and looks at which alert titles came out. The note links the steps:
 * it outlives a failed request and goes once an answer has come or the stay is over.
 */
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { systemAlert } from '../../platform/systemAlert';
import type { CheckedInRoomData } from '../../store/checkinRecords';
import { DigitalKeyActions } from '../../store/digitalKeySlice';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { noteLeaving, tellLostPlace } from './queuePlace';

jest.mock('../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

const client = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const reservation = {
  PropertyCode: '8',
  FolioID: '3100001',
  BookingDateTime: '',
  CheckInDateTime: '2026-12-25T15:00:00',
  CheckOutDateTime: '2026-12-27T11:00:00',
  RoomType: 'SUP',
};

/**
 * `FolioID` is a number here but text in `reservation`; `isInQueue` compares with `===`, so the
 * store must end up holding the text.
 */
const status = (flags: object) => ({
  success: true,
  result: { FolioID: 3100001, EarlyCheckInCharge: { Amount: 50 }, ...flags },
});

/** A guest who waits goes to pay for being early, and comes back. */
async function comeBack(answer: object | 'lost', stay = reservation) {
  jest.clearAllMocks();
  client.mockImplementation(async () => {
    if (answer === 'lost') throw new Error('The request failed. Please check your Internet connection.');
    return answer as never;
  });
  const { checkInStatus } = store.getState().digitalKey;
  store.dispatch(DigitalKeyActions.setCheckinRoomDataDk(stay as unknown as CheckedInRoomData));
  // Without this flag `noteLeaving` writes nothing, and `tellLostPlace` would return before it
  // asks.
  store.dispatch(DigitalKeyActions.setCheckInStatus({ ...checkInStatus, isRequestedAutoCheckIn: true }));
  await noteLeaving(stay);
  // Two calls at once share one run through `askOnce`, so a guest gets one alert, not two.
  await Promise.all([tellLostPlace(), tellLostPlace()]);
  return jest.mocked(systemAlert).mock.calls.map(([title]) => title);
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-25T12:00:00+08:00'), doNotFake: ['setImmediate', 'nextTick'] });
  store.dispatch(UserActions.loginSuccess('10045821', ''));
});

it.each([
  ['who waits again', status({ requestedAutoCheckIn: true }), []],
  ['who is checked in', status({ isCheckedIn: true }), []],
  ['who waits no more', { success: false }, ['Brennock Hotel']],
  [
    'who waits for another room only',
    { success: true, result: { FolioID: 3100002, EarlyCheckInCharge: {}, requestedAutoCheckIn: true } },
    ['Brennock Hotel'],
  ],
])('looks how the early check-in has ended, and tells a guest %s', async (_, answer, told) => {
  expect(await comeBack(answer)).toEqual(told);
  await tellLostPlace();
  // Three calls, one request: the first two were joined, and the third finds no note any more.
  expect(client).toHaveBeenCalledTimes(1);
});

it('asks again after a lost answer, but not once the stay is over', async () => {
  expect(await comeBack('lost')).toEqual([]);
  client.mockResolvedValue({ success: false });
  await tellLostPlace();
  expect(systemAlert).toHaveBeenCalledTimes(1);
  // Checkout on the 24th at 11:00 lies before the faked noon of the 25th, so the note is dropped
  // without an alert.
  expect(
    await comeBack({ success: false }, { ...reservation, CheckOutDateTime: '2026-12-24T11:00:00' }),
  ).toEqual([]);
});
