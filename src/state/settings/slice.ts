import { DEFAULT_CONFIG_VALUES, DEFAULT_LOCAL_SETTINGS } from '@constants/settings';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  CoreSettings,
  LocalSettings,
  OrderSettings,
  RemoteConfigValues,
} from '@services/models/settings';
import { keysToCamelCase } from '@utils/keyCase';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, putting } from '../core/reducers';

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

type SettingsState = typeof initialState;

const put = putting<SettingsState>();

export const settingsSlice = createSlice({
  name: '@@SETTINGS',
  initialState,
  reducers: {
    SET_LOCAL_SETTINGS: put('localSettings'),
    SET_REMOTE_CONFIG_VALUES: (
      state: Assignable<SettingsState>,
      { payload }: PayloadAction<RemoteConfigValues>,
    ) => {
      state.remoteConfigValues = payload;
      state.remoteConfigValuesError = null;
    },
  },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@SETTINGS')),
});

export const settingsFetches = fetchesOf<SettingsState>()(
  '@@SETTINGS',
  {
    GET_SETTINGS: 'settings',
    GET_ORDER_SETTINGS: 'orderSettings',
    GET_REMOTE_CONFIG_VALUES: 'remoteConfigValues',
  },
  'everybody',
);
