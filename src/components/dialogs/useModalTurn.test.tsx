/*
 * Runs the iOS waiting rules for modals through a real alert provider and a dialog, on fake time.
 * Each test starts from an empty page, puts a dialog in by rerendering, opens alerts through the
 * captured `showAlert`, and moves the clock to see what appears. The time at which the last modal
 * is gone is kept outside the components, so it carries over from one test to the next.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import '../../i18n/i18n';
import { AlertProvider, type ShowAlert, useAlert } from './AlertProvider';
import { FrameModal } from './FrameModal';

// These tests need the hook's own waiting, so a mock of it must not apply here.
jest.unmock('./useModalTurn');

/**
 * Set whenever `Screen` renders, so a test can use it only after the first render in `beforeEach`.
 */
let showAlert: ShowAlert;
function Screen() {
  showAlert = useAlert();
  return null;
}

const pass = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
/**
 * The key makes new words a new dialog: the old one unmounts, which starts the closing time the
 * next must wait for.
 */
const page = (words?: string) => (
  <AlertProvider>
    <Screen />
    {words && (
      <FrameModal key={words} testID="dialog">
        <Text>{words}</Text>
      </FrameModal>
    )}
  </AlertProvider>
);
const alertInDialog = () => within(screen.getByTestId('dialog')).queryByText('Wrong code');

// One clock for all: the dialogs of one test have left the screen in the next.
beforeAll(() => void jest.useFakeTimers());
// 600 ms is the hook's closing time, so whatever the previous test left open no longer delays this
// one.
beforeEach(() => {
  render(page());
  pass(600);
});

it('holds a dialog back on iOS until the one before has left the screen', () => {
  screen.rerender(page('First'));
  expect(screen.getByText('First')).toBeOnTheScreen();
  screen.rerender(page('Second'));
  // 500 of the 600 ms have passed here, so 100 are left; the next step ends the wait exactly.
  pass(500);
  expect(screen.queryByText('Second')).toBeNull();
  pass(100);
  expect(screen.getByText('Second')).toBeOnTheScreen();
});

it('shows an alert outside a dialog that iOS has not shown, as its page is covered', () => {
  screen.rerender(page('Prompt'));
  showAlert('Wrong code');
  pass(300);
  expect(screen.getByText('Wrong code')).toBeOnTheScreen();
  expect(alertInDialog()).toBeNull();

  // Nothing native reports the modal as shown in a test, so the event is fired by hand; from then
  // on the alert may move into the dialog.
  fireEvent(screen.getByTestId('dialog'), 'show');
  pass(600);
  expect(alertInDialog()).toBeOnTheScreen();
  // With a modal of its own in it, iOS could not close the dialog.
  expect(screen.UNSAFE_getAllByType(Modal)).toHaveLength(1);
  screen.rerender(page());
  pass(600);
  expect(screen.getByText('Wrong code')).toBeOnTheScreen();
});

it('holds a dialog back on iOS while an alert is open', () => {
  showAlert('Wrong code');
  pass(300);
  screen.rerender(page('Prompt'));
  pass(600);
  expect(screen.queryByText('Prompt')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Two steps, because state changes are applied as `act` ends: a wait that starts from the first
  // step's changes gets its full 600 ms in the second.
  pass(200);
  pass(600);
  expect(screen.getByText('Prompt')).toBeOnTheScreen();
});
