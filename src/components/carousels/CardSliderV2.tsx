/*
 * Fits a row of cards to the frame and passes it on to `SnapCarousel`. The sizes come from
 * `CardSliderDimensions` at each render unless the caller sets its own, and each item is wrapped
 * in a slide that leaves room for shadows. A changed `index` reaches the carousel through its
 * handle, not as a prop.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { automationId, ID_PREFIX } from '../../utils/automationId';
import { useFrameWidth } from '../frames/useFrameWidth';
import { CardSliderDimensions } from './CardSliderDimensions';
import { SnapCarousel, type SnapCarouselHandle, type SnapCarouselProps } from './SnapCarousel';

interface CardSliderV2Props extends Partial<Omit<SnapCarouselProps, 'ref' | 'slides'>> {
  items: ReactNode[];
  /** A change moves the slider there, except to 0. */
  index?: number;
  /**
   * Replaces the computed width, but an `itemWidth` among the remaining props wins over both.
   */
  customItemWidth?: number;
  customSliderWidth?: number;
}

/** Cards in a row that comes to rest on one of them. */
export function CardSliderV2({
  items,
  index,
  customItemWidth,
  customSliderWidth,
  ...rest
}: CardSliderV2Props) {
  useFrameWidth(); // Draws the slider anew when the width changes.
  const { slideWidth, sliderWidth, slideInnerContainer } = CardSliderDimensions;
  const carousel = useRef<SnapCarouselHandle>(null);

  // Starts as the first index, so mounting moves nothing. The value 0 is remembered though it
  // causes no move, which is why going from 2 to 0 and back to 2 moves to 2 again.
  const lastIndex = useRef(index);
  useEffect(() => {
    if (index && index !== lastIndex.current) carousel.current?.snapToItem(index);
    lastIndex.current = index;
  }, [index]);

  return (
    <SnapCarousel
      {...automationId('CardSlider.Carousel01')}
      itemWidth={customItemWidth ?? slideWidth}
      sliderWidth={customSliderWidth ?? sliderWidth}
      {...rest}
      ref={carousel}
      slides={items.map((item, position) => (
        <View key={position} testID={SLIDE_ID} style={slideInnerContainer}>
          {item}
        </View>
      ))}
    />
  );
}

const SLIDE_ID = `${ID_PREFIX}CardSlider.View01`;
