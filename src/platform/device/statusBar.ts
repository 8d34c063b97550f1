/*
 * Hides or shows the status bar, with a slide only when animated.
 */
import { StatusBar } from 'react-native';

export const trySettingStatusBarVisibility = (isHidden: boolean, isAnimated: boolean) =>
  StatusBar.setHidden(isHidden, isAnimated ? 'slide' : 'none');
