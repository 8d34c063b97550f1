/*
 * Checks which texts are handed to the phone's screen reader, by replacing the platform's
 * announcement call with a mock and reading its arguments.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { SpokenText } from './SpokenText';

const speak = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
const said = () => speak.mock.calls.map(([words]) => words);
// The spy is shared, so words from one test would otherwise count in the next.
beforeEach(() => speak.mockClear());

it('says an alert when it appears and when it changes', () => {
  render(<SpokenText role="alert">No answer from the door</SpokenText>);
  screen.rerender(<SpokenText role="alert">The door is open</SpokenText>);
  expect(said()).toEqual(['No answer from the door', 'The door is open']);
});

// The 0 it mounts with goes unsaid: `aria-live` silences the first run, and just the change to 1
// is announced.
it('says a count only once it changes', () => {
  render(<SpokenText aria-live="polite">0</SpokenText>);
  screen.rerender(<SpokenText aria-live="polite">1</SpokenText>);
  expect(said()).toEqual(['1']);
});
