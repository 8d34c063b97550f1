import { Platform } from 'react-native';
import { askForFirstToken } from '../api/platformClient';

// A browser asks before it runs the rest of the app. Phones may run the app in the background, where nobody waits.
if (Platform.OS === 'web') askForFirstToken();
