/** The card slider under the name that the profile tab uses. */
export { CardSliderV2 as ProfileCardSlider } from './CardSliderV2';
