/*
 * Checks that the slider takes up a new window width without new props.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import { CardSliderV2 } from './CardSliderV2';
import { SnapCarousel } from './SnapCarousel';

// At 360 wide the card gets 89.5 percent, which is 322.2, rounded to 322.
it('keeps to the width of the window when that changes', () => {
  render(<CardSliderV2 items={[<Text key="card">Card</Text>]} />);
  act(() => Dimensions.set({ window: { width: 360, height: 640, scale: 2, fontScale: 1 } }));
  expect(screen.UNSAFE_getByType(SnapCarousel).props).toMatchObject({ itemWidth: 322, sliderWidth: 360 });
});
