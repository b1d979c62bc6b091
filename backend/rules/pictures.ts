import { pictures } from '../data/pictures';
import type { Picture } from '../schemas/pictures';
import { type PictureCategory, pictureCategories } from '../schemas/sets';

const order = [...pictures.keys()];

/** The drawings of a record. Their addresses get a host when they are sent. */
export const picturesOf = (
  key: string,
  categories: readonly PictureCategory[] = pictureCategories,
): Picture[] =>
  categories.map(category => {
    const url = `/pictures/${key}/${category}.svg`;
    return {
      id: (order.indexOf(key) + 1) * 10 + pictureCategories.indexOf(category),
      key: `${key}-${category}`,
      category,
      url,
      thumbnails: { small: `${url}?size=small`, medium: `${url}?size=medium`, large: `${url}?size=large` },
    };
  });

export const productPictures = ({ key, pictured }: { key: string; pictured: boolean }) =>
  pictured ? picturesOf(key) : [];
