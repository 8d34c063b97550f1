/*
 * Runs useGuests and useProceed together on the real store, with the replies to requests, the
 * navigation and the alerts replaced. openStep signs the member in, opens a stay and renders both
 * hooks. A test then acts, calls pass so that pending requests settle, and looks at the store, the
 * alerts and the requests that were sent. The store outlives a test, so each one starts through
 * openStep, and those that render the hooks a second time do it to see what carries over.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { goTo } from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { openStay } from '../../../services/hotelSystem/reservation';
import { notePayment } from '../../../services/hotelSystem/stayPayments';
import { CheckinActions } from '../../../store/checkinSlice';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { useGuests } from './useGuests';
import { useProceed } from './useProceed';

// Jest lifts mocks above the imports, so the hooks get them as well. No screen opens, and a call
// of goTo is the sign that the step was completed.
jest.mock('../../../navigation/goTo', () => ({ goTo: jest.fn(), goBack: jest.fn() }));
// Nobody presses an alert's buttons here, so a test sees just its texts.
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

/**
 * The member who is signed in. The tests use 7 for somebody else.
 */
const OWN_ID = '10045821';
const stay = {
  PropertyCode: '8',
  FolioID: '3100001',
  BookingDateTime: '2026-12-01T10:00:00',
  CheckInDateTime: '2026-12-25T15:00:00',
  CheckOutDateTime: '2026-12-27T11:00:00',
  RoomType: 'SUP',
  PreassignRoom: '2',
};
/**
 * Values come wrapped in arrays, as in the fee and room replies. The dates are mere letters, as no
 * test looks at them.
 */
const folio = (id: string) => ({ RoomTypeFolioID: [id], ArrivalDate: ['a'], DepartureDate: ['b'] });
/**
 * Just the amount varies. With '0' nothing is to be paid.
 */
const fee = (TotalAmount: string) => ({
  success: true,
  result: { DataDetail: [{ RequestCode: ['SC'], TotalAmount: [TotalAmount] }] },
});

/**
 * With 'lost' the request throws, and a promise lets the test choose when the reply arrives.
 */
type Reply = object | 'lost' | Promise<object>;
/**
 * A check-in without a hitch: the member is the main guest, there is nothing to merge or pay, and
 * room 1201 is free. Merged stays cost 9, which tells their fee apart from the 0 of a single stay.
 */
const USUAL: Record<string, Reply> = {
  CheckMainGuestCheckedIn: { success: true, result: { isCheckedIn: false } },
  GetGuestInfo: { success: true, result: [{ GuestType: 'MG', KRXNumber: OWN_ID, ContactNumber: '' }] },
  UpdateGuestInfo: { success: true },
  GetMultiNightInfo: { success: false },
  MergeMultiNight: { success: true },
  BreakMultiNight: { success: true },
  GetHotelTaxInfo: fee('0'),
  GetMultiNightHotelTaxInfo: fee('9'),
  GetRoomAvailablility: { success: true },
  RoomSearchAndAssignWithMiwaUpd: { success: true, result: { RoomNo: ['1201'] } },
  MultiNightRoomAssignmentWithUpdateMIWA: { success: true },
  RoomUnAssignWithMiwaUpd: { success: true },
};
/**
 * Spying on the prototype catches the requests of all instances, whichever service creates them.
 */
const client = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
/**
 * Returns whole calls, so [0][1] holds the parameters of the first one.
 */
const sent = (procedure: string) => client.mock.calls.filter(([name]) => name === procedure);
/**
 * Further arguments are dropped, which lets the tests compare title and message alone.
 */
const alerts = () => jest.mocked(systemAlert).mock.calls.map(([title, message]) => [title, message]);

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * A timer runs after the promise callbacks that are queued, including those they queue in turn, so
 * one pass settles a whole chain of mocked requests. It doesn't settle a promise that the test
 * still holds back.
 */
const pass = () => act(() => new Promise((then) => setTimeout(then)));

/**
 * Opens the step with the given replies laid over the usual ones, and returns it once its first
 * requests have settled.
 */
async function openStep(replies: Record<string, Reply> = {}) {
  jest.clearAllMocks();
  // A procedure that is in neither table resolves to undefined, so a test has to name the replies
  // it depends on.
  client.mockImplementation(async (procedure) => {
    const reply = { ...USUAL, ...replies }[procedure];
    if (reply === 'lost') throw new Error('The request failed. Please check your Internet connection.');
    return reply as never;
  });
  // The previous test left the same member signed in, hence the logout before the login.
  store.dispatch(UserActions.logout());
  store.dispatch(UserActions.loginSuccess(OWN_ID));
  store.dispatch(
    UserActions.getCustomerProfile({
      CUSTOMERPROFILE: { CustomerID: OWN_ID, CustomerName: 'Aisha [Rahman]', ICPassportNo: 'P1' },
    }),
  );
  // The stay and the request to refresh must be in the store before the hooks render, as their
  // first run reads from there.
  openStay(store.dispatch, stay);
  store.dispatch(CheckinActions.setRefreshPage(true));
  // Both hooks live in one component, as on the screen. The spread puts proceed, merge and the
  // others next to form.
  const step = renderHook(() => ({ form: useGuests(), ...useProceed() }), { wrapper });
  await pass();
  return step;
}

it('registers the member and goes on with a room', async () => {
  const { result } = await openStep();
  expect(result.current.form.guests[0]).toMatchObject({ first_name: 'Aisha', last_name: 'Rahman' });
  act(() => result.current.proceed());
  await pass();
  expect(goTo).toHaveBeenCalledTimes(1);
  expect(store.getState().checkin).toMatchObject({
    isRoomAvailable: true,
    assignedRoomData: { RoomNo: '1201' },
  });
});

it('doesn’t let a member check in another guest’s booking', async () => {
  // The hotel has guest 7 as the main guest, while 10045821 is signed in. The alert comes on
  // opening, before anything is pressed.
  const rows = [{ GuestType: 'MG', KRXNumber: '7', ContactNumber: '' }];
  await openStep({ GetGuestInfo: { success: true, result: rows } });
  expect(store.getState().checkin.isMainGuest).toBe(false);
  expect(alerts()).toEqual([['Ineligible for check-in', expect.stringContaining('service desk')]]);
});

// A refusal and a lost reply are told apart: after the first the member counts as the main guest
// and no alert appears, after the second isMainGuest stays false and one alert is shown.
it.each([
  ['takes the member for the main guest when the hotel has no guests', { success: false }, true],
  ['waits while nobody knows whom the hotel has registered', 'lost' as const, false],
])('%s', async (_, reply, isMainGuest) => {
  await openStep({ GetGuestInfo: reply });
  expect(store.getState().checkin.isMainGuest).toBe(isMainGuest);
  expect(alerts()).toHaveLength(isMainGuest ? 0 : 1);
});

// No room is free in either case, so the fee decides. With '0' the guest goes on without a room,
// with '9' the hotel's message is shown and the step stays open.
it.each([
  ['goes on when nothing is to be paid', '0', 1, []],
  ['stays when something is to be paid', '9', 0, [['', 'Sold out']]],
])('without a free room %s', async (_, amount, opened, told) => {
  const { result } = await openStep({
    GetHotelTaxInfo: fee(amount),
    GetRoomAvailablility: { success: false, msg: 'Sold out' },
  });
  act(() => result.current.proceed());
  await pass();
  expect(goTo).toHaveBeenCalledTimes(opened);
  expect(alerts()).toEqual(told);
  expect(store.getState().checkin.isRoomAvailable).toBe(false);
});

it('lets the guest try again after a lost connection, with what was typed', async () => {
  const { result } = await openStep({ UpdateGuestInfo: 'lost' });
  act(() => result.current.form.changeMobile(0, '12 555 0199'));
  act(() => result.current.proceed());
  await pass();
  expect(alerts()).toHaveLength(1);
  expect(result.current).toMatchObject({ isBusy: false, form: { needsMainGuest: false } });
  // The spaces of '12 555 0199' are gone, and the failed request hasn't brought the old number
  // back.
  expect(result.current.form.guests[0].mobile_number).toBe('125550199');
  expect(store.getState().checkin.isMainGuest).toBe(true);
});

it('asks for another main guest when the hotel refuses the member', async () => {
  const { result } = await openStep({ UpdateGuestInfo: { success: false, msg: 'Someone else, please' } });
  act(() => result.current.proceed());
  await pass();
  expect(alerts()).toEqual([['', 'Someone else, please']]);
  // A refusal by the hotel opens the search for another main guest, unlike the lost connection
  // above.
  expect(result.current.form.needsMainGuest).toBe(true);
  expect(store.getState().checkin.isMainGuest).toBe(false);
});

it('lets the member be named again after a refusal that had another reason', async () => {
  const { result } = await openStep({ UpdateGuestInfo: { success: false, msg: 'Too early' } });
  act(() => result.current.proceed());
  await pass();
  // No reply to a member lookup is set up here, so the name can only come from the profile in the
  // store. The one alert is still that of the refusal.
  act(() => result.current.form.search(0, OWN_ID));
  await pass();
  expect(alerts()).toEqual([['', 'Too early']]);
  expect(result.current.form).toMatchObject({ hasMainGuest: true, guests: [{ first_name: 'Aisha' }, {}] });
});

it('keeps the main guest who was named after the hotel had refused the member', async () => {
  const detail = { CUSTOMERPROFILE: { CustomerName: 'Hana [Sato]', ICPassportNo: 'P2' } };
  const { result } = await openStep({
    UpdateGuestInfo: { success: false },
    nodeGetMemberDetailHome: { success: true, result: detail },
  });
  act(() => result.current.proceed());
  await pass();
  act(() => result.current.form.search(0, '7'));
  await pass();
  // As on the way back from the summary.
  act(() => void store.dispatch(CheckinActions.setRefreshPage(true)));
  // The usual reply still names the member as the main guest, so a refresh that took it over would
  // drop Hana.
  await pass();
  expect(result.current.form).toMatchObject({ needsMainGuest: true, guests: [{ first_name: 'Hana' }, {}] });
  expect(store.getState().checkin.isMainGuest).toBe(true);
});

it('keeps the main guest whom a member with another room has named', async () => {
  const detail = { CUSTOMERPROFILE: { CustomerName: 'Hana [Sato]', ICPassportNo: 'P2' } };
  const { result } = await openStep({
    CheckMainGuestCheckedIn: { success: true, result: { isCheckedIn: true } },
    nodeGetMemberDetailHome: { success: true, result: detail },
  });
  // False right after opening, as the member already has another room.
  expect(store.getState().checkin.isMainGuest).toBe(false);
  act(() => result.current.form.search(0, OWN_ID));
  // There is no pass before this check: the member's own number is turned down at once, without
  // waiting for a reply.
  expect(alerts()).toEqual([['This guest has already checked-in another room.', expect.anything()]]);

  act(() => result.current.form.search(0, '7'));
  await pass();
  act(() => void store.dispatch(CheckinActions.setRefreshPage(true)));
  await pass();
  expect(result.current.form.guests[0].first_name).toBe('Hana');
  expect(store.getState().checkin.isMainGuest).toBe(true);
});

it('merges stays, and undoes it when the guest wants them apart after all', async () => {
  const { result } = await openStep({
    GetMultiNightInfo: { success: true, result: [folio('3100001'), folio('3100002')] },
  });
  // Each answer begins with proceed, which is what brings up the offer.
  const answer = async (isWanted: boolean) => {
    act(() => result.current.proceed());
    await pass();
    act(() => void (isWanted ? result.current.merge() : result.current.keepApart()));
    await pass();
  };
  await answer(true);
  // The folios are joined by a comma in the order of the reply.
  expect(sent('MultiNightRoomAssignmentWithUpdateMIWA')[0][1]).toMatchObject({
    reservationNoList: '3100001,3100002',
  });
  // Merged stays have a fee request of their own, so the one for a single stay must not go out.
  expect(sent('GetHotelTaxInfo')).toEqual([]);

  await answer(false);
  // The break has to name the same folios as the merge. After it the single stay's fee is asked
  // for once, and the stored list is empty.
  expect(sent('BreakMultiNight')[0][1]).toMatchObject({ reservationNoList: '3100001,3100002' });
  expect(sent('GetHotelTaxInfo')).toHaveLength(1);
  expect(store.getState().checkin.reservationNoList).toBe('');
});

it('undoes a merge of an earlier visit when the guest wants the stays apart', async () => {
  const { result } = await openStep({
    GetMultiNightInfo: { success: true, code: 982, result: [folio('3100001'), folio('3100002')] },
  });
  act(() => result.current.proceed());
  await pass();
  // Nothing was merged in this visit, so the need for a break has to come from the hotel's reply.
  act(() => void result.current.keepApart());
  await pass();
  expect(sent('BreakMultiNight')).toHaveLength(1);
  expect(sent('GetMultiNightHotelTaxInfo')).toEqual([]);
});

it('doesn’t register a sharer whom nobody knows', async () => {
  const { result } = await openStep({ nodeGetMemberDetailHome: { success: false } });
  act(() => result.current.form.search(1, '7'));
  await pass();
  act(() => result.current.proceed());
  await pass();
  // The same alert twice: once from the search, and once from proceed while the unknown number is
  // still in the row.
  expect(alerts()).toEqual(Array(2).fill(['Invalid Membership ID', 'Please enter a valid membership ID']));
  expect(sent('UpdateGuestInfo')).toEqual([]);

  // Emptying the row is enough to go on, without another search.
  act(() => result.current.form.clear(1));
  act(() => result.current.proceed());
  await pass();
  expect(sent('UpdateGuestInfo')).toHaveLength(1);
});

it('leaves a sharer out who was taken out while the hotel was asked for the guests', async () => {
  // Takes the resolver of the promise below, which keeps the hotel's reply open until the test
  // calls it.
  let tell = (_: object) => {};
  const rows = ['MG', 'TW'].map((GuestType) => ({ GuestType, KRXNumber: GuestType === 'MG' ? OWN_ID : '7' }));
  const { result } = await openStep({ GetGuestInfo: new Promise<object>((resolve) => (tell = resolve)) });
  // The sharer is taken out between the question and its reply. The reply still lists guest 7, who
  // must neither return to the row nor be looked up.
  act(() => result.current.form.clear(1));
  tell({ success: true, result: rows });
  await pass();
  expect(result.current.form).toMatchObject({
    hasMainGuest: true,
    guests: [{ user_id: OWN_ID }, { user_id: '' }],
  });
  expect(sent('nodeGetMemberDetailHome')).toEqual([]);
});

it('gives the room of a guest who has left back before the next search, and keeps the next one', async () => {
  let assign = (_: object) => {};
  // Both searches get this one promise. Once it is resolved, the second search is answered without
  // a further wait.
  const room = new Promise<object>((resolve) => {
    assign = resolve;
  });
  const first = await openStep({ RoomSearchAndAssignWithMiwaUpd: room });
  act(() => first.result.current.proceed());
  await pass();
  // The guest leaves while the room is still being assigned, so at this moment there is no room
  // yet to give back.
  act(() => first.result.current.leave());
  first.unmount();
  // A fresh hook shares no component state with the first, yet its search has to wait until the
  // first room is returned.
  const second = renderHook(() => useProceed(), { wrapper });
  act(() => second.result.current.proceed());
  await pass();
  assign({ success: true, result: { RoomNo: ['1201'] } });
  await pass();
  // The call belongs to the second visit: the late room must not lead on a guest who has left.
  expect(goTo).toHaveBeenCalledTimes(1);
  // The pattern fits assigning and giving back alike, so the order of the two can be compared.
  const rooms = client.mock.calls.map(([procedure]) => procedure).filter((name) => /Room.*Assign/.test(name));
  expect(rooms).toEqual([
    'RoomSearchAndAssignWithMiwaUpd',
    'RoomUnAssignWithMiwaUpd',
    'RoomSearchAndAssignWithMiwaUpd',
  ]);
});

it('gives a room back that the summary has left assigned', async () => {
  const { result } = await openStep();
  act(() => result.current.proceed());
  await pass();
  act(() => result.current.leave());
  await pass();
  expect(sent('RoomUnAssignWithMiwaUpd')).toHaveLength(1);
});

it('leads guests who have paid back to their room, though the hotel is full', async () => {
  const { result } = await openStep({
    GetMultiNightInfo: { success: true, code: 982, result: [folio('3100001'), folio('3100002')] },
    GetRoomAvailablility: { success: false, msg: 'Sold out' },
  });
  // Noted before proceed, which then has to skip both the merge offer and the answer that the
  // hotel is full.
  act(() => notePayment(store.dispatch, stay, 'paid'));
  act(() => result.current.proceed());
  await pass();
  expect(result.current.mergeOffer).toBeUndefined();
  expect(goTo).toHaveBeenCalledTimes(1);
  act(() => result.current.leave());
  await pass();
  // After payment, leaving must undo neither the merge nor the room.
  expect([...sent('BreakMultiNight'), ...sent('RoomUnAssignWithMiwaUpd')]).toEqual([]);
});

it('keeps nothing of the check-in before it', async () => {
  const first = await openStep({
    GetMultiNightInfo: { success: true, result: [folio('3100001'), folio('3100002')] },
  });
  const wish = { SelectGroup: '2', RoomFeatureCode: 'VIE', SpecialRequestCode: 'SRVIE', FeatureDesc: 'View' };
  // A wish of the first stay, which must not turn up as a room feature of the second.
  store.dispatch(CheckinActions.setSpecialRequestData([{ ...wish, Amount: '35.50', Quantity: '5' }]));
  act(() => first.result.current.proceed());
  await pass();
  act(() => void first.result.current.merge());
  await pass();
  first.unmount();

  // openStep isn't used for the second stay, since signing out in between could hide what the
  // first one left behind.
  client.mockClear();
  client.mockImplementation(async (procedure) => USUAL[procedure] as never);
  openStay(store.dispatch, { ...stay, FolioID: '3100009' });
  store.dispatch(CheckinActions.setRefreshPage(true));
  const { result } = renderHook(() => ({ form: useGuests(), ...useProceed() }), { wrapper });
  await pass();
  act(() => result.current.proceed());
  await pass();
  act(() => result.current.leave());
  await pass();

  expect(sent('RoomSearchAndAssignWithMiwaUpd')[0][1]).toMatchObject({
    reservationNo: '3100009',
    roomFeatureList: '',
  });
  const asked = client.mock.calls.map(([procedure]) => procedure);
  // Asking for stays to merge is fine, but a MultiNight break or fee would mean that the first
  // merge is still remembered.
  expect(asked.filter((procedure) => procedure.includes('MultiNight'))).toEqual(['GetMultiNightInfo']);
  // Searches the parameters of all requests for the folios 3100001 and 3100002, whichever
  // procedure they went to.
  expect(client.mock.calls.map(([, params]) => JSON.stringify(params)).join()).not.toMatch(/310000[12]/);
});
