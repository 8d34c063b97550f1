/*
 * Drives the alert provider with fake timers, from the call of `showAlert` to the callback of the
 * pressed button. A `Screen` without output hands the functions of both hooks to the tests, which
 * call them as a real screen would. Each test begins with a freshly rendered provider, and time
 * moves only through `pass`, so delays can be checked to the millisecond.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { View } from 'react-native';
import { AlertProvider, type ShowAlert, useAlert } from './AlertProvider';
import { FrameModal } from './FrameModal';
import { useFailureAlert } from './useFailureAlert';

/**
 * Set anew whenever `Screen` renders, so a test always calls the functions of the latest render.
 */
let showAlert: ShowAlert;
let showFailure: ReturnType<typeof useFailureAlert>;

function Screen() {
  showAlert = useAlert();
  showFailure = useFailureAlert();
  return null;
}

/**
 * Inside `act`, the state changes that the timers cause are rendered before the next line looks at
 * the screen.
 */
const pass = (ms: number) => act(() => void jest.advanceTimersByTime(ms));

/** The button acts 200 ms after its press. */
function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  pass(200);
}

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <AlertProvider>
      <Screen />
    </AlertProvider>,
  );
});
afterEach(() => jest.useRealTimers());

it('shows the last call of a burst, 300 ms after it', () => {
  const first = jest.fn();
  const second = jest.fn();
  showAlert('First', 'One', first);
  pass(100);
  showAlert('Second', 'Two', second);
  // The second call came at 100 ms and is due at 400. This stops at 399, well past the 300 at
  // which the first would have shown, so each call has to restart the wait.
  pass(299);
  expect(screen.queryByText('Second')).toBeNull();
  pass(1);
  expect(screen.getByText('Second')).toBeOnTheScreen();

  press('Two');
  expect(screen.queryByText('Second')).toBeNull();
  expect(second).toHaveBeenCalledTimes(1);
  expect(first).not.toHaveBeenCalled();
});

it('changes an open alert in place and forgets what the earlier one would have done', () => {
  const first = jest.fn();
  showAlert('First', 'One', first);
  pass(300);
  // This call names no button and passes no callback. The button must then read "Close", and the
  // callback of the first call must be dropped with its text.
  showAlert('Second');
  pass(300);
  press('Close');
  expect(screen.queryByText('Second')).toBeNull();
  expect(first).not.toHaveBeenCalled();
});

it('opens a fresh alert from a close callback', () => {
  // The callback asks for an alert while the first one is closing; that close must not swallow the
  // new request.
  showAlert('First', 'One', () => showAlert('Next'));
  pass(300);
  press('One');
  pass(300);
  expect(screen.getByText('Next')).toBeOnTheScreen();
});

it('shows inside the modal that is open, and outlives it', () => {
  const page = (isModalOpen: boolean) => (
    <AlertProvider>
      <Screen />
      {isModalOpen && (
        <FrameModal>
          <View testID="modal" />
        </FrameModal>
      )}
    </AlertProvider>
  );
  // The provider keeps its place in the tree, so it stays mounted and only the modal is added.
  screen.rerender(page(true));
  showAlert('Wrong password');
  pass(300);
  // The marker view has no children, so the search for the alert starts two parents further up.
  const modal = screen.getByTestId('modal', { includeHiddenElements: true }).parent?.parent;
  expect(modal && within(modal).getByText('Wrong password')).toBeOnTheScreen();

  // The place in which the alert was drawn is gone now, so it has to show up outside the modal.
  screen.rerender(page(false));
  expect(screen.getByText('Wrong password')).toBeOnTheScreen();
});

it('has words of its own for an empty message', () => {
  showAlert('');
  pass(300);
  expect(screen.getByText('Something went wrong, please try again later.')).toBeOnTheScreen();
});

// Each row holds a name, the failure and the texts that must all be on the screen. A string has to
// match a whole text, a pattern only a part of it. The tag in the first message splits it into two
// texts, hence two entries.
it.each([
  [
    'a refusal, in the words of the server',
    { success: false, msg: 'Card <b>blocked</b>' },
    ['Card ', 'blocked'],
  ],
  ['a refusal without words', { success: false }, ['Oops!', /Something went wrong/]],
  ['a thrown error', new Error('Internal Server Error (500)'), ['Oops!', /Something went wrong/]],
  [
    'a lost connection',
    new Error('The request failed. Please check your Internet connection.'),
    ['Oops! Connection lost. Please check your Internet connection.'],
  ],
  ['nothing at all', undefined, ['Oops!', /Something went wrong/]],
])('reports %s', (_, failure, texts) => {
  showFailure(failure);
  pass(300);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});
