import type { DEFAULT_CONFIG_VALUES, DEFAULT_LOCAL_SETTINGS } from '@constants/settings';
import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/settings';

/** The settings of the whole app, which the backend sends. Until then all values are absent. */
export type CoreSettings = CamelCased<wire.CoreSettings>;

export type OrderSettings = CamelCased<wire.OrdersSettings>;

export type LocalSettings = typeof DEFAULT_LOCAL_SETTINGS;

export type RemoteConfigValues = CamelCased<typeof DEFAULT_CONFIG_VALUES>;
