import { build } from '@platform/build';

/** How addresses are looked for while somebody types one. */
export const placesAutocompleteConfig = {
  query: { key: build.GOOGLE_MAPS_API_KEY, language: 'es', components: `country:${build.COUNTRY}` },
  placesDetailsQuery: { fields: 'geometry,formatted_address,address_components' },
  /** After the last key, in milliseconds. */
  debounce: 400,
};
