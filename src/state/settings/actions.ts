import { BUILD_COUNTRY } from '@constants/countries';
import { DEFAULT_LOCAL_SETTINGS } from '@constants/settings';
import type { LocalSettings } from '@services/models/settings';
import { settingsService } from '@services/settings';
import { replaceTranslations } from '@translations/i18n';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { settingsFetches, settingsSlice } from './slice';

const { SET_LOCAL_SETTINGS, SET_REMOTE_CONFIG_VALUES } = settingsSlice.actions;

const changeLocalSettings =
  (changed: Partial<LocalSettings>): Thunk =>
  (dispatch, getState) => {
    const localSettings = { ...getState().settings.localSettings, ...changed };
    dispatch(SET_LOCAL_SETTINGS(localSettings));
    settingsService.setLocalSettings(localSettings);
  };

export const settingsActions = {
  getSettings: () =>
    settingsFetches.GET_SETTINGS({
      service: settingsService.getSettings,
      successSelector: ({ data }) => keysToCamelCase(data),
      injections: {
        // The server's names of sizes and crusts must replace the built-in ones before anything is rendered again.
        withPostSuccess: (_, { data }) =>
          replaceTranslations(keysToCamelCase(data.pizza_variants_translator ?? {}), 'app', BUILD_COUNTRY),
      },
    }),

  getOrderSettings: () =>
    settingsFetches.GET_ORDER_SETTINGS({
      service: settingsService.getOrderSettings,
      successSelector: ({ data }) => keysToCamelCase(data),
    }),

  setRemoteConfigValues: SET_REMOTE_CONFIG_VALUES,

  getLocalSettings: (): Thunk<Promise<void>> => async dispatch => {
    dispatch(changeLocalSettings((await settingsService.getLocalSettings()) ?? {}));
  },

  showUpsellingModal: () => changeLocalSettings({ showUpsellingModal: true }),
  hideUpsellingModal: () => changeLocalSettings({ showUpsellingModal: false }),
  showCrossSelling: () => changeLocalSettings({ showCrossSelling: true }),
  hideCrossSelling: () => changeLocalSettings({ showCrossSelling: false }),
  resetLocalSettings: () => changeLocalSettings(DEFAULT_LOCAL_SETTINGS),
};
