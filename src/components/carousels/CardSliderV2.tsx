import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { automationId, ID_PREFIX } from '../../utils/automationId';
import { useFrameWidth } from '../frames/useFrameWidth';
import { SnapCarousel, type SnapCarouselHandle, type SnapCarouselProps } from './SnapCarousel';

interface CardSliderV2Props extends Partial<Omit<SnapCarouselProps, 'ref' | 'slides'>> {
  items: ReactNode[];
  /** A change moves the slider there, except to 0. */
  index?: number;
  customItemWidth?: number;
  customSliderWidth?: number;
}

/** The sizes of a slider in a window `width` points wide. */
function cardSliderDimensions(width: number) {
  const slideWidth = Math.round((89.5 * width) / 100);
  const itemHorizontalMargin = Math.round((20 * width) / 100);
  return {
    slideHeight: 390,
    slideWidth,
    itemHorizontalMargin,
    sliderWidth: width,
    itemWidth: slideWidth + 2 * itemHorizontalMargin,
  };
}

/** Cards in a row that comes to rest on one of them. */
export function CardSliderV2({
  items,
  index,
  customItemWidth,
  customSliderWidth,
  ...rest
}: CardSliderV2Props) {
  const { slideWidth, sliderWidth } = cardSliderDimensions(useFrameWidth());
  const carousel = useRef<SnapCarouselHandle>(null);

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
        <View key={position} testID={SLIDE_ID} style={styles.slide}>
          {item}
        </View>
      ))}
    />
  );
}

const SLIDE_ID = `${ID_PREFIX}CardSlider.View01`;

const styles = StyleSheet.create({
  // The room below is for the cards' shadows, which the slider would cut off.
  slide: { width: '98.5%', flexGrow: 1, paddingLeft: 5, paddingBottom: 5 },
});
