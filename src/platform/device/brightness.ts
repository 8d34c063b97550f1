import { getBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import type { Brightness } from './brightness.types';

export const brightness: Brightness = { read: getBrightnessAsync, set: setBrightnessAsync };
