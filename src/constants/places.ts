import { build } from '@platform/build';

/** The settings for address suggestions while the customer types. */
export const placesAutocompleteConfig = {
  query: { key: build.GOOGLE_MAPS_API_KEY, language: 'es', components: `country:${build.COUNTRY}` },
  placesDetailsQuery: { fields: 'geometry,formatted_address,address_components' },
  /** The pause after the last key before suggestions are loaded, in milliseconds. */
  debounce: 400,
};
