import type { Picture } from '../../wire/pictures';
import { type Country, type PictureCategory, pictureCategories } from '../../wire/sets';
import { pictures } from '../data/pictures';

const order = [...pictures.keys()];

/**
 * Returns the pictures of a record. Their addresses get a host when they are sent. Only pictures that contain words
 * differ between countries.
 */
export const picturesOf = (
  key: string,
  categories: readonly PictureCategory[] = pictureCategories,
  country?: Country,
): Picture[] =>
  categories.map(category => {
    const address = (size?: string) => {
      const query = new URLSearchParams({ ...(country && { country }), ...(size && { size }) }).toString();
      return `/pictures/${key}/${category}.svg${query && `?${query}`}`;
    };
    return {
      id: (order.indexOf(key) + 1) * 10 + pictureCategories.indexOf(category),
      key: `${key}-${category}`,
      category,
      url: address(),
      thumbnails: { small: address('small'), medium: address('medium'), large: address('large') },
    };
  });

export const productPictures = ({ key, pictured }: { key: string; pictured: boolean }) =>
  pictured ? picturesOf(key) : [];
