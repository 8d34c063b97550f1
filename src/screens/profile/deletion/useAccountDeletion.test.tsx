/*
 * Drives the deletion hook through its dialog props, as the screen would, and checks both the
 * dialog's state and what is left in the store and the credential cache. The service's answers are
 * mocked at the request method, so the code between hook and request runs as well. Each test signs
 * in and opens the dialog first, then sets the answer and confirms.
 */
import { act, renderHook } from '@testing-library/react-native';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { Miwa } from '../../../platform/roomLock/miwa';
import { CredentialCache } from '../../../services/credentialCache';
import { storeRoom } from '../../../services/hotelSystem/storedRoom';
import type { CheckedInRoomData } from '../../../store/checkinRecords';
import { HomeActions } from '../../../store/homeSlice';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { useAccountDeletion } from './useAccountDeletion';

/**
 * Spied on the prototype, so that it catches requests from whichever instance the services create.
 */
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');

/**
 * Returns a getter, because each render of the hook makes a new dialog object; one kept from
 * before would show old state. The stored login method serves as the trace by which the tests see
 * whether the member was forgotten.
 */
async function openDialog() {
  store.dispatch(UserActions.loginSuccess('10045821'));
  await CredentialCache.setLastLoginMethod('email');
  const { result } = renderHook(useAccountDeletion);
  act(() => result.current.open());
  return () => result.current.dialog;
}

// Stands outside the test that uses fake timers, so real ones return even if that test fails.
afterEach(() => jest.useRealTimers());

it('forgets the member as soon as the account is gone, and signs out on OK', async () => {
  // Differs from the 'MYR' expected at the end, which proves that signing out resets the home
  // state.
  store.dispatch(HomeActions.setCurrencyCode('SGD', '2', '3.3', '1', '2'));
  const dialog = await openDialog();
  store.dispatch(UserActions.updateSessionId('s-1'));
  // The room number is stored as the text '1204', while the key is expected to be deleted by the
  // number 1204.
  await storeRoom('10045821', { FolioID: '1', RoomNo: '1204' } as CheckedInRoomData);
  const deleteKey = jest.spyOn(Miwa, 'delSelectedKey').mockResolvedValue(undefined);
  send.mockResolvedValue({ success: true, msg: 'Deleted' });
  await act(() => dialog().onPressConfirmDelete());
  expect(dialog()).toMatchObject({ isLoading: false, result: { msg: 'Deleted' } });
  // Checked before OK is pressed: forgetting belongs to the confirmation, not to leaving.
  expect(await CredentialCache.getLastLoginMethod()).toBeNull();
  expect(deleteKey).toHaveBeenCalledWith(1204);

  await act(() => dialog().onDeleteSuccess());
  const { home, user } = store.getState();
  expect([user.loggedIn, home.dccode]).toEqual([false, 'MYR']);
  expect(send).toHaveBeenLastCalledWith('logout', { loginSessionId: 's-1', sessionId: 's-1' });
});

it('keeps the member after a refusal, and asks again', async () => {
  const dialog = await openDialog();
  send.mockResolvedValue({ success: false, msg: 'You have a booking.' });
  await act(() => dialog().onPressConfirmDelete());
  expect(dialog().result).toMatchObject({ msg: 'You have a booking.' });
  act(() => dialog().onDeleteFailed());
  expect(dialog()).toMatchObject({ visible: true, result: undefined });
  expect(await CredentialCache.getLastLoginMethod()).toBe('email');
});

it('says “failed” after a lost answer only when the account is still there', async () => {
  const dialog = await openDialog();
  // Only the first request fails; those after it succeed, which tells the service layer that the
  // account still exists. So the outcome is a definite failure.
  send.mockRejectedValueOnce(new Error('Internet connection lost')).mockResolvedValue({ success: true });
  await act(() => dialog().onPressConfirmDelete());
  expect(dialog().result).toMatchObject({ success: false, msg: expect.stringContaining('went wrong') });

  jest.useFakeTimers();
  act(() => dialog().onDeleteFailed());
  send.mockRejectedValue(new Error('Internet connection lost'));
  await act(async () => {
    // Not awaited, since the promise can't settle until the faked time moves on in the next line.
    void dialog().onPressConfirmDelete();
    await jest.advanceTimersByTimeAsync(30_000);
  });
  // With no request getting through, nothing is known: the dialog closes without an outcome, and
  // the member stays stored.
  expect(dialog()).toMatchObject({ isLoading: false, visible: false, result: undefined });
  expect(await CredentialCache.getLastLoginMethod()).toBe('email');
});
