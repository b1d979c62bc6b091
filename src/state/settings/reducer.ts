import { DEFAULT_CONFIG_VALUES, DEFAULT_LOCAL_SETTINGS } from '@constants/settings';
import type {
  CoreSettings,
  LocalSettings,
  OrderSettings,
  RemoteConfigValues,
} from '@services/models/settings';
import { keysToCamelCase } from '@utils/keyCase';
import { completeState } from '../core/completeState';
import { onReadValue } from '../core/handlers';
import { sliceReducer } from '../core/reducer';
import { settingsTypes } from './types';

interface SettingsValues {
  settings: Partial<CoreSettings>;
  orderSettings: Partial<OrderSettings>;
  localSettings: LocalSettings;
  remoteConfigValues: RemoteConfigValues;
}

const initialState = completeState<SettingsValues>({
  settings: {},
  orderSettings: {},
  localSettings: DEFAULT_LOCAL_SETTINGS,
  remoteConfigValues: keysToCamelCase(DEFAULT_CONFIG_VALUES),
});

export type SettingsState = typeof initialState;

export const settingsReducer = sliceReducer({
  initialState,
  fetches: [settingsTypes.GET_SETTINGS, settingsTypes.GET_ORDER_SETTINGS],
  handlers: {
    [settingsTypes.SET_REMOTE_CONFIG_VALUES]: onReadValue,
    [settingsTypes.SET_LOCAL_SETTINGS]: onReadValue,
  },
});
