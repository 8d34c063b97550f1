/*
 * Presses both buttons of the warning against the real store and a fake engine whose removal call
 * fails. Cancelling must not go on; proceeding must forget the cart at once, yet name the old one
 * to the engine.
 */
import { renderHook } from '@testing-library/react-native';
import { systemAlert } from '../platform/systemAlert';
import { HomeActions } from '../store/homeSlice';
import { store } from '../store/store';
import { engine } from './fakeEngine';
import { useClearedCart } from './useClearedCart';

jest.mock('../api/platformClient', () => jest.requireActual('./fakeEngine'));
jest.mock('../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

it('names a cleared cart no more, though the engine’s answer gets lost', async () => {
  store.dispatch(HomeActions.updateOcSession('77', 'Mob.1', 'SIGNATURE', '3', 'C', '196'));
  store.dispatch(HomeActions.passOtcid('801', '800', '10.0.0.1'));
  engine.reset({ LogOutRemoveTempCart: new Error('lost') });
  const goOn = jest.fn();
  renderHook(() => useClearedCart()).result.current(goOn);
  const [cancel, proceed] = jest.mocked(systemAlert).mock.calls[0][2] ?? [];
  // The cancel button has no handler, so the optional call does nothing.
  cancel.onPress?.();
  expect(goOn).not.toHaveBeenCalled();
  proceed.onPress?.();
  expect(goOn).toHaveBeenCalled();
  expect(store.getState().home).toMatchObject({
    otcid: '',
    ipsession: expect.not.stringMatching(/^Mob\.1$/),
  });
  // Lets the removal call, which nobody awaits, reach the fake engine before its record is read.
  await new Promise(setImmediate);
  expect(engine.recordOf('LogOutRemoveTempCart')).toMatchObject({ otcid: '800', device_id: 'Mob.1' });
});
