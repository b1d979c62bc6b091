import { z } from 'zod';

const key = z.string().min(1);

const COORDINATES = /^(-?\d+(?:\.\d+)?),(-?\d+(?:\.\d+)?)$/;

export const geocodeQuery = z.strictObject({
  key,
  latlng: z
    .string()
    .regex(COORDINATES, 'must be a latitude and a longitude')
    .transform(text => {
      const [latitude = 0, longitude = 0] = text.split(',').map(Number);
      return { latitude, longitude };
    })
    .refine(
      ({ latitude, longitude }) => Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180,
      'is on no map',
    ),
});

export const autocompleteQuery = z.strictObject({
  key,
  input: z.string().min(1),
  /** The language of the results, which is Spanish even for Portuguese customers. */
  language: z.literal('es'),
  components: z.string().regex(/^country:[a-z]{2}$/, 'must name a country'),
});

const placeFields = ['geometry', 'formatted_address', 'address_components'] as const;

export const detailsQuery = z.strictObject({
  key,
  place_id: z.string().min(1),
  fields: z
    .string()
    .transform(text => text.split(','))
    .pipe(z.array(z.enum(placeFields))),
});

export interface AddressComponent {
  short_name: string;
  long_name: string;
  types: string[];
}

export interface Place {
  formatted_address: string;
  address_components: AddressComponent[];
  /** The position; a search by position may omit it. */
  geometry?: { location: { lat: number; lng: number } };
}

export interface Geocoding {
  status: 'OK' | 'ZERO_RESULTS';
  results: Place[];
}

export interface Prediction {
  description: string;
  place_id: string;
  structured_formatting: { main_text: string; secondary_text: string };
}

export interface Autocompletion {
  status: 'OK' | 'ZERO_RESULTS';
  predictions: Prediction[];
}

export interface PlaceDetails {
  status: 'OK';
  result: Partial<Place>;
}
