/*
 * Checks that the reminder ignores a press made as soon as it appears and takes one made 500 ms
 * later, with fake timers in place of the wait.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import '../../../i18n/i18n';
import { MyKadReminder } from './MyKadReminder';

it('isn’t answered by the second press of a double tap', () => {
  jest.useFakeTimers();
  const openPark = jest.fn();
  render(<MyKadReminder onCancel={jest.fn()} onConfirm={openPark} />);
  const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  confirm();
  expect(openPark).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(500));
  confirm();
  expect(openPark).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
