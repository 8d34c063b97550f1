import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, Platform } from 'react-native';

/**
 * Ends above the keyboard, which Android draws over pages and dialogs that reach the edges of the screen. On iOS it
 * does nothing: scrolling pages make room themselves, by `automaticallyAdjustKeyboardInsets`.
 */
export const KeyboardRoom = (props: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} {...props} />
);
