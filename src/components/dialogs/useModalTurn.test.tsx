import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { FrameModal } from './FrameModal';

jest.unmock('./useModalTurn');

const pass = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
const dialog = (words: string) => (
  <View>
    <FrameModal key={words}>
      <Text>{words}</Text>
    </FrameModal>
  </View>
);

it('holds a dialog back on iOS until the one before has left the screen', () => {
  jest.useFakeTimers();
  render(dialog('First'));
  expect(screen.getByText('First')).toBeOnTheScreen();
  screen.rerender(dialog('Second'));
  pass(500);
  expect(screen.queryByText('Second')).toBeNull();
  pass(100);
  expect(screen.getByText('Second')).toBeOnTheScreen();
});
