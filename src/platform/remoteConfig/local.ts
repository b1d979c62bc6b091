import { build } from '../build';
import type { RemoteConfig } from './types';

const texts = (values: Readonly<Record<string, unknown>>) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, String(value)]));

const served = async () => {
  const response = await fetch(`${build.LOCAL_SERVICES_URL}/remote_config?country=${build.COUNTRY}`);
  if (!response.ok) throw new Error(`The remote config answered ${response.status}`);
  return texts(await response.json());
};

/** The values from the local backend or, without one, the defaults. */
export const localRemoteConfig: RemoteConfig = {
  fetchValues: async defaults => ({
    ...texts(defaults),
    ...(build.LOCAL_SERVICES_URL ? await served() : {}),
  }),
};
