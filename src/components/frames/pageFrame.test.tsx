/*
 * Checks how the page bars leave, share, measure themselves and handle quick taps, and that the
 * language button goes round. Sharing, alerts and safe-area insets are mocked, as is the
 * navigation hook, while the buttons and frames run for real. The mocks are shared by the whole
 * file and keep their call counts from one test to the next unless cleared. The tests with timed
 * presses use fake timers and switch back to real ones before they check.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { shareText } from '../../platform/links/shareText';
import { systemAlert } from '../../platform/systemAlert';
import { ActionButtonV2 } from '../buttons/ActionButtonV2';
import { PageHeader } from './PageHeader';
import { PageTopNavigation } from './PageTopNavigation';
import { TitledPage } from './TitledPage';
import { TopLanguageComponent } from './TopLanguageComponent';

jest.mock('../../platform/links/shareText', () => ({ shareText: jest.fn().mockResolvedValue(undefined) }));
jest.mock('../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
/**
 * Jest lifts `jest.mock` calls above this constant, and lets a factory refer to it because its
 * name starts with `mock`.
 */
const mockNavigation = { goBack: jest.fn(), canGoBack: () => true };
// The rest of the module stays real, since `PageTopNavigation` builds its action with
// `CommonActions`.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Reads the constant when a component renders, not when the module loads, at which time it isn't
  // set yet.
  useNavigation: () => mockNavigation,
}));

const navigation = { dispatch: jest.fn() };

it('goes back unless told otherwise', () => {
  render(<PageTopNavigation label="Cart" navigation={navigation} />);
  fireEvent.press(screen.getByLabelText('Back'));
  expect(navigation.dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: 'GO_BACK' }));
});

it('shows the close button of a popup in place of the room ribbon', () => {
  const rooms = { showRoomCountRibbon: true, currentRoom: 2, roomCount: 3 };
  render(<PageTopNavigation label="Room" navigation={navigation} {...rooms} />);
  expect(screen.getByText('2 of 3')).toBeOnTheScreen();

  // The ribbon's props stay the same, so `popup` alone makes the difference.
  screen.rerender(<PageTopNavigation label="Room" navigation={navigation} {...rooms} popup />);
  expect(screen.queryByText('2 of 3')).toBeNull();
  expect(screen.getByLabelText('Close')).toBeOnTheScreen();
});

it('shares a complete link only, and tells when it can not', async () => {
  const share = { title: 'Sky Ferry', url: 'https://example.com', message: 'Look' };
  render(<PageTopNavigation label="Show" navigation={navigation} popup share={share} />);
  fireEvent.press(screen.getByLabelText('Sky Ferry'));
  expect(shareText).toHaveBeenCalledWith(share);
  expect(systemAlert).not.toHaveBeenCalled();

  // Fails one call; later calls succeed again.
  jest.mocked(shareText).mockRejectedValueOnce(new Error('no share sheet'));
  fireEvent.press(screen.getByLabelText('Sky Ferry'));
  await waitFor(() => expect(systemAlert).toHaveBeenCalledTimes(1));

  const incomplete = { ...share, url: '' };
  screen.rerender(<PageTopNavigation label="Show" navigation={navigation} popup share={incomplete} />);
  fireEvent.press(screen.getByLabelText('Sky Ferry'));
  // Counts add up over the test: the failed share gave the first alert and the incomplete link the
  // second. `shareText` stays at two calls because that link never reaches it.
  expect(systemAlert).toHaveBeenCalledTimes(2);
  expect(shareText).toHaveBeenCalledTimes(2);
});

it('begins the page below its header, however high large text makes that', () => {
  render(
    <TitledPage title="Transaction History" headerHeight={63}>
      <Text>Sort and Filter</Text>
    </TitledPage>,
  );
  // The style is an array, so the checks look for one entry in it.
  const page = () => screen.UNSAFE_getByType(ScrollView).props.contentContainerStyle;
  expect(page()).toContainEqual({ paddingTop: 63 });
  // The event climbs from the title to the bar's `onLayout`, and the measured 119 replaces the
  // given 63.
  fireEvent(screen.getByText('Transaction History'), 'layout', { nativeEvent: { layout: { height: 119 } } });
  expect(page()).toContainEqual({ paddingTop: 119 });
});

it('goes back once for several taps on the chevron', () => {
  jest.useFakeTimers();
  render(<PageHeader headerText="My Trips" />);
  const back = screen.getByLabelText('Back');
  fireEvent.press(back);
  fireEvent.press(back);
  fireEvent.press(back);
  // Presses are held back for a moment, so time has to pass before `goBack` can be counted.
  act(() => jest.advanceTimersByTime(200));
  jest.useRealTimers();
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

it('drops a press that is followed by one on the chevron', () => {
  jest.useFakeTimers();
  // The test before this one has already called it.
  mockNavigation.goBack.mockClear();
  const pay = jest.fn();
  render(
    <>
      <PageHeader headerText="Check-in" />
      <ActionButtonV2 buttonText="Pay" onPress={pay} />
    </>,
  );
  fireEvent.press(screen.getByText('Pay'));
  // After 100 ms the press on Pay is still waiting, so the chevron can overtake it. The 200 ms
  // that follow would be enough for it to fire if it were still alive.
  act(() => jest.advanceTimersByTime(100));
  fireEvent.press(screen.getByLabelText('Back'));
  act(() => jest.advanceTimersByTime(200));
  jest.useRealTimers();
  expect(pay).not.toHaveBeenCalled();
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

it('switches the language to the other one and back', async () => {
  render(<TopLanguageComponent />);
  // The button names the language it leads to. Changing takes a moment, hence the waiting
  // `findByText`, and the second press restores the language the test began with.
  fireEvent.press(screen.getByText('中文'));
  fireEvent.press(await screen.findByText('EN'));
  expect(await screen.findByText('中文')).toBeOnTheScreen();
});
