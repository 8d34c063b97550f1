/*
 * Follows one button through the change from test id to spoken label, by calling the listener that
 * the id module registered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform } from 'react-native';
import { Images } from '../theme/images';

const ID = 'com.orvanta.brisol.IconButton.TouchableOpacity01Close';

it('lets a control on Android speak its own label once a screen reader is on', () => {
  Platform.OS = 'android';
  const { IconButton } =
    require('../components/buttons/IconButton') as typeof import('../components/buttons/IconButton');
  const close = jest.fn();
  // Builds a new element each time, since React may skip rendering one that it has just drawn.
  const button = () => (
    <IconButton iconImage={Images.closeIconRed} automationID="Close" spokenLabel="Close" onPress={close} />
  );
  render(button());
  fireEvent.press(screen.getByRole('button', { name: ID }));

  const [[event, turn]] = jest.mocked(AccessibilityInfo.addEventListener).mock.calls;
  expect(event).toBe('screenReaderChanged');
  act(() => (turn as unknown as (isOn: boolean) => void)(true));
  // The screen reader's state is a plain variable, not React state, so the label changes only with
  // another render.
  screen.rerender(button());
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(close).toHaveBeenCalledTimes(2);
});
