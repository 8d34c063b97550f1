/*
 * Checks the buttons against Jest's fake clock, so that the debounce can be stepped through to the
 * millisecond. `press` finds a button by its visible text and `pass` moves the clock; a test that
 * expects a delayed call needs both. The cases cover bursts, closed pages, loading and disabled
 * buttons, automation ids and the booking bar's quiet period.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BottomBookingButton } from '../frames/BottomBookingButton';
import { ActionButton } from './ActionButton';
import { ActionButtonV2 } from './ActionButtonV2';
import { LinkButton } from './LinkButton';
import { RadioButton } from './RadioButton';
import { ThemedLinkButton } from './ThemedLinkButton';

// Must happen before a test renders and presses, or the timers would be set on the real clock,
// which `pass` can't move.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Wrapped in `act` so that updates set off by a timer are rendered before the next expectation.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const press = (name: string | RegExp) => fireEvent.press(screen.getByText(name));

// The presses fall at 0, 100 and 200 ms, and each cancels the wait of the one before. The last
// wait ends at 200 + 200 = 400: at 399 nothing has run yet, at 400 `last` runs once. `first` stays
// uncalled, since both presses made under it were followed by another in time.
it('makes one press of a burst, 200 ms after its last, with the handler given last', () => {
  const first = jest.fn();
  const last = jest.fn();
  render(<ActionButtonV2 buttonText="Continue" onPress={first} />);
  press('Continue');
  pass(100);
  press('Continue');
  screen.rerender(<ActionButtonV2 buttonText="Continue" onPress={last} />);
  pass(100);
  press('Continue');
  pass(199);
  expect(last).not.toHaveBeenCalled();
  pass(1);
  expect(last).toHaveBeenCalledTimes(1);
  expect(first).not.toHaveBeenCalled();
});

it('still makes a press whose button has left the screen', () => {
  const onPress = jest.fn();
  render(<ActionButtonV2 buttonText="Continue" onPress={onPress} />);
  press('Continue');
  screen.unmount();
  pass(200);
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('drops a press whose page has closed, and makes one whose page lies beneath another', () => {
  const onPress = jest.fn();
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  const Page = () => <ActionButtonV2 buttonText="Pay" onPress={onPress} />;
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="first">{() => null}</Stack.Screen>
        <Stack.Screen name="payment" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // `act` lets the navigator finish rendering the new stack before the next press or clock step.
  const go = (step: Parameters<typeof navigation.dispatch>[0]) => act(() => navigation.dispatch(step));
  go(StackActions.push('payment'));
  press('Pay');
  // The payment page now lies beneath another but is still in the stack, so its waiting press
  // counts.
  go(StackActions.push('first'));
  pass(200);
  expect(onPress).toHaveBeenCalledTimes(1);
  go(StackActions.pop());
  press('Pay');
  // This pop removes the payment page itself before the 200 ms are over, so the count has to stay
  // at 1.
  go(StackActions.pop());
  pass(200);
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('takes no press while loading', () => {
  const onPress = jest.fn();
  render(<ActionButtonV2 buttonText="Continue" isLoading onPress={onPress} />);
  expect(screen.queryByText('Continue')).toBeNull();
  // Found by role, as the loading button no longer shows its text.
  fireEvent.press(screen.getByRole('button'));
  // Without this wait the test would prove nothing: a press that was wrongly taken would still be
  // waiting.
  pass(200);
  expect(onPress).not.toHaveBeenCalled();
});

// The clock isn't moved at all, so both calls have to come straight from the presses.
it('lets a link act on each press without debounce', () => {
  const onPress = jest.fn();
  render(<ThemedLinkButton buttonText="Sign in" noDebounce onPress={onPress} />);
  press('Sign in');
  press('Sign in');
  expect(onPress).toHaveBeenCalledTimes(2);
});

it.each([
  ['disabled', 0],
  ['manualdisabled', 1],
])('greys out an older button that is %s', (flag, presses) => {
  const onPress = jest.fn();
  // The computed key sets whichever flag the row names.
  const props = { buttonText: 'Book', onPress, [flag]: true };
  render(<ActionButton {...props} />);
  // The pattern allows for other text around the label; the plain string used for `LinkButton`
  // must match the whole text.
  press(/Book/);
  expect(onPress).toHaveBeenCalledTimes(presses);

  // Both buttons share the mock. Without clearing it, the second `manualdisabled` count would be 2
  // instead of 1.
  onPress.mockClear();
  render(<LinkButton {...props} />);
  press('Book');
  expect(onPress).toHaveBeenCalledTimes(presses);
});

it('carries the automation ids that test drivers look for', () => {
  render(
    <>
      <ActionButton buttonText="View All" onPress={jest.fn()} automationID="_CarousalSectionviewall" />
      <RadioButton label="1 room" />
    </>,
  );
  const id = 'com.orvanta.brisol.ActionButton.TouchableOpacity01_CarousalSectionviewall';
  expect(screen.getByTestId(id)).toBeOnTheScreen();
  // The `false` at the end is the selector's `selected` state.
  expect(screen.getByTestId('com.orvanta.brisol.RadioButton.TouchableOpacity01false')).toBeOnTheScreen();
});

// The gaps between presses are 300 and 600 ms in the first row, 300 and 400 ms in the second. The
// first press books in both; the last one books after 600 ms of quiet but not after 400.
it.each([
  [[0, 300, 900], 2],
  [[0, 300, 700], 1],
])('books on the first press after a quiet period: %j', (times, bookings) => {
  const onPress = jest.fn();
  render(<BottomBookingButton title="Book now" onPress={onPress} />);
  let now = 0;
  for (const time of times) {
    // The rows list moments, not gaps, so the clock moves by the difference: 0, 300 and 600 for
    // the first row.
    pass(time - now);
    now = time;
    press('Book now');
  }
  expect(onPress).toHaveBeenCalledTimes(bookings);
});

it('swallows presses of a disabled booking bar', () => {
  const onPress = jest.fn();
  render(<BottomBookingButton onPress={onPress} disabled />);
  // No title is passed, so this finds the bar by its default text.
  press('Booking');
  expect(onPress).not.toHaveBeenCalled();
});
