import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';

/** White signs on the phone's status bar, for a screen with a dark picture under it. */
export const LightStatusBar = () => useIsFocused() && <StatusBar style="light" />;
