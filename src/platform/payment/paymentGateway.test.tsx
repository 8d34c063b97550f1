/*
 * Tests what payment screens use: the check of a request before the gateway opens, the reading of
 * amounts, and how `IPay` takes and gives up the events. `gatewayPages` is replaced by a mock that
 * keeps one listener in `mockListener`; the tests call it to play the gateway, and find it
 * undefined once the bridge has left.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { goTo, navigationRef } from '../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../navigation/routes';
import { openGateway } from './gatewayPages';
import type { GatewayListener } from './gatewayPages.types';
import { IPay, Pay, type PaymentHandlers, type PaymentRequest, readGatewayAmount } from './paymentGateway';

/**
 * The name must begin with `mock`, or Jest refuses its use inside the factory below.
 */
let mockListener: GatewayListener | undefined;
jest.mock('./gatewayPages', () => ({
  openGateway: jest.fn(() => 'opened'),
  listenToGateway: (listener: GatewayListener) => {
    mockListener = listener;
  },
  leaveGateway: (listener: GatewayListener) => {
    // As in the real module, a bridge that leaves late can't remove the listener of its successor.
    if (mockListener === listener) mockListener = undefined;
  },
}));

const makeHandlers = () => ({
  successNotify: jest.fn(),
  failedNotify: jest.fn(),
  cancelNotify: jest.fn(),
  unclearNotify: jest.fn(),
});

const request: PaymentRequest = {
  merchantCode: 'M1',
  referenceNo: '12345678AD',
  amount: '100.00',
  currency: 'MYR',
  productDescription: 'Mobile',
  userName: '10045821',
  userEmail: 'guest@example.com',
  country: 'MY',
  backendUrl: 'https://engine.test/paid',
};

it('opens the gateway with a complete request only, and names what is missing', () => {
  expect(Pay(request)).toBe('opened');
  expect(openGateway).toHaveBeenCalledWith(request);

  expect(Pay({ ...request, backendUrl: '' })).toEqual({ backendUrl: '`backendUrl` is required' });
  // `request` holds just the required fields, in the order in which they are checked, so its keys
  // serve as the expected list.
  expect(Object.keys(Pay({} as PaymentRequest) as object)).toEqual(Object.keys(request));
  expect(openGateway).toHaveBeenCalledTimes(1);
});

// `%2C` is an encoded comma: `1%2C234.50` becomes `1,234.50` and then 1234.5. The sign in `100%`
// begins no code, so it stays, and `parseFloat` stops before it.
it.each([
  ['1%2C234.50', 1234.5],
  ['1%2C234%2C567.00', 1234567],
  ['250.00', 250],
  ['', Number.NaN],
  [undefined, Number.NaN],
  ['100%', 100],
])('reads the amount %p as %p', (text, amount) => {
  // `toBe` compares with `Object.is`, by which NaN equals NaN.
  expect(readGatewayAmount(text)).toBe(amount);
});

it('tells the screen that pays, behind its loader too, until it closes', () => {
  const handlers = makeHandlers();
  let setIsLoading = (_isLoading: boolean) => {};
  function Paying({ next = handlers }: { next?: PaymentHandlers }) {
    const [isLoading, set] = useState(false);
    // Hands the setter out, so that the test can switch the loader on from outside.
    setIsLoading = set;
    return isLoading ? <Text>Loading</Text> : <IPay {...next} />;
  }
  const Stack = createNativeStackNavigator();
  const { bookingTab, summaryTab } = BOOKING_STACK_NAV;
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={bookingTab.routeName}>{() => <Text>Categories</Text>}</Stack.Screen>
        <Stack.Screen name={summaryTab.routeName}>{() => <Paying />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => goTo(summaryTab));
  // This unmounts `IPay` while its screen stays open. Inside a navigation container the effect has
  // no cleanup, so the listener must survive.
  act(() => setIsLoading(true));
  expect(screen.getByText('Loading')).toBeOnTheScreen();
  mockListener?.('ipay88:canceled', { error: 'Cancel' });
  expect(handlers.cancelNotify).toHaveBeenCalledWith({ error: 'Cancel' });

  // The change of navigation state, not an unmount, makes the bridge leave.
  act(() => goTo(bookingTab));
  expect(mockListener).toBeUndefined();
});

it('gives the events to the bridge that was placed last', () => {
  const [first, second] = [makeHandlers(), makeHandlers()];
  // No navigation container here, so each bridge gives up its listener when it unmounts.
  render(<IPay {...first} />);
  const { unmount } = render(<IPay {...second} />);
  mockListener?.('ipay88:success', {});
  expect(first.successNotify).not.toHaveBeenCalled();
  expect(second.successNotify).toHaveBeenCalledTimes(1);
  unmount();
  expect(mockListener).toBeUndefined();
});
