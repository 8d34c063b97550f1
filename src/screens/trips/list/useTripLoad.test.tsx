/*
 * Drives the hook through the real store with a fake clock. Each test chooses how sendRequest
 * answers, and the name of each procedure is noted in `asked`. Time moves through `pass`, and
 * takeAsked empties the notes as it reads them, so a check sees just the requests made since the
 * last reading. Every test starts from a new sign-in, while state that modules keep outside the
 * store lives on between tests.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import i18n from '../../../i18n/i18n';
import { forgetTrips } from '../../../services/myTrips';
import type { ApiStatus } from '../../../store/apiStatus';
import { HomeActions } from '../../../store/homeSlice';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { useTripLoad } from './useTripLoad';

let asked: string[] = [];
/**
 * In the order in which a load sends them, since toEqual compares the order as well.
 */
const SOURCES = ['GetNuvariTicket', 'GetEPOSTicket', 'GetTTSTicket', 'GetAllBookedRoomInfo'];

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * The async form lets promises settle between timers, and act applies the state changes that
 * follow. pass(0) does this without moving the clock.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const takeAsked = () => asked.splice(0);

// The fake clock comes first, before a hook can set a timer. The login and the active `mytrips`
// entry together make the hook active; without either it would ask for nothing.
beforeEach(() => {
  jest.useFakeTimers();
  asked = [];
  store.dispatch(UserActions.logout());
  store.dispatch(UserActions.loginSuccess('10045821'));
  store.dispatch(
    HomeActions.setApiStatus({ init: { version: [] as string[] }, mytrips: { active: true } } as ApiStatus),
  );
});
afterEach(() => jest.useRealTimers());

const answerWith = (answer: (procedure: string) => Promise<object>) =>
  jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest').mockImplementation((procedure) => {
    // Noted before the answer is made, so a request that fails counts as asked too.
    asked.push(procedure);
    return answer(procedure) as never;
  });

it('asks all sources at first, and again only after a quiet time', async () => {
  answerWith(async (procedure) => ({
    success: true,
    result: procedure === 'GetNuvariTicket' ? [{ Events: [], Hotels: [] }] : [],
  }));
  // A session is already there, so the hook loads at once and the request for a session doesn't
  // appear among those asked.
  store.dispatch(HomeActions.updateOcSession('77', 'Mob1', 'mid', '1', 'G', '196'));
  const { result } = renderHook(useTripLoad, { wrapper });
  await pass(9_000);
  expect(takeAsked()).toEqual(SOURCES);
  // The mocked answers come at once, yet the list is still incomplete at 9 s and complete at 10 s.
  expect(result.current.isComplete).toBe(false);
  await pass(1_000);
  expect(result.current.isComplete).toBe(true);

  // Counted from the load at 0 s, this wish at 10 s moves the end of the wait from 20 s to 30 s.
  // The one at 25 s is therefore refused too and moves it to 45 s, when the third is granted.
  act(() => result.current.refresh());
  // The wish that was refused begins the quiet time anew.
  await pass(15_000);
  act(() => result.current.refresh());
  expect(takeAsked()).toEqual([]);
  await pass(20_000);
  act(() => result.current.refresh());
  await pass(0);
  expect(takeAsked()).toEqual(SOURCES);
});

it('loads the list anew for a guest who has changed the language', async () => {
  answerWith(async () => ({ success: true, result: [{}] }));
  store.dispatch(HomeActions.updateOcSession('77', 'Mob1', 'mid', '1', 'G', '196'));
  const first = renderHook(useTripLoad, { wrapper });
  await pass(10_000);
  first.unmount();
  takeAsked();
  // The first load is complete and its requests are taken off the notes, so what is asked from
  // here on comes from the change of language alone.
  await i18n.changeLanguage('mandarin');
  const { result } = renderHook(useTripLoad, { wrapper });
  await pass(10_000);
  // Set back before the checks, so that a failing one doesn't leave the other language to the next
  // tests.
  await i18n.changeLanguage('en');
  expect(takeAsked()).toEqual(SOURCES);
  expect(result.current.isComplete).toBe(true);
});

it('asks the hotels once for the stays when the booking engine opens no session', async () => {
  answerWith(async (procedure) => {
    if (procedure === 'nodeRetrieveOCUID') return { success: false };
    return { success: true, result: [{ RefNo: 'A', ProductID: 'HO1', CheckInDate: '2099-01-01T15:00:00' }] };
  });
  // A booking has found the engine down before.
  store.dispatch(HomeActions.ocuidFailed());
  const { result, unmount } = renderHook(useTripLoad, { wrapper });
  await pass(1_000);
  // Each dispatch has its own act, so the hook renders between them. These changes must not send
  // the request for the stays again.
  for (const count of [1, 2, 1]) act(() => void store.dispatch(HomeActions.mytripLoading(count)));
  await pass(10_000);

  // The failed session gets one more try when the hook mounts. After that only the hotels are
  // asked, and none of the three ticket sources.
  expect(takeAsked()).toEqual(['nodeRetrieveOCUID', 'GetAllBookedRoomInfo']);
  expect(result.current.isComplete).toBe(true);
  expect(store.getState().home.hotelData).toMatchObject([{ RefNo: 'A' }]);

  // The next visit finds the engine well again.
  unmount();
  answerWith(async (procedure) => {
    const session = { RetrieveOCUIDResult: [{ 'a:OCUID': ['77'] }] };
    return { success: true, result: procedure === 'nodeRetrieveOCUID' ? session : [] };
  });
  renderHook(useTripLoad, { wrapper });
  await pass(1_000);
  // The session is asked for as well, so this checks only that the four sources are among the
  // requests.
  expect(takeAsked()).toEqual(expect.arrayContaining(SOURCES));
});

it('tells that bookings are missing when a source fails, and asks again without a wait', async () => {
  // The mock reads this at every request, so changing it later is enough to bring the source back.
  let isOnline = false;
  answerWith(async (procedure) => {
    if (procedure === 'GetNuvariTicket' && !isOnline) throw new Error('offline');
    return { success: true, result: procedure === 'GetNuvariTicket' ? [{ Events: [], Hotels: [] }] : [] };
  });
  store.dispatch(HomeActions.updateOcSession('77', 'Mob1', 'mid', '1', 'G', '196'));
  const { result } = renderHook(useTripLoad, { wrapper });
  await pass(11_000);
  expect(takeAsked()).toEqual(SOURCES);
  expect(result.current).toMatchObject({ hasFailed: true, isComplete: false });

  isOnline = true;
  // Only 11 s of the 20 s have passed. retry doesn't ask for a wish: it forgets the trips, and the
  // hook's effect loads them again whatever `wish` returns.
  act(() => void result.current.retry());
  await pass(11_000);
  expect(takeAsked()).toEqual(SOURCES);
  expect(result.current).toMatchObject({ hasFailed: false, isComplete: true });

  // A booking made elsewhere in the app meanwhile.
  act(() => forgetTrips(store.dispatch));
  await pass(0);
  expect(takeAsked()).toEqual(SOURCES);
});

it('doesn’t count what a load that was given up still brings', async () => {
  let isOnline = false;
  answerWith(async (procedure) => {
    if (procedure === 'GetNuvariTicket' && !isOnline) throw new Error('offline');
    return { success: true, result: procedure === 'GetNuvariTicket' ? [{ Events: [], Hotels: [] }] : [] };
  });
  store.dispatch(HomeActions.updateOcSession('77', 'Mob1', 'mid', '1', 'G', '196'));
  const { result } = renderHook(useTripLoad, { wrapper });
  await pass(2_000);
  isOnline = true;
  act(() => void result.current.retry());
  await pass(9_000);
  // The first load began at 0 s and the second at 2 s. At 11 s the first would have had its ten
  // seconds, so a complete list here would mean that its results were counted; the second is due
  // at 12 s.
  expect(result.current.isComplete).toBe(false);
  await pass(1_000);
  expect(result.current.isComplete).toBe(true);
});
