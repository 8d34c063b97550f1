/*
 * Tests how taps and the `isExpanded` prop share control of the card. The body is mounted only
 * while the card is open, so finding its text tells the state.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Accordian } from './Accordian';

const card = (props: { isExpanded?: boolean; disabled?: boolean }) => (
  <Accordian title="Trips" {...props}>
    <Text>Body</Text>
  </Accordian>
);
const isOpen = () => screen.queryByText('Body') !== null;

it('follows taps until its screen opens or closes it', () => {
  const { rerender } = render(card({ isExpanded: true }));
  expect(isOpen()).toBe(true);
  fireEvent.press(screen.getByText('Trips'));
  expect(isOpen()).toBe(false);
  // The prop is still true after the tap. It has to turn false first, since only a change of it
  // makes the card follow again.
  rerender(card({ isExpanded: false }));
  rerender(card({ isExpanded: true }));
  expect(isOpen()).toBe(true);
});

it('ignores taps while it is disabled', () => {
  render(card({ disabled: true }));
  fireEvent.press(screen.getByText('Trips'));
  expect(isOpen()).toBe(false);
});
