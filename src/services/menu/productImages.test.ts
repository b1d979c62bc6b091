/*
 * Checks which picture and thumbnail are chosen for a category, and when the result is null.
 */
import type { Picture } from '../models/picture';
import { getImageUri, getLargeProductImage, getProductImage } from './productImages';

const picture = (category: string, thumbnails: Record<string, string>) =>
  ({ category, thumbnails, url: 'whole' }) as unknown as Picture;

const pictures = [
  picture('icon', { small: 'icon' }),
  picture('photo_app', { extraLarge: 'huge', small: '' }),
  picture('photo_app', { small: 'second' }),
  picture('pizza_edit', { large: 'edit' }),
];

test('only the first picture of a category counts, in the size that is asked for', () => {
  // The size is converted to camel case first, so "extra_large" finds the key "extraLarge".
  expect(getImageUri(pictures, 'photo_app', 'extra_large')).toEqual({ uri: 'huge' });
  expect(getLargeProductImage(pictures)).toEqual({ uri: 'edit' });
  expect(getProductImage(pictures, 'icon')).toEqual({ uri: 'icon' });
  // The first photo_app picture has an empty small thumbnail, which gives null; the second
  // picture's "second" isn't used instead.
  expect([getProductImage(pictures), getProductImage(null)]).toEqual([null, null]);
});
