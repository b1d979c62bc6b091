/*
 * Registers `App` as the root component that the native side starts.
 */
import 'expo';
import { AppRegistry } from 'react-native';
import { App } from './App';

AppRegistry.registerComponent('crustova', () => App);
