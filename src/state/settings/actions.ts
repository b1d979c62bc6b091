import { BUILD_COUNTRY } from '@constants/countries';
import { DEFAULT_LOCAL_SETTINGS } from '@constants/settings';
import type { LocalSettings, RemoteConfigValues } from '@services/models/settings';
import { settingsService } from '@services/settings';
import { replaceTranslations } from '@translations/i18n';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import type { SettingsState } from './reducer';
import { settingsTypes } from './types';

const { set, fetch } = sliceActions<SettingsState>();

const changeLocalSettings =
  (changed: Partial<LocalSettings>): Thunk =>
  (dispatch, getState) => {
    const localSettings = { ...getState().settings.localSettings, ...changed };
    dispatch(set(settingsTypes.SET_LOCAL_SETTINGS, 'localSettings', localSettings));
    settingsService.setLocalSettings(localSettings);
  };

export const settingsActions = {
  getSettings: () =>
    fetch({
      type: settingsTypes.GET_SETTINGS,
      target: 'settings',
      service: settingsService.getSettings,
      successSelector: ({ data }) => keysToCamelCase(data ?? {}),
      injections: {
        // The server's labels of sizes and crusts replace the built-in ones.
        withPostSuccess: (_, { data }) =>
          replaceTranslations(keysToCamelCase(data?.pizza_variants_translator ?? {}), 'app', BUILD_COUNTRY),
      },
    }),

  getOrderSettings: () =>
    fetch({
      type: settingsTypes.GET_ORDER_SETTINGS,
      target: 'orderSettings',
      service: settingsService.getOrderSettings,
      successSelector: ({ data }) => keysToCamelCase(data ?? {}),
    }),

  setRemoteConfigValues: (values: RemoteConfigValues) =>
    set(settingsTypes.SET_REMOTE_CONFIG_VALUES, 'remoteConfigValues', values),

  getLocalSettings: (): Thunk<Promise<void>> => async dispatch => {
    dispatch(changeLocalSettings((await settingsService.getLocalSettings()) ?? {}));
  },

  showUpsellingModal: () => changeLocalSettings({ showUpsellingModal: true }),
  hideUpsellingModal: () => changeLocalSettings({ showUpsellingModal: false }),
  showCrossSelling: () => changeLocalSettings({ showCrossSelling: true }),
  hideCrossSelling: () => changeLocalSettings({ showCrossSelling: false }),
  resetLocalSettings: () => changeLocalSettings(DEFAULT_LOCAL_SETTINGS),
};
