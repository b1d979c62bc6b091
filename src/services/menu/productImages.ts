import { imageCategories, sizeImage } from '@constants/products';
import { toCamelCase } from '@utils/keyCase';
import type { Picture } from '../models/picture';

type Pictures = readonly Picture[] | null | undefined;

/** A picture in one of the sizes of `sizeImage`; undefined where it hasn't got it. */
export const thumbnailOf = ({ thumbnails }: Picture, size: string) =>
  Object.entries(thumbnails ?? {}).find(([name]) => name === toCamelCase(size))?.[1];

/** The first picture of a category, in that size or not at all. */
export const getImageUri = (pictures: Pictures, category: string, size: string) => {
  const picture = pictures?.find(each => each.category === category);
  const uri = picture && thumbnailOf(picture, size);
  return uri ? { uri } : null;
};

export const getProductImage = (pictures: Pictures, category: string = imageCategories.PHOTO_APP) =>
  getImageUri(pictures, category, sizeImage.SMALL);

export const getLargeProductImage = (pictures: Pictures, category: string = imageCategories.PIZZA_EDIT) =>
  getImageUri(pictures, category, sizeImage.LARGE);
