/*
 * Checks how the cart is left, by calling the handler that the hook returns and by pressing a
 * captured phone back button. Navigation, the cart and the alert are mocked, so each test reads
 * the outcome from which mock was called and with what.
 */
import { renderHook } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { startNewCart } from '../../../booking/cart';
import { resetBookingStack } from '../../../navigation/bookingStack';
import { goBack } from '../../../navigation/goTo';
import type { SummaryParams } from '../params';
import { useWayBack } from './useWayBack';

// The step is reduced to its route name, so an expected step can be written as a plain string.
jest.mock('../../../navigation/bookingStack', () => ({
  bookingStep: ({ routeName }: { routeName: string }) => routeName,
  resetBookingStack: jest.fn(),
}));
jest.mock('../../../navigation/goTo', () => ({ goBack: jest.fn() }));
jest.mock('../../../booking/cart', () => ({ startNewCart: jest.fn() }));
/**
 * Jest lifts the mock factories above this line and lets them use outer variables only when their
 * names begin with "mock".
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => () => void) => {
    const { useEffect } = jest.requireActual('react');
    // When the flag turns false, the effect runs again without subscribing, and React first calls
    // the earlier cleanup, as on losing focus.
    useEffect(() => (mockIsFocused ? effect() : undefined), [effect, mockIsFocused]);
  },
}));
const mockShowAlert = jest.fn();
jest.mock('../../../components/dialogs/AlertProvider', () => ({ useAlert: () => mockShowAlert }));

beforeEach(() => jest.clearAllMocks());

const open = (params: SummaryParams, state = {}) =>
  renderHook(() => useWayBack(params, { isPending: false, isBusy: false, ...state }));

// A stay resets to the calendar step, while a show has a type and resets with no argument, which
// is recorded as an empty list.
it.each([
  ['a stay', {}, ['calendar-tab']],
  ['a show', { type: 'SH' }, []],
] as [string, SummaryParams, string[]][])('leads from %s to where that began', (_, params, steps) => {
  open(params).result.current();
  expect(jest.mocked(resetBookingStack).mock.calls).toEqual([steps]);
});

it('leads back from a look at the cart', () => {
  open({ isFromAvatarDropDown: true }, { isPending: true }).result.current();
  expect(goBack).toHaveBeenCalled();
  expect(resetBookingStack).not.toHaveBeenCalled();
});

it.each([
  ['a cart that waits for its payment', {}, { isPending: true }],
  ['a complimentary stay', { isComp: true }, {}],
])('warns first with %s, and then starts a new cart', (_, params, state) => {
  open(params, state).result.current();
  expect(mockShowAlert.mock.lastCall[0]).toContain('Your cart will be clear');
  expect(resetBookingStack).not.toHaveBeenCalled();
  // The third argument is the alert's close handler; until it runs, nothing may have been reset.
  mockShowAlert.mock.lastCall[2]();
  expect(startNewCart).toHaveBeenCalled();
  expect(resetBookingStack).toHaveBeenCalledWith('calendar-tab');
});

it('takes the back button of phones while it is in front, and stays while a payment is asked for', () => {
  let takePress: (() => unknown) | undefined;
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    takePress = listener as () => unknown;
    return {
      remove: () => {
        takePress = undefined;
      },
    };
  });
  const cart = open({}, { isBusy: true });
  // True tells React Native that the press was handled, so its default action doesn't follow, even
  // though a busy cart ignores the press.
  expect(takePress?.()).toBe(true);
  expect(resetBookingStack).not.toHaveBeenCalled();

  mockIsFocused = false;
  cart.rerender({});
  expect(takePress).toBeUndefined();
});
