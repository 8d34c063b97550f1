/*
 * Runs the hook against the real store, with navigation and alerts mocked and requests answered at
 * sendRequest, so that the code between the hook and the request client takes part. The table
 * sends one answer at a time through openCheckedInStay and compares the pages, ends and alerts
 * that follow. The last test holds the answer back until the hook is unmounted. The store is
 * shared, so both put the room of an earlier stay there before they open another.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { goTo } from '../../../navigation/goTo';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { systemAlert } from '../../../platform/systemAlert';
import { CheckinActions } from '../../../store/checkinSlice';
import { store } from '../../../store/store';
import { useOpenStay } from './useOpenStay';

jest.mock('../../../navigation/goTo', () => ({ goTo: jest.fn() }));
jest.mock('../../../navigation/resetTabs', () => ({ endOnHomePage: jest.fn() }));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

/**
 * A spy on the prototype also reaches adapters that other modules created while they were
 * imported.
 */
const client = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

const room = (FolioID: string) => ({ success: true, result: { FolioID, RoomData: { RoomNumber: '1204' } } });

async function openCheckedInStay(answer: object | 'lost') {
  // Clears the calls counted in the case before. It leaves implementations in place, so the client
  // is given its new answer right after.
  jest.clearAllMocks();
  client.mockImplementation(async () => {
    if (answer === 'lost') throw new Error('The request failed. Please check your Internet connection.');
    return answer as never;
  });
  // The room of an earlier stay is still held.
  store.dispatch(CheckinActions.setCheckinFolioInfo({ FolioID: '3100001', RoomNo: '20301' } as never));
  const { result } = renderHook(useOpenStay, { wrapper });
  await act(async () => result.current.openStay({ FolioID: '3100002', CheckedIn: true }));
  // openStay hands back no promise for the request it starts. A turn of the timer inside act lets
  // the pending promise steps and their state updates finish before anything is checked.
  await act(() => new Promise((then) => setTimeout(then)));
  // Holds for a lost request too: an error must not leave the hook waiting.
  expect(result.current.isOpening).toBe(false);
  return {
    pages: jest.mocked(goTo).mock.calls.map(([{ routeName }]) => routeName),
    ends: jest.mocked(endOnHomePage).mock.calls.map(([{ routeName }]) => routeName),
    alerts: jest.mocked(systemAlert).mock.calls.length,
  };
}

it.each([
  ['its own room', room('3100002'), { pages: ['check-in-confirmation-screen'], ends: [], alerts: 0 }],
  [
    'the queue while there is no room',
    { success: true },
    { pages: [], ends: ['check-in-queue-screen'], alerts: 0 },
  ],
  ['nothing, and tells why, without a connection', 'lost' as const, { pages: [], ends: [], alerts: 1 }],
])('opens %s for a stay that is checked in', async (_, answer, expected) => {
  expect(await openCheckedInStay(answer)).toEqual(expected);
});

it('leaves the room that shows alone when that of another stay comes late', async () => {
  let answer = (_: object) => {};
  // The promise runs its function at once, so `answer` is already the resolver when the request
  // goes out, and the test decides when the reply comes.
  client.mockReturnValue(new Promise((resolve) => (answer = resolve as never)));
  store.dispatch(CheckinActions.setCheckinFolioInfo({ FolioID: '3100001', RoomNo: '20301' } as never));
  const { result, unmount } = renderHook(() => useOpenStay(), { wrapper });
  await act(async () => result.current.openStay({ FolioID: '3100002', CheckedIn: true }));
  // The order matters: the reply has to arrive after the unmount, or it would be a timely one that
  // may replace the room.
  unmount();
  answer(room('3100002'));
  await act(() => new Promise((then) => setTimeout(then)));
  // The late reply carries room 1204, so 20301 shows that it was not stored.
  expect(store.getState().checkin.checkinFolioInfo?.RoomNo).toBe('20301');
});
