/*
 * Follows the bar through two rounds on a fake clock, pressing it to learn which message is
 * current.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AnnouncementBar } from './AnnouncementBar';

jest.useFakeTimers();

it('runs one message after the other and folds away after its rounds', () => {
  const opened: string[] = [];
  const message = (text: string) => ({ mobileText: text, onClick: () => opened.push(text) });
  // At 120 ms a character: 600 ms and 1200 ms, each followed by a rest of 500 ms.
  render(<AnnouncementBar messageList={[message('Snow.'), message('Park open.')]} noOfLoops={2} />);
  const pressAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    fireEvent.press(screen.getByRole('link', { includeHiddenElements: true }));
  };

  // The presses fall at 1090, 1110, 2790, 2810 and 3910 ms, just before or after a change of
  // message or right on it.
  pressAfter(1090);
  pressAfter(20);
  pressAfter(1680);
  pressAfter(20);
  pressAfter(1100);
  expect(opened).toEqual(['Snow.', 'Park open.', 'Park open.', 'Snow.', 'Park open.']);

  // At 5610 ms both rounds are over. The link is still found among hidden elements, but it is
  // disabled and adds no sixth entry.
  pressAfter(1700);
  expect(opened).toHaveLength(5);
  expect(screen.queryByRole('link')).toBeNull();
});
