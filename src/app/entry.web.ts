import { handReturnOver } from '@platform/returnWindow';
import { AppRegistry } from 'react-native';
import { showInPhoneFrame } from './phoneFrame';

const start = () => {
  const { App } = require('./App') as typeof import('./App');
  AppRegistry.registerComponent('crustova', () => App);
  AppRegistry.runApplication('crustova', { rootTag: document.getElementById('root') });
};

if (!handReturnOver() && !showInPhoneFrame()) start();
