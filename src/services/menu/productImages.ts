import { imageCategories, sizeImage } from '@constants/products';
import { toCamelCase } from '@utils/keyCase';
import type { Picture } from '../models/picture';

type Pictures = readonly Picture[] | null | undefined;

/** Returns a picture's thumbnail in one of the sizes of `sizeImage`; undefined if there is none. */
export const thumbnailOf = ({ thumbnails }: Picture, size: string) =>
  Object.entries(thumbnails ?? {}).find(([name]) => name === toCamelCase(size))?.[1];

/** Returns the thumbnail of a category's first picture; undefined if it lacks that size. */
export const getImageUri = (pictures: Pictures, category: string, size: string) => {
  const picture = pictures?.find(each => each.category === category);
  const uri = picture && thumbnailOf(picture, size);
  return uri ? { uri } : null;
};

export const getProductImage = (pictures: Pictures, category: string = imageCategories.PHOTO_APP) =>
  getImageUri(pictures, category, sizeImage.SMALL);

export const getLargeProductImage = (pictures: Pictures, category: string = imageCategories.PIZZA_EDIT) =>
  getImageUri(pictures, category, sizeImage.LARGE);
