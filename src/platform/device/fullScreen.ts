import { NavigationBar } from 'expo-navigation-bar';
import { Platform } from 'react-native';

/** Hides Android's navigation bar; other systems have none. */
export function setFullScreen(isFullScreen: boolean) {
  if (Platform.OS === 'android') NavigationBar.setHidden(isFullScreen);
}
