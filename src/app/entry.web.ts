import { keepFocusOnShownScreen } from '@platform/focus/keyboard';
import { runSharedCode } from '@platform/laterCode/sharedCode';
import { AppRegistry } from 'react-native';
import { isFramedByOthers, showInPhoneFrame } from './phoneFrame';
import { keepQuickPressesFromSelecting } from './quickPresses';
import { endReturn } from './returnPage';

const start = () => {
  // The app handles horizontal swipes itself, and the browser must not leave or reload the page because of one.
  Object.assign(document.documentElement.style, {
    touchAction: 'pan-y pinch-zoom',
    overscrollBehavior: 'none',
    // Otherwise a phone's browser would widen the page for a screen that slides in from the side.
    overflow: 'hidden',
  });
  keepFocusOnShownScreen();
  keepQuickPressesFromSelecting();
  const { App } = require('./App') as typeof import('./App');
  const { leaveWithOtherTabs } = require('./otherTabs') as typeof import('./otherTabs');
  AppRegistry.registerComponent('crustova', () => App);
  AppRegistry.runApplication('crustova', { rootTag: document.getElementById('root') });
  leaveWithOtherTabs();
  runSharedCode().catch(() => undefined);
};

if (!endReturn() && !isFramedByOthers() && !showInPhoneFrame()) start();
