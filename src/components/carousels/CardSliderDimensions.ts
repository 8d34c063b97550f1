import { frameWidth } from '../frames/useFrameWidth';

/** The sizes of a card slider. They follow the width of the frame, so read them while drawing. */
export const CardSliderDimensions = {
  slideHeight: 390,
  get sliderWidth() {
    return frameWidth();
  },
  get slideWidth() {
    return Math.round((89.5 * this.sliderWidth) / 100);
  },
  get itemHorizontalMargin() {
    return Math.round((20 * this.sliderWidth) / 100);
  },
  get itemWidth() {
    return this.slideWidth + 2 * this.itemHorizontalMargin;
  },
  get slide() {
    return { width: this.itemWidth, height: this.slideHeight };
  },
  // The room below is for the cards' shadows, which the slider would cut off.
  slideInnerContainer: { width: '98.5%', flexGrow: 1, paddingLeft: 5, paddingBottom: 5 },
} as const;
