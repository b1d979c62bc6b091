import { DEFAULT_CONFIG_VALUES } from '@constants/settings';
import { crashReporter } from '@platform/crashReporter';
import { remoteConfig } from '@platform/remoteConfig';
import type { RemoteConfigValues } from '@services/models/settings';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { settingsActions } from './actions';

/** Each value's text is JSON. One that isn't spoils the whole map, so that the values stay consistent. */
const mapRemoteValues = (values: Readonly<Record<string, string>>): Record<string, unknown> =>
  Object.fromEntries(Object.entries(values).map(([name, text]) => [name, JSON.parse(text)]));

/** Loads the remote-config values; when anything fails, the present ones stay. */
export const fetchRemoteConfig = (): Thunk<Promise<void>> => async dispatch => {
  try {
    const values = mapRemoteValues(await remoteConfig.fetchValues(DEFAULT_CONFIG_VALUES));
    dispatch(settingsActions.setRemoteConfigValues(keysToCamelCase(values) as RemoteConfigValues));
  } catch (error) {
    crashReporter.report(error);
  }
};
