import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { Platform } from 'react-native';
import type { Brightness } from './brightness.types';

export const brightness: Brightness = {
  read: getBrightnessAsync,
  set: setBrightnessAsync,
  // Android lights the app's own window, which would keep any level that is set, whatever the guest turns. iOS lights
  // the whole phone.
  giveBack: (level) =>
    Platform.OS === 'android' ? restoreSystemBrightnessAsync() : setBrightnessAsync(level),
};
