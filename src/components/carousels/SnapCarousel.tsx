import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { useSnapping } from './useSnapping';

export interface SnapCarouselHandle {
  snapToItem: (index: number, animated?: boolean) => void;
}

export interface SnapCarouselProps extends Omit<ScrollViewProps, 'ref' | 'children'> {
  ref?: Ref<SnapCarouselHandle>;
  /** One element per slide, with a key. */
  slides: ReactNode[];
  itemWidth: number;
  sliderWidth: number;
  firstItem?: number;
  /** Called with the new slide's index when the row has come to rest on it. */
  onSnapToItem?: (index: number) => void;
  activeSlideAlignment?: 'start' | 'center' | 'end';
  /** The slide that is drawn over its neighbours, where slides overlap. */
  frontSlide?: number;
}

/** A row of slides that comes to rest on one at a time. All slides stay mounted. */
export function SnapCarousel({
  ref,
  slides,
  itemWidth,
  sliderWidth,
  firstItem = 0,
  onSnapToItem,
  activeSlideAlignment = 'center',
  frontSlide,
  style,
  contentContainerStyle,
  ...scrollViewProps
}: SnapCarouselProps) {
  const settledOn = useRef(firstItem);
  const { scrollRef, scrollProps, slideStyle, snapTo } = useSnapping({
    itemWidth,
    firstItem,
    alignment: activeSlideAlignment,
    onSettle: (index) => {
      if (index === settledOn.current) return;
      settledOn.current = index;
      onSnapToItem?.(index);
    },
  });
  useImperativeHandle(ref, () => ({ snapToItem: snapTo }), [snapTo]);

  const spare = Math.max(sliderWidth - itemWidth, 0);
  const before = { start: 0, center: spare / 2, end: spare }[activeSlideAlignment];

  return (
    <ScrollView
      ref={scrollRef}
      horizontal
      showsHorizontalScrollIndicator={false}
      {...scrollProps}
      {...scrollViewProps}
      style={[{ width: sliderWidth, flexGrow: 0 }, scrollProps.style, style]}
      contentContainerStyle={[{ paddingLeft: before, paddingRight: spare - before }, contentContainerStyle]}
    >
      {slides.map((slide, index) => (
        <View
          key={index}
          style={[{ width: itemWidth, zIndex: index === frontSlide ? 1 : undefined }, slideStyle]}
        >
          {slide}
        </View>
      ))}
    </ScrollView>
  );
}
