import { Platform, type TextStyle } from 'react-native';

/** For a text input that shows its focus in its own way: leaves out the frame that browsers draw. */
export const noOutline = (Platform.OS === 'web' ? { outlineStyle: 'none' } : {}) as TextStyle;
