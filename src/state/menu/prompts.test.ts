import { build } from '@platform/build';
import { systemAlert } from '@platform/systemAlert';
import { Platform } from 'react-native';
import { startApp } from '../../../test/app';
import { loadSharedTexts } from '../../../test/texts';
import { showRateModal } from '../rate/actions';
import { settingsFetches } from '../settings/slice';
import { getMenuModals, isOlderVersion } from './prompts';

jest.mock('@platform/systemAlert', () => ({ systemAlert: jest.fn() }));

test.each([
  ['5.9.0', '5.10.0', true],
  ['5.10.0', '5.9.0', false],
  ['5.9.0', '5.9.0', false],
  ['5.9', '5.9.1', true],
  ['6.0.0', '5.99.99', false],
])('that %s is older than %s: %s', (version, other, isOlder) => {
  expect(isOlderVersion(version, other)).toBe(isOlder);
});

test('an update is asked for as soon as the settings are there, be it at a later try', async () => {
  loadSharedTexts();
  const app = startApp('Menu');
  const { GET_SETTINGS } = settingsFetches;
  const messages = [];
  for (const step of [
    GET_SETTINGS.start(),
    GET_SETTINGS.failure('SERVER_ERROR'),
    GET_SETTINGS.success({ checkUpdate: '99.0.0' }),
  ]) {
    app.dispatch(step);
    await app.dispatch(getMenuModals());
    messages.push(app.message());
  }
  expect(messages).toEqual([undefined, undefined, 'Descarga la última versión para continuar']);
});

test.each([
  ['phone', 'android', 1],
  ['browser', 'web', 0],
] as const)('a customer with a %s is sent to an app store or not', async (_, system, times) => {
  jest.useFakeTimers();
  jest.mocked(systemAlert).mockClear();
  jest.replaceProperty(Platform, 'OS', system);
  jest.replaceProperty(build, 'LOCAL_SERVICES_URL', '');
  loadSharedTexts();
  const app = startApp('Menu');
  app.dispatch(settingsFetches.GET_SETTINGS.success({ checkUpdate: '99.0.0' }));
  await app.dispatch(getMenuModals());
  await app.dispatch(showRateModal());
  await app.dispatch(showRateModal());
  jest.runAllTimers();
  expect([app.getState().dialog.dialogs.length, jest.mocked(systemAlert).mock.calls.length]).toEqual([
    times,
    times,
  ]);
});
