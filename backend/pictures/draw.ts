import { cherry } from '../../art/motifs/desserts';
import { ice, lemon } from '../../art/motifs/drinks';
import { larder } from '../../art/motifs/larder';
import { pieces } from '../../art/motifs/toppings';
import { palette } from '../../art/palette';
import { drawing, place, toSvg } from '../../art/svg';
import type { Country, PictureCategory } from '../../wire/sets';
import { type PictureSubject, pictures } from '../data/pictures';
import { complements } from '../data/structure/complements';
import { drawBanner } from './banner';
import { composeProducts } from './compose';
import { ingredientDrawings, pizzaOf } from './ingredients';
import { complementDrawings, drawPizza } from './products';

export const pictureSizes = ['small', 'medium', 'large'] as const;
type PictureSize = (typeof pictureSizes)[number];

interface Scene {
  /** Around 0, 0 and at most 96 wide. */
  drawing: string;
  ground: string;
  /** Lies about on the table, left and right. */
  scattered: readonly string[];
}

const small = (drawing: string, scale = 0.8) => place(drawing, 0, 0, scale);

const tables = {
  side: { ground: palette.basil50, scattered: [pieces.basil] },
  extra: { ground: palette.basil50, scattered: [pieces.basil] },
  sauce: { ground: palette.basil50, scattered: [pieces.basil] },
  dessert: { ground: palette.garlic500, scattered: [small(cherry)] },
  drink: { ground: palette.oceanGreenSoft, scattered: [ice(palette.white), small(lemon, 0.6)] },
} as const;

const alcohol = new Set(complements.filter(one => one.alcohol).map(({ key }) => key));
/** What goes with beer and wine. */
const nibbles = [pieces.olive, larder.cheese];

const garden = [pieces.tomato, pieces.mushroom, pieces.basil, pieces.olive, pieces.pepper];

function sceneOf(subject: Exclude<PictureSubject, { kind: 'ingredient' | 'banner' }>): Scene {
  switch (subject.kind) {
    case 'pizza': {
      const toppings = pizzaOf(subject.ingredients).toppings.map(topping => pieces[topping]);
      return {
        drawing: drawPizza(subject.key),
        ground: palette.dough500,
        scattered: toppings.length ? [...toppings, pieces.basil] : garden,
      };
    }
    case 'offer':
      return {
        drawing: composeProducts(subject.shows),
        ground: palette.warning500,
        scattered: [pieces.tomato, pieces.basil],
      };
    default:
      return {
        drawing: complementDrawings[subject.key],
        ...tables[subject.kind],
        ...(alcohol.has(subject.key) && { scattered: nibbles }),
      };
  }
}

const square = [300, 300] as const;
const wide = [800, 300] as const;

const shapes: Record<PictureCategory, Record<PictureSize, readonly [width: number, height: number]>> = {
  photo: { small: square, medium: wide, large: square },
  photo_app: { small: square, medium: square, large: square },
  pizza_edit: { small: square, medium: [420, 300], large: [375, 300] },
  icon: { small: square, medium: square, large: [375, 300] },
};

/** The height of the picture, where a dish is at most 96 high. */
const HEIGHT = 110;
/** The small ones are shown in circles and in strips, both of which the dish has to fit in. */
const SMALL_HEIGHT = 140;

/** Where things lie about beside the middle square, so ordered that each kind comes on both sides. */
const besideSpots = [
  [-74, -28, 20],
  [74, 30, 200],
  [99, -22, 60],
  [-100, 18, 110],
  [-64, 40, 250],
  [70, -36, 330],
  [123, 24, 150],
  [-122, -24, 300],
];

/** The picture with this key as SVG, or undefined when there is none. */
export function drawPicture(
  key: string,
  category: PictureCategory,
  size: PictureSize = 'medium',
  country: Country = 'cl',
) {
  const subject = pictures.get(key);
  if (!subject) return undefined;
  if (subject.kind === 'ingredient')
    return toSvg(drawing(70, 70, ingredientDrawings[subject.key].icon, { viewBox: '-10.5 -10.5 21 21' }));

  if (subject.kind === 'banner') return drawBanner(subject, country);

  const scene = sceneOf(subject);
  const [width, height] = shapes[category][size];
  const h = category === 'photo' && size === 'small' ? SMALL_HEIGHT : HEIGHT;
  const w = Math.round((width / height) * h);
  const beside = besideSpots
    .filter(([x = 0]) => w > h && Math.abs(x) < w / 2 + 8)
    .map(([x = 0, y = 0, turn], i) =>
      place(scene.scattered[i % scene.scattered.length] ?? '', x, y, 1.2, turn),
    );
  const table = `<path d="M${-w / 2}-${h / 2}h${w}v${h}h-${w}z" fill="${scene.ground}"/>`;
  return toSvg(
    drawing(width, height, table + beside.join('') + scene.drawing, {
      viewBox: `${-w / 2} ${-h / 2} ${w} ${h}`,
    }),
  );
}
