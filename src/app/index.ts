import './connectBackEnd';
import { registerRootComponent } from 'expo';
import { AppRegistry, Platform } from 'react-native';
import { askForFirstToken } from '../api/platformClient';
import { App } from './App';
import { prepareFirstScreen } from './firstScreen';

/** Milliseconds for which a browser waits for the first screen before it shows the splash. */
const PATIENCE = 300;

async function openPage() {
  // Modules run when they are first named, and this one brings what loads the code of screens.
  const open = registerRootComponent;
  askForFirstToken();
  await Promise.race([
    Promise.all(prepareFirstScreen().others),
    new Promise((resolve) => setTimeout(resolve, PATIENCE)),
  ]);
  open(App);
}

AppRegistry.registerComponent('KvlApp', () => App);
// Phones have a splash of their own. They may also run this file in the background, where nobody waits for a screen.
if (Platform.OS === 'web') void openPage();
else registerRootComponent(App);
