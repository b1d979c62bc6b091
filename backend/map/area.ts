/*
 * Serves single map tiles as SVG images. A request's numbers are checked first, and only a tile
 * that exists is drawn; the rest get a 404.
 */
import type { Area } from '../core/area';
import { page } from '../core/page';
import { drawMap } from './draw';

const FARTHEST = 12;
const NEAREST = 20;

const missing = new Response('No such part of the map', { status: 404 });

/** Reads the numbers of a tile. Returns none if the tile doesn't exist. */
function readTile(parts: readonly string[]) {
  // Anything but plain digits becomes NaN, which fails each comparison below, so '-1' and 'x' are
  // refused.
  const [zoom = 0, column = 0, row = 0] = parts.map(part => (/^\d+$/.test(part) ? Number(part) : Number.NaN));
  const exists = zoom >= FARTHEST && zoom <= NEAREST && column < 2 ** zoom && row < 2 ** zoom;
  return exists ? ([zoom, column, row] as const) : undefined;
}

export const mapArea: Area = {
  pages: [
    page({
      method: 'GET',
      path: '/map/:zoom/:column/:file',
      answer({ params }) {
        const [row = '', ending] = params.file.split('.');
        const tile = ending === 'svg' && readTile([params.zoom, params.column, row]);
        // A response's body can be read only once, so each request gets a copy.
        if (!tile) return missing.clone();
        return new Response(drawMap(...tile), {
          headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' },
        });
      },
    }),
  ],
};
