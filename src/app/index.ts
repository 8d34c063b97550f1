import { registerRootComponent } from 'expo';
import { AppRegistry, Platform } from 'react-native';
import { askForFirstToken } from '../api/platformClient';
import { App } from './App';

// The question travels while the code of the first screen runs. A phone may also run this file in the background,
// for a push message, where nobody waits for the answer.
if (Platform.OS === 'web') askForFirstToken();

AppRegistry.registerComponent('KvlApp', () => App);
registerRootComponent(App);
