/*
 * Lays QR codes out as slides of a carousel and marks the current one in a row of dots. The
 * carousel reports the slide it has snapped to, that index is kept as state, and the dot with the
 * same index is filled. Control runs one way: the dots only display the position and can't change
 * it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colorPalette } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';
import { SnapCarousel } from '../carousels/SnapCarousel';
import { useFrameWidth } from '../frames/useFrameWidth';
import { QRCodeComponent, type QREntry } from './QRCodeComponent';

interface QRCarouselProps {
  qrCodes: QREntry[];
  /**
   * Replaces the frame's width for the slides; the codes inside still measure themselves by the
   * frame.
   */
  customViewPortWidth?: number;
}

const idOf = (element: string) => automationId(`QRCarousel.${element}`);

/** QR codes to page through, with a dot for each. */
export function QRCarousel({ qrCodes, customViewPortWidth }: QRCarouselProps) {
  const frameWidth = useFrameWidth();
  // Slide and carousel share one whole number, so that a slide fills the view: 392.7 becomes 393.
  const width = Math.round(customViewPortWidth ?? frameWidth);
  const [current, setCurrent] = useState(0);

  return (
    <View {...idOf('View01')}>
      <SnapCarousel
        {...idOf('Carousel01')}
        itemWidth={width}
        sliderWidth={width}
        onSnapToItem={setCurrent}
        slides={qrCodes.map((entry, index) => (
          <View key={index} {...idOf('View02')} style={styles.slide}>
            <View {...idOf('View05')}>
              <QRCodeComponent {...entry} />
            </View>
          </View>
        ))}
      />
      {qrCodes.length > 1 && (
        <View {...idOf('View03')} style={styles.dots}>
          {qrCodes.map((_, index) => (
            <View
              key={index}
              {...idOf('View04')}
              style={[styles.dot, index === current && styles.currentDot]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The dots lie over the bottom of the carousel and add no height to it.
 */
const styles = StyleSheet.create({
  slide: { width: '100%', borderRadius: 8, overflow: 'hidden' },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 10,
    flexDirection: 'row',
    justifyContent: 'center',
  },
  dot: {
    width: 10,
    height: 10,
    marginRight: 10,
    borderWidth: 1,
    borderColor: colorPalette.mediumGrey,
    borderRadius: 5,
    backgroundColor: colorPalette.valmoraWhite,
  },
  currentDot: { backgroundColor: colorPalette.mediumGrey },
});
