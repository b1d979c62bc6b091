import type { DEFAULT_CONFIG_VALUES, DEFAULT_LOCAL_SETTINGS } from '@constants/settings';
import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/settings';

/** What the server sets for the whole app. Until it has answered, every value is absent. */
export type CoreSettings = CamelCased<wire.CoreSettings>;

export type OrderSettings = CamelCased<wire.OrdersSettings>;

export type LocalSettings = typeof DEFAULT_LOCAL_SETTINGS;

export type RemoteConfigValues = CamelCased<typeof DEFAULT_CONFIG_VALUES>;
