// Loads the code that is split into separate files.
import 'expo';
import '../src/app/loadTranslations';
import { AppRegistry } from 'react-native';
import { showInPhoneFrame } from '../src/app/phoneFrame';
import { Gallery } from './Gallery';

if (!showInPhoneFrame()) {
  AppRegistry.registerComponent('gallery', () => Gallery);
  AppRegistry.runApplication('gallery', { rootTag: document.getElementById('root') });
}
