import { build } from '@platform/build';
import { byCountry } from './countries';

/** Whether this country has the points programme. */
export const crustoPointsEnabled = build.ENABLE_CRUSTO_POINTS;

export const DEFAULT_LOCAL_SETTINGS = { showUpsellingModal: true, showCrossSelling: true };

const remoteDefaults = (points_per_share: number, show_member_get_member = true) => ({
  points_per_share,
  dynamic_prices: false,
  show_order_builder: true,
  show_loyalty: false,
  show_member_get_member,
  show_rebranding: true,
  force_refresh_token: false,
});

/** The values of the remote configuration that apply until the server's have been loaded. */
export const DEFAULT_CONFIG_VALUES = byCountry(
  {
    cl: remoteDefaults(30, false),
    es: remoteDefaults(500),
    pt: remoteDefaults(1000),
    pa: remoteDefaults(500),
    cr: remoteDefaults(45),
    gt: remoteDefaults(50),
  },
  remoteDefaults(500),
);
