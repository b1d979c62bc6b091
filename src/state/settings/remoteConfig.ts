import { DEFAULT_CONFIG_VALUES } from '@constants/settings';
import { remoteConfig } from '@platform/remoteConfig';
import type { ApiResponse } from '@services/http/response';
import type { RemoteConfigValues } from '@services/models/settings';
import { keysToCamelCase } from '@utils/keyCase';
import { settingsActions } from './actions';
import { settingsFetches } from './slice';

/**
 * Parses the values, which are JSON texts. A single invalid one makes this throw, so that the values remain consistent.
 */
const mapRemoteValues = (values: Readonly<Record<string, string>>): Record<string, unknown> =>
  Object.fromEntries(Object.entries(values).map(([name, text]) => [name, JSON.parse(text)]));

const fetchValues = async (): Promise<ApiResponse<RemoteConfigValues>> => {
  const values = mapRemoteValues(await remoteConfig.fetchValues(DEFAULT_CONFIG_VALUES));
  return { ok: true, data: keysToCamelCase(values) as RemoteConfigValues };
};

/** Loads the values of the remote configuration. If that fails, the current ones remain. */
export const fetchRemoteConfig = () =>
  settingsFetches.GET_REMOTE_CONFIG_VALUES({
    service: fetchValues,
    injections: {
      withSuccess: (dispatch, { data }) => dispatch(settingsActions.setRemoteConfigValues(data)),
    },
  });
