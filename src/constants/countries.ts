import { build } from '@platform/build';

export const COUNTRY = {
  CHILE: 'cl',
  SPAIN: 'es',
  COSTA_RICA: 'cr',
  PANAMA: 'pa',
  GUATEMALA: 'gt',
  PORTUGAL: 'pt',
} as const;

export type Country = (typeof COUNTRY)[keyof typeof COUNTRY];

export const COUNTRIES: readonly Country[] = Object.values(COUNTRY);

const isCountry = (value: string): value is Country => COUNTRIES.some(country => country === value);

const namedCountry = (): Country => {
  if (!isCountry(build.COUNTRY)) throw new Error(`This build names no country it knows: "${build.COUNTRY}"`);
  return build.COUNTRY;
};

/** The one country that this build is made for. */
export const BUILD_COUNTRY: Country = namedCountry();

/** Returns the value for this build's country, or the fallback if the table has none. */
export const byCountry = <Value>(table: Partial<Record<Country, Value>>, fallback: Value): Value =>
  table[BUILD_COUNTRY] ?? fallback;
