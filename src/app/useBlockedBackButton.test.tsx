/*
 * Opens the second page of a small stack navigator, presses a simulated back button and expects
 * that page to stay. The fake listener list has to be in place before the first render, as the
 * hook and the navigation both subscribe while they mount.
 */
import { NavigationContainer, StackActions, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { useBlockedBackButton } from './useBlockedBackButton';

/** As Android asks: the latest listener first, until one has taken the press. */
function listenToPhone() {
  // A set keeps the order of insertion, so its reversed copy starts with the newest listener.
  const listeners = new Set<() => unknown>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    const listen = listener as () => unknown;
    listeners.add(listen);
    return { remove: () => listeners.delete(listen) };
  });
  return () => act(() => void [...listeners].reverse().some((listen) => listen()));
}

const Stack = createNativeStackNavigator();

function First() {
  const navigation = useNavigation();
  return <Text onPress={() => navigation.dispatch(StackActions.push('second'))}>go on</Text>;
}
const Second = () => <Text>second page</Text>;

function App({ isStarting }: { isStarting: boolean }) {
  useBlockedBackButton(!isStarting);
  if (isStarting) return <Text>splash</Text>;
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="first" component={First} />
        <Stack.Screen name="second" component={Second} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

it("keeps the page when the phone's back button is pressed", () => {
  const pressBack = listenToPhone();
  // The splash comes first, so that the hook listens before any navigation exists. The rerender
  // then mounts the navigation, and the hook has to subscribe again to be the newest.
  render(<App isStarting />).rerender(<App isStarting={false} />);
  fireEvent.press(screen.getByText('go on'));
  pressBack();
  expect(screen.getByText('second page')).toBeOnTheScreen();
});
