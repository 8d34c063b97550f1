import './firstRequest';
import './connectBackEnd';
import { registerRootComponent } from 'expo';
import { AppRegistry, Platform } from 'react-native';
import { pause } from '../utils/waiting/pause';
import { App } from './App';
import { prepareFirstScreen } from './firstScreen';

// Modules run when they are first named. This one lets a browser load further scripts, the texts of the chosen
// language first of all: with the first component it would come too late.
require('expo/src/async-require');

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
