/*
 * Checks when the carousel reports a slide. Three slides of width 100 are moved through the ref
 * handle and by a made-up end-of-scroll event, and every call of the callback is compared in
 * order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView, Text } from 'react-native';
import { SnapCarousel, type SnapCarouselHandle } from './SnapCarousel';

it('reports each new slide once, whether a finger or the screen has moved the row', () => {
  const onSnapToItem = jest.fn();
  const carousel = createRef<SnapCarouselHandle>();
  render(
    <SnapCarousel
      ref={carousel}
      itemWidth={100}
      sliderWidth={300}
      onSnapToItem={onSnapToItem}
      slides={['a', 'b', 'c'].map((name) => <Text key={name}>{name}</Text>)}
    />,
  );
  const comeToRest = (x: number) =>
    fireEvent(screen.UNSAFE_getByType(ScrollView), 'momentumScrollEnd', {
      nativeEvent: { contentOffset: { x, y: 0 } },
    });

  act(() => carousel.current?.snapToItem(2));
  expect(onSnapToItem.mock.calls).toEqual([[2]]);
  comeToRest(200); // iOS reports this one, Android doesn't.
  // 200 / 100 is slide 2, which is already reported, so nothing is added. 99 / 100 rounds to slide
  // 1, which is new.
  comeToRest(99);
  expect(onSnapToItem.mock.calls).toEqual([[2], [1]]);
});
