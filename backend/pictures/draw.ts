import { cherry } from '../../art/motifs/desserts';
import { ice, lemon } from '../../art/motifs/drinks';
import { larder } from '../../art/motifs/larder';
import { pieces } from '../../art/motifs/toppings';
import { palette } from '../../art/palette';
import { drawing, place, toSvg } from '../../art/svg';
import type { Country, PictureCategory } from '../../wire/sets';
import { type PictureSubject, pictures } from '../data/pictures';
import { complements } from '../data/structure/complements';
import type { Dish } from '../data/structure/offerPictures';
import { drawBanner } from './banner';
import { composeProducts, isPizza } from './compose';
import { ingredientDrawings, pizzaOf } from './ingredients';
import { complementDrawings, drawPizza } from './products';

export const pictureSizes = ['small', 'medium', 'large'] as const;
type PictureSize = (typeof pictureSizes)[number];

interface Scene {
  /** Around 0, 0 and at most 96 wide. */
  drawing: string;
  /** The same for a picture that is much wider than high. */
  wide?: string;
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

/** A dish of an offer where there is room on both sides; a pizza may reach over the edge. */
const spread = ([key, x, y, scale, serving]: Dish): Dish => [
  key,
  x * 2.1,
  y,
  scale * (isPizza(key) && !serving ? 1.5 : 1.15),
  serving,
];

const garden = [pieces.tomato, pieces.mushroom, pieces.basil, pieces.olive, pieces.pepper];

/** What is left on the table after making a product. */
function crumbsOf(key: string): readonly string[] {
  const subject = pictures.get(key);
  return subject && subject.kind !== 'ingredient' && subject.kind !== 'banner'
    ? sceneOf(subject).scattered
    : [];
}

function sceneOf(subject: Exclude<PictureSubject, { kind: 'ingredient' | 'banner' }>): Scene {
  switch (subject.kind) {
    case 'pizza': {
      const toppings = pizzaOf(subject.ingredients).toppings.map(topping => pieces[topping]);
      return {
        drawing: drawPizza(subject.key),
        wide: place(drawPizza(subject.key), 0, 0, 2.35),
        ground: palette.dough500,
        scattered: toppings.length ? [...toppings, pieces.basil] : garden,
      };
    }
    case 'offer':
      return {
        drawing: composeProducts(subject.shows),
        wide: composeProducts(subject.shows.map(spread)),
        ground: palette.warning500,
        scattered: [...new Set(subject.shows.flatMap(([key]) => crumbsOf(key)))],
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
/** The small ones are shown in circles and in strips, both of which a dish has to fit in, unless it is round. */
const SMALL_HEIGHT = 140;

/** Where things lie about beside the dish, first those that a picture of 7 : 5 has room for. */
const besideSpots = [
  [-74, -28, 20],
  [74, 30, 200],
  [-64, 40, 250],
  [70, -36, 330],
  [-122, -30, 20],
  [121, 32, 200],
  [-118, 30, 110],
  [124, -26, 60],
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
  const h = category === 'photo' && size === 'small' && subject.kind !== 'pizza' ? SMALL_HEIGHT : HEIGHT;
  const w = Math.round((width / height) * h);
  const isWide = w > 2 * h;
  const beside = besideSpots
    .filter(([x = 0]) => (isWide ? Math.abs(x) > 90 : w > h && Math.abs(x) < w / 2 + 8))
    .map(([x = 0, y = 0, turn], i) =>
      place(scene.scattered[i % scene.scattered.length] ?? '', x, y, 1.2, turn),
    );
  const table = `<path d="M${-w / 2}-${h / 2}h${w}v${h}h-${w}z" fill="${scene.ground}"/>`;
  return toSvg(
    drawing(width, height, table + beside.join('') + ((isWide && scene.wide) || scene.drawing), {
      viewBox: `${-w / 2} ${-h / 2} ${w} ${h}`,
    }),
  );
}
