import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform } from 'react-native';

type ClassicModule<Module> = {
  module: Module;
  /** Its result ends the listening. */
  listen: <Event>(name: string | number, listener: (event: Event) => void) => { remove: () => void };
};

/**
 * A maker's module of React Native's own kind, undefined in builds without it. Expo's
 * `requireOptionalNativeModule` finds these too, but hides the `addListener` that starts their events on iOS.
 */
export function findClassicModule<Module extends object>(name: string): ClassicModule<Module> | undefined {
  const module = NativeModules[name];
  if (!module) return undefined;
  const events = Platform.OS === 'android' ? DeviceEventEmitter : new NativeEventEmitter(module);
  return { module, listen: (event, listener) => events.addListener(String(event), listener) };
}
