/*
 * Runs useSummary on the real store, with the requests to the server, the alert and the closing of
 * the page mocked. Before each test the store is reset, a stay is opened and a room is marked as
 * available. openSummary then sets the early charge, renders the hook and waits for the first
 * answers. The tests look at the hook's result, the procedures sent and the store.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { systemAlert } from '../../../platform/systemAlert';
import { openStay } from '../../../services/hotelSystem/reservation';
import { notePayment } from '../../../services/hotelSystem/stayPayments';
import { CheckinActions } from '../../../store/checkinSlice';
import { DigitalKeyActions } from '../../../store/digitalKeySlice';
import { store } from '../../../store/store';
import { useSummary } from './useSummary';

/**
 * The prefix mock is needed: Jest moves jest.mock calls to the top and refuses factories that use
 * other outside variables.
 */
const mockClosePage = jest.fn();
jest.mock('../../../navigation/useClosePage', () => ({ useClosePage: () => mockClosePage }));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
jest.mock('../../../services/content/contentUrls', () => ({
  contentAddress: async () => 'https://hotel.test/paid',
}));

/**
 * Spying on the prototype catches the requests of every instance, whoever creates it.
 */
const client = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const sent = () => client.mock.calls.map(([procedure]) => procedure);
/**
 * The timer fires after the promise callbacks that are already waiting, so mocked answers have
 * arrived by then, and act applies the state updates they cause.
 */
const pass = () => act(() => new Promise((then) => setTimeout(then)));
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const stay = {
  PropertyCode: '8',
  FolioID: '3100001',
  BookingDateTime: '',
  CheckInDateTime: '',
  CheckOutDateTime: '',
  RoomType: 'SUP',
};

/**
 * The charge is dispatched before rendering, so the hook sees it from its first render. The number
 * is used for ringgit and points alike.
 */
async function openSummary(earlyCharge: number) {
  store.dispatch(
    CheckinActions.roomSearchAndAssignWithMiwaUpd({
      EarlyCheckInCharge: { Amount: earlyCharge, RequestCode: 'ECI' },
      EarlyCheckInVpCharge: earlyCharge,
    }),
  );
  const page = renderHook(useSummary, { wrapper });
  await pass();
  return page;
}

// clearAllMocks forgets the calls but keeps implementations, so the client needs its answer set
// again after a test that made it fail. logout precedes openStay so that it can't undo the new
// stay.
beforeEach(() => {
  jest.clearAllMocks();
  client.mockResolvedValue({
    success: true,
    paymentModes: [{ PaymentMode: 'Card', PaymentCode: 'VC', PaymentId: '2' }],
  });
  store.dispatch(CheckinActions.logout());
  openStay(store.dispatch, stay);
  store.dispatch(CheckinActions.setRoomAvailability(true));
});

// The early charge is the only one here, so choosing to wait takes the totals from 30 to 0.
it('lets the guest choose between paying and waiting', async () => {
  const { result: summary } = await openSummary(30);
  expect(summary.current.payment.labels).toEqual(['Card']);
  expect(summary.current.totals).toEqual({ totalPayment: 30, totalVp: 30 });
  act(() => summary.current.autoCheckIn.choose(true));
  expect(summary.current.totals).toEqual({ totalPayment: 0, totalVp: 0 });
});

// The request fails both times, and only the charge differs. The first page is unmounted so that
// the single alert and the single closing can be put down to the second.
it('gives the room back when nobody can say how to pay, unless there is nothing to pay', async () => {
  client.mockRejectedValue(new Error('Internet connection'));
  const free = await openSummary(0);
  expect(mockClosePage).not.toHaveBeenCalled();
  free.unmount();
  await openSummary(30);
  expect(systemAlert).toHaveBeenCalledTimes(1);
  expect(sent()).toContain('RoomUnAssignWithMiwaUpd');
  expect(mockClosePage).toHaveBeenCalledTimes(1);
  expect(store.getState().checkin.refreshPage).toBe(true);
});

// An unclear payment leaves the choice to wait open; a payment known to be made locks it.
it('lets a guest wait for the free check-in whose payment is unclear', async () => {
  act(() => notePayment(store.dispatch, stay, 'unclear'));
  const { result: summary } = await openSummary(30);
  expect(summary.current.autoCheckIn.isLocked).toBe(false);
  act(() => notePayment(store.dispatch, stay, 'paid'));
  expect(summary.current.autoCheckIn.isLocked).toBe(true);
});

// The room is taken out of the store after the payment, yet the total has to stay at 30. Leaving
// then must not unassign the room either.
it('asks nothing more of a guest who has paid, and keeps the room and the charges', async () => {
  const { result: summary } = await openSummary(30);
  expect(summary.current.hasToPay).toBe(true);
  act(() => notePayment(store.dispatch, stay, 'paid'));
  act(() => void store.dispatch(CheckinActions.roomUnassignWithMiwaUpd({ RoomNo: '' })));
  expect(summary.current).toMatchObject({ hasToPay: false, totals: { totalPayment: 30 } });
  act(() => summary.current.leave());
  await pass();
  expect(sent()).not.toContain('RoomUnAssignWithMiwaUpd');
});

// The first leave comes before the digital key state holds a room and a request for the automatic
// check-in, so nothing is sent. Once both are there, with the FolioID of this stay, leaving sends
// the request with requestAutoCheckIn true.
it('keeps the place in the queue of those who came from there', async () => {
  const { result: summary } = await openSummary(0);
  act(() => summary.current.leave());
  await pass();
  expect(sent()).not.toContain('UpdateCheckInStatus');
  const { checkInStatus } = store.getState().digitalKey;
  const room = { FolioID: stay.FolioID } as Parameters<typeof DigitalKeyActions.setCheckinRoomDataDk>[0];
  store.dispatch(DigitalKeyActions.setCheckinRoomDataDk(room));
  store.dispatch(DigitalKeyActions.setCheckInStatus({ ...checkInStatus, isRequestedAutoCheckIn: true }));
  act(() => summary.current.leave());
  await pass();
  expect(client).toHaveBeenCalledWith('UpdateCheckInStatus', {
    requestAutoCheckIn: true,
    reservationNo: stay.FolioID,
  });
});
