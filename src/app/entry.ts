import { AppRegistry, Platform } from 'react-native';
import { App } from './App';

AppRegistry.registerComponent('crustova', () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication('crustova', { rootTag: document.getElementById('root') });
}
