import { exampleAddresses } from '../../src/translations/exampleAddresses';
import type { Country } from '../../wire/sets';
import { countryFacts } from './countries';
import { locals } from './locals';
import { type AddressKey, addresses } from './structure/places';

export interface KnownAddress {
  key: AddressKey;
  street: string;
  number: string | undefined;
  /** The street and the number, written as usual in the country. */
  text_address: string;
  full_address: string;
  latitude: number;
  longitude: number;
}

const degrees = (value: number) => Number(value.toFixed(4));

/** Splits the example address into its street, its number and its part of the city, if it has one. */
const exampleIn = (country: Country) => {
  const [start = '', ...district] = exampleAddresses[country].split(', ');
  const beforeNumber = start.lastIndexOf(' ');
  return [start.slice(0, beforeNumber), start.slice(beforeNumber + 1), ...district];
};

/** The addresses that the address search knows in a country. */
export function addressesOf(country: Country): KnownAddress[] {
  const { places } = locals[country];
  const { centre } = countryFacts[country];
  const written = { ...places.addresses, example: exampleIn(country) };
  return addresses.map(({ key, north, east }) => {
    const [street = '', number, ...district] = written[key];
    const text = number ? `${street}${places.commaBeforeNumber ? ',' : ''} ${number}` : street;
    return {
      key,
      street,
      number,
      text_address: text,
      // Some examples already contain the city.
      full_address: [...new Set([text, ...district, places.city, places.country])].join(', '),
      latitude: degrees(centre.latitude + north),
      longitude: degrees(centre.longitude + east),
    };
  });
}
