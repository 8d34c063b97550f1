/*
 * Tests the queue behind the phone's alerts with `Alert.alert` replaced by a spy, so nothing opens
 * and a test answers by calling the handlers the spy received. Both tests use the same module
 * state, so the first one answers its last alert too and leaves no alert open for the second.
 */
import { Alert, type AlertButton, AppState, Platform } from 'react-native';
import { systemAlert } from './systemAlert';

/**
 * Read here because the handler is registered once, on import, and `mockReset` or a cleared mock
 * would lose the recorded call.
 */
const [[, changeState]] = jest.mocked(AppState.addEventListener).mock.calls;

it('shows one alert at a time, each after the answer to the one before', () => {
  const shown = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const answer = (call: number) => (shown.mock.calls[call][2] as AlertButton[])[0].onPress?.();
  // Asks for an alert from inside an answer: 'Second' is already open by then, so 'Third' has to
  // wait.
  const onPress = jest.fn(() => systemAlert('Third'));

  systemAlert('First', 'Text', [{ text: 'Go', onPress }]);
  systemAlert('Second', undefined, undefined, { cancelable: true });
  expect(shown.mock.calls.map(([title]) => title)).toEqual(['First']);

  answer(0);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(shown.mock.calls.map(([title]) => title)).toEqual(['First', 'Second']);

  shown.mock.calls[1][3]?.onDismiss?.();
  expect(shown.mock.calls.map(([title]) => title)).toEqual(['First', 'Second', 'Third']);
  answer(2);
});

it('shows an alert again on Android, which may have lost it in the background', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const shown = jest.spyOn(Alert, 'alert').mockReset();
  const press = (call: number) => (shown.mock.calls[call][2] as AlertButton[])[0].onPress?.();
  const onPress = jest.fn();
  systemAlert('Failed', undefined, [{ text: 'OK', onPress }]);
  changeState('active');
  expect(shown.mock.calls.map(([title]) => title)).toEqual(['Failed', 'Failed']);

  // Opening it again has closed the first one, if that was there.
  shown.mock.calls[0][3]?.onDismiss?.();
  press(1);
  // A late press on the replaced alert must not count as another answer.
  press(0);
  expect(onPress).toHaveBeenCalledTimes(1);
  changeState('active');
  expect(shown).toHaveBeenCalledTimes(2);
});
