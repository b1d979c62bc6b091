import { crashReporter } from '@platform/crashReporter';
import { remoteConfig } from '@platform/remoteConfig';
import { deviceStorage } from '@platform/storage';
import { i18n } from '@translations/i18n';
import { createTestStore } from '../../../test/store';
import { settingsActions } from './actions';
import { fetchRemoteConfig } from './remoteConfig';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['all at once', { points_per_share: '40', show_loyalty: 'true', new_switch: '{"a_b":1}' }, 40, 0],
  ['none, if one can’t be read', { points_per_share: '40', show_loyalty: 'yes' }, 30, 1],
])('remote values are taken over %s', async (_, values, pointsPerShare, reports) => {
  const report = jest.spyOn(crashReporter, 'report').mockImplementation();
  jest.spyOn(remoteConfig, 'fetchValues').mockResolvedValue(values);
  const store = createTestStore();
  await store.dispatch(fetchRemoteConfig());
  expect(store.getState().settings.remoteConfigValues).toMatchObject({ pointsPerShare });
  expect(report).toHaveBeenCalledTimes(reports);
});

test('the server’s names of sizes replace the built-in ones', async () => {
  i18n.load({ 'app:medium': 'Mediana', 'app:large': 'Familiar' });
  const settings = { pizza_variants_translator: { medium: 'Para dos' } };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify(settings)));
  await createTestStore().dispatch(settingsActions.getSettings());
  expect([i18n.t('app:medium'), i18n.t('app:large')]).toEqual(['Para dos', 'Familiar']);
});

test('the local settings are kept on the device, from the first start on', async () => {
  const kept = async () => JSON.parse((await deviceStorage.get('@Settings:localSettings')) ?? 'null');
  const store = createTestStore();
  await store.dispatch(settingsActions.getLocalSettings());
  expect(await kept()).toEqual({ showUpsellingModal: true, showCrossSelling: true });
  store.dispatch(settingsActions.hideCrossSelling());
  store.dispatch(settingsActions.hideUpsellingModal());

  const restarted = createTestStore();
  await restarted.dispatch(settingsActions.getLocalSettings());
  const off = { showUpsellingModal: false, showCrossSelling: false };
  expect([restarted.getState().settings.localSettings, await kept()]).toEqual([off, off]);
});
