import { greenTable } from '../../art/motifs/table';
import { drawing, toSvg } from '../../art/svg';
import type { Country, PictureCategory } from '../../wire/sets';
import { pictures } from '../data/pictures';
import { drawBanner } from './banner';
import { frames, type PictureSize } from './frames';
import { ingredientDrawings } from './ingredients';
import { sceneOf } from './scenes';

/** The height of the table's far edge. A pizza is seen from above, so its table reaches further up. */
const farEdge = { pizza: -34, other: 14 };

/** Returns the picture with this key as SVG, or undefined if there is none. */
export function drawPicture(
  key: string,
  category: PictureCategory,
  size: PictureSize = 'medium',
  country: Country = 'cl',
) {
  const subject = pictures.get(key);
  if (!subject) return undefined;
  if (subject.kind === 'ingredient') {
    const { icon, span } = ingredientDrawings[subject.key];
    return toSvg(drawing(70, 70, icon, { viewBox: `${-span / 2} ${-span / 2} ${span} ${span}` }));
  }
  if (subject.kind === 'banner') return drawBanner(subject, country);

  const frame = frames[category][size];
  const { width, height, sight, sightOfPizza = sight, raised = 0 } = frame;
  const h = subject.kind === 'pizza' ? sightOfPizza : sight;
  const w = Math.round((width / height) * h);
  const top = raised - h / 2;
  const { ground, dish, behind } = sceneOf(subject, frame);
  const wall = `<path d="M${-w / 2} ${top}h${w}v${h}h-${w}z" fill="${ground}"/>`;
  const table = raised ? greenTable(farEdge[subject.kind === 'pizza' ? 'pizza' : 'other'], w, top + h) : '';
  return toSvg(
    drawing(width, height, wall + table + behind + dish, {
      viewBox: `${-w / 2} ${top} ${w} ${h}`,
    }),
  );
}
