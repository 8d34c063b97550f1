import { Alert, type AlertButton } from 'react-native';
import { systemAlert } from './systemAlert';

it('shows one alert at a time, each after the answer to the one before', () => {
  const shown = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const answer = (call: number) => (shown.mock.calls[call][2] as AlertButton[])[0].onPress?.();
  const onPress = jest.fn(() => systemAlert('Third'));

  systemAlert('First', 'Text', [{ text: 'Go', onPress }]);
  systemAlert('Second', undefined, undefined, { cancelable: true });
  expect(shown.mock.calls.map(([title]) => title)).toEqual(['First']);

  answer(0);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(shown.mock.calls.map(([title]) => title)).toEqual(['First', 'Second']);

  shown.mock.calls[1][3]?.onDismiss?.();
  expect(shown.mock.calls.map(([title]) => title)).toEqual(['First', 'Second', 'Third']);
});
