/*
 * Registers one root component twice, by name and through Expo.
 */
import './connectBackEnd';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from './App';

AppRegistry.registerComponent('KvlApp', () => App);
registerRootComponent(App);
