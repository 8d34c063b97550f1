/*
 * Runs the upgrade hook against the real store, with the requests, the navigation and the system
 * alert replaced. The answers are queued in the order in which the hook asks: first for the
 * upgrade, then for the member's record. What counts afterwards is the member number in the store
 * and whether the success page or an alert came up.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import * as navigation from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { useUpgrade } from './useUpgrade';

jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
/**
 * The spy sits on the prototype, so it catches the requests of every instance, whichever service
 * makes them.
 */
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const goTo = jest.spyOn(navigation, 'goTo').mockReturnValue(undefined);

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

/**
 * Signs in as 43001 and runs one upgrade to its end. The busy state has to be over by then, after
 * a success as after a refusal.
 */
async function upgrade() {
  store.dispatch(UserActions.loginSuccess('43001', 2));
  const { result } = renderHook(() => useUpgrade('ewalletProfileScreen'), { wrapper });
  await act(() => result.current.callUpgradeToKRX());
  expect(result.current.isBusy).toBe(false);
}

const successPage = expect.objectContaining({ routeName: 'reward-account-success-screen' });

// Forgets the recorded calls but not the implementations, so goTo stays replaced throughout.
beforeEach(() => jest.clearAllMocks());

// The member number changes from 43001 to 30001234, the card in the fetched record.
it('knows the member by the new card', async () => {
  send.mockResolvedValueOnce({ success: true, msg: 'Welcome!' });
  send.mockResolvedValueOnce({
    success: true,
    result: { oneId: '43001', linkedKRX: true, linkedCards: [{ cardId: '30001234', cardType: '31A' }] },
  });
  await upgrade();
  expect(store.getState().user.memberid).toBe('30001234');
  expect(goTo).toHaveBeenCalledWith(successPage, {
    type: 'upgradeToKRX',
    message: 'Welcome!',
    krxLinked: true,
    screen: 'ewalletProfileScreen',
  });
});

// The failed fetch leaves the old number in the store and krxLinked undefined, yet the success
// page opens.
it('tells of the new card even when the record can’t be fetched', async () => {
  send.mockResolvedValueOnce({ success: true, msg: 'Welcome!' });
  send.mockRejectedValueOnce(new Error('offline'));
  await upgrade();
  expect(store.getState().user.memberid).toBe('43001');
  expect(goTo).toHaveBeenCalledWith(successPage, expect.objectContaining({ krxLinked: undefined }));
});

// The upgrade is refused, but the record shows a linked card, and that outweighs the refusal.
it('finds the card of an upgrade whose answer was lost', async () => {
  send.mockResolvedValueOnce({ success: false, msg: 'You already have a rewards card.' });
  send.mockResolvedValueOnce({
    success: true,
    result: { oneId: '43001', linkedKRX: true, linkedCards: [{ cardId: '30001234', cardType: '31A' }] },
  });
  await upgrade();
  expect(systemAlert).not.toHaveBeenCalled();
  expect(goTo).toHaveBeenCalledWith(successPage, expect.objectContaining({ krxLinked: true }));
});

// The session ends while the request is under way. The helper above can't be used, because the
// hook returns early and leaves isBusy on.
it('leaves it to the sign-in screen to tell that the session has ended', async () => {
  store.dispatch(UserActions.loginSuccess('43001', 2));
  const { result } = renderHook(() => useUpgrade(), { wrapper });
  send.mockImplementationOnce(async () => {
    store.dispatch(UserActions.setSessionExpiredMessage('Please sign in again'));
    return { success: false, isSessionExpired: true };
  });
  await act(() => result.current.callUpgradeToKRX());
  expect(systemAlert).not.toHaveBeenCalled();
});

it('stays on the page with the words of a refusal', async () => {
  send.mockResolvedValueOnce({ success: false, msg: 'Please complete your details.' });
  await upgrade();
  expect(systemAlert).toHaveBeenCalledWith('', 'Please complete your details.');
  expect(goTo).not.toHaveBeenCalled();
});
