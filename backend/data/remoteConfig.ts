import type { Country } from '../../wire/sets';

/** The points that a customer gets for inviting a friend. */
const pointsPerShare: Record<Country, number> = { cl: 30, es: 500, pt: 1000, pa: 500, cr: 45, gt: 50 };

/** Returns the values as JSON texts, as phones receive them. All optional features are switched on. */
export const remoteConfigOf = (country: Country): Record<string, string> => ({
  points_per_share: JSON.stringify(pointsPerShare[country]),
  dynamic_prices: 'true',
  show_order_builder: 'true',
  show_loyalty: 'true',
  show_member_get_member: String(country !== 'cl'),
  show_rebranding: 'true',
  force_refresh_token: 'false',
});
