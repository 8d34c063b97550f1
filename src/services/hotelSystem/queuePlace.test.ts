import { systemAlert } from '../../platform/systemAlert';
import type { CheckedInRoomData } from '../../store/checkinRecords';
import { DigitalKeyActions } from '../../store/digitalKeySlice';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { noteLeaving, tellLostPlace } from './queuePlace';

jest.mock('../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

const reservation = {
  PropertyCode: '8',
  FolioID: '3100001',
  BookingDateTime: '',
  CheckInDateTime: '2026-12-25T15:00:00',
  CheckOutDateTime: '2026-12-27T11:00:00',
  RoomType: 'SUP',
};

it('tells a guest once that the app was closed while they paid to be early', async () => {
  const signIn = () => store.dispatch(UserActions.loginSuccess('10045821', ''));
  signIn();
  await noteLeaving(reservation);
  await tellLostPlace();
  // They weren't waiting.
  expect(systemAlert).not.toHaveBeenCalled();

  const { checkInStatus } = store.getState().digitalKey;
  store.dispatch(DigitalKeyActions.setCheckinRoomDataDk(reservation as unknown as CheckedInRoomData));
  store.dispatch(DigitalKeyActions.setCheckInStatus({ ...checkInStatus, isRequestedAutoCheckIn: true }));
  await noteLeaving(reservation);
  store.dispatch(UserActions.logout());
  signIn();
  await tellLostPlace();
  await tellLostPlace();
  expect(systemAlert).toHaveBeenCalledTimes(1);
  expect(systemAlert).toHaveBeenCalledWith('Brennock Hotel', expect.anything(), expect.anything());
});
