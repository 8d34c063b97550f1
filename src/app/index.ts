import './firstRequest';
import './connectBackEnd';
import { registerRootComponent } from 'expo';
import { AppRegistry, Platform } from 'react-native';
import { pause } from '../utils/pause';
import { App } from './App';
import { prepareFirstScreen } from './firstScreen';

/** Milliseconds for which a browser waits for the first screen before it shows the splash. */
const PATIENCE = 300;

async function openPage() {
  await Promise.race([prepareFirstScreen().isKnown, pause(PATIENCE)]);
  registerRootComponent(App);
}

AppRegistry.registerComponent('KvlApp', () => App);
// Phones have a splash of their own. They may also run this file in the background, where nobody waits for a screen.
if (Platform.OS === 'web') void openPage();
else registerRootComponent(App);
