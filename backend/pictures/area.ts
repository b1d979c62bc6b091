import { countries, pictureCategories } from '../../wire/sets';
import type { Area } from '../core/area';
import { page } from '../core/page';
import { drawPicture } from './draw';
import { pictureSizes } from './frames';

const missing = new Response('No such picture', { status: 404 });

/** Answers the addresses that `picturesOf` in rules/pictures.ts writes into records. */
export const picturesArea: Area = {
  pages: [
    page({
      method: 'GET',
      path: '/pictures/:key/:file',
      answer({ params, query }) {
        const category = pictureCategories.find(one => params.file === `${one}.svg`);
        const size = pictureSizes.find(one => one === query.size);
        const country = countries.find(one => one === query.country);
        const drawing = category && drawPicture(params.key, category, size, country);
        if (!drawing) return missing.clone();
        return new Response(drawing, {
          headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' },
        });
      },
    }),
  ],
};
