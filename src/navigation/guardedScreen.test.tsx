/*
 * Draws the real home stack with two mocked screens, one of which throws while `isBroken` is set,
 * and follows the fallback that takes its place. The flag is read at each drawing, so a test can
 * mend the screen between two presses.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import '../i18n/i18n';
import { ErrorLogService } from '../services/errorLog';
import { pause } from '../utils/waiting/pause';
import { goTo, navigationRef } from './goTo';
import { HOME_STACK_NAV } from './routes';
import { HomeStackNavigator } from './stackNavigators';

let isBroken = true;

function mockInbox() {
  if (isBroken) throw new TypeError('title.trim is not a function');
  return <Text>Inbox</Text>;
}
function mockPage(text: string) {
  return () => <Text>{text}</Text>;
}

// Jest lifts this call above the imports and lets its factory use outside names only when they
// begin with `mock`.
jest.mock('./screens', () => ({
  HomeScreen: mockPage('Front page'),
  NotificationScreen: mockInbox,
}));

/** Buttons wait a moment for a second press. */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await act(() => pause(250));
}

beforeEach(() => {
  isBroken = true;
  render(
    <NavigationContainer ref={navigationRef}>
      <HomeStackNavigator />
    </NavigationContainer>,
  );
});

it('keeps an error within its screen, reports it, and offers another try and the way back', async () => {
  // React also prints an error that a boundary has caught, which would fill the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  const logError = jest.spyOn(ErrorLogService, 'logError').mockResolvedValue();
  act(() => goTo(HOME_STACK_NAV.notificationScreen));
  expect(logError).toHaveBeenCalledWith('notification-screen: TypeError: title.trim is not a function');
  await press('Back');
  expect(screen.getByText('Front page')).toBeOnTheScreen();

  act(() => goTo(HOME_STACK_NAV.notificationScreen));
  // Mended only after the page has failed again, so the inbox can appear only through Retry.
  isBroken = false;
  await press('Retry');
  expect(screen.getByText('Inbox')).toBeOnTheScreen();
});
