import './firstRequest';
import './connectBackEnd';
import { registerRootComponent } from 'expo';
import { AppRegistry, Platform } from 'react-native';
import { SignInScreen } from '../screens/auth/signIn/SignInScreen';
import { App } from './App';
import { prepareFirstScreen } from './firstScreen';
import { RootStack } from './RootStack';

/** Milliseconds for which a browser waits for the first screen before it shows the splash. */
const PATIENCE = 300;

/** Modules run when they are first named. These bring the most code, which can run while the back end answers. */
const LARGE_MODULES = [() => registerRootComponent, () => RootStack, () => SignInScreen];

const pause = (milliseconds = 0) => new Promise((resolve) => setTimeout(resolve, milliseconds));

async function openPage() {
  const { isKnown } = prepareFirstScreen();
  for (const run of LARGE_MODULES) {
    run();
    // Answers are read in between.
    await pause();
  }
  await Promise.race([isKnown, pause(PATIENCE)]);
  registerRootComponent(App);
}

AppRegistry.registerComponent('KvlApp', () => App);
// Phones have a splash of their own. They may also run this file in the background, where nobody waits for a screen.
if (Platform.OS === 'web') void openPage();
else registerRootComponent(App);
