import { Platform } from 'react-native';

/** For a button that stands for one of several choices. Browsers know a chosen button as a pressed one. */
export const spokenChoice = (isChosen: boolean) =>
  Platform.OS === 'web' ? { 'aria-pressed': isChosen } : { 'aria-selected': isChosen };
