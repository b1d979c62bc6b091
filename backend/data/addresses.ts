import type { Country } from '../../wire/sets';
import { countryFacts } from './countries';
import { locals } from './locals';
import { type AddressKey, addresses } from './structure/places';

export interface KnownAddress {
  key: AddressKey;
  street: string;
  number: string | undefined;
  /** Street and number, as people write them there. */
  text_address: string;
  full_address: string;
  latitude: number;
  longitude: number;
}

const degrees = (value: number) => Number(value.toFixed(4));

/** The addresses that the address search knows in a country. */
export function addressesOf(country: Country): KnownAddress[] {
  const { places } = locals[country];
  const { centre } = countryFacts[country];
  return addresses.map(({ key, north, east }) => {
    const [street, number] = places.addresses[key];
    const text = number ? `${street}${places.commaBeforeNumber ? ',' : ''} ${number}` : street;
    return {
      key,
      street,
      number,
      text_address: text,
      full_address: `${text}, ${places.city}, ${places.country}`,
      latitude: degrees(centre.latitude + north),
      longitude: degrees(centre.longitude + east),
    };
  });
}
