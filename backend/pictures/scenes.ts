import { cherry } from '../../art/motifs/desserts';
import { ice, lemon } from '../../art/motifs/drinks';
import { food } from '../../art/motifs/food';
import { garlic, larder } from '../../art/motifs/larder';
import { chances } from '../../art/motifs/pizza';
import { shadow } from '../../art/motifs/shadow';
import { loosePieces } from '../../art/motifs/table';
import type { Topping } from '../../art/motifs/toppings';
import { mixed, palette } from '../../art/palette';
import { place } from '../../art/svg';
import type { ComplementCategory } from '../../wire/sets';
import type { PictureSubject } from '../data/pictures';
import type { ComplementKey } from '../data/structure/complements';
import { type Dish, offerPictures } from '../data/structure/offerPictures';
import { composeProducts, isPizza } from './compose';
import type { Frame } from './frames';
import { pizzaOf } from './ingredients';
import { complementDrawings, drawPizza } from './products';

interface Scene {
  ground: string;
  /** The drawing of the food, around 0, 0. */
  dish: string;
  behind: string;
}

type Of<Kind> = Extract<PictureSubject, { kind: Kind }>;

const { basil, olive } = loosePieces;
const garden: readonly Topping[] = ['tomato', 'mushroom', 'olive'];

/** Draws pieces of a pizza's toppings that lie around it on the table. */
function scatteredToppings({ key, ingredients }: Of<'pizza'>, [x, y]: readonly [number, number]) {
  const { toppings } = pizzaOf(ingredients);
  const things = [...(toppings.length ? toppings : garden).map(topping => loosePieces[topping]), basil];
  const chance = chances(key);
  return [
    [-x, -y],
    [x, -y],
    [x, y],
    [-x, y],
  ]
    .map(([left = 0, top = 0], i) =>
      place(things[i % things.length] ?? '', left + 4 * chance(), top + 4 * chance(), 1, 45 * chance()),
    )
    .join('');
}

const pizzaScene = (pizza: Of<'pizza'>, { beside }: Frame): Scene => ({
  ground: palette.dough500,
  dish: drawPizza(pizza.key),
  behind: beside ? scatteredToppings(pizza, beside) : '',
});

/** The colours of the offers' pictures, which take turns. */
const offerLooks = [
  { ground: palette.warning500, disc: food.cheesePool },
  { ground: palette.success500, disc: mixed(palette.success500, palette.white, 0.2) },
  { ground: palette.crimson, disc: food.tomatoShade },
] as const;
const offers = Object.keys(offerPictures);

/** Moves a product of an offer outwards, for pictures with space on both sides. A pizza may extend beyond the edge. */
const spread = ([key, x, y, scale, serving]: Dish): Dish => [
  key,
  x * 2.1,
  y,
  scale * (isPizza(key) && !serving ? 1.5 : 1.15),
  serving,
];

function offerScene({ key, shows }: Of<'offer'>, { width, height }: Frame): Scene {
  const isWide = width > 2 * height;
  const { ground, disc } = offerLooks[offers.indexOf(key) % offerLooks.length] ?? offerLooks[0];
  return {
    ground,
    dish: composeProducts(isWide ? shows.map(spread) : shows),
    behind: `<circle r="${isWide ? 88 : 52}" fill="${disc}"/>`,
  };
}

const complementGrounds: Record<ComplementCategory, string> = {
  side: palette.basil50,
  extra: palette.basil50,
  sauce: palette.basil50,
  dessert: palette.garlic200,
  drink: palette.oceanGreenSoft,
};

const slice = place(lemon, 0, 0, 0.6);
const cube = ice(palette.white);
const fruit = place(cherry, 0, 2, 0.8);

/** The ingredients that stand beside each product. */
const companions: Record<ComplementKey, readonly [near: string, far: string]> = {
  'garlic-bread': [garlic, basil],
  wings: [slice, basil],
  'dough-balls': [larder.cheese, basil],
  wedges: [larder.tomatoSauce, basil],
  cola: [cube, slice],
  beer: [olive, larder.cheese],
  water: [cube, slice],
  lemonade: [slice, cube],
  wine: [larder.cheese, olive],
  'chocolate-cake': [fruit, fruit],
  cheesecake: [fruit, fruit],
  'garlic-sauce': [basil, garlic],
  'grated-cheese': [larder.cheese, basil],
  'bbq-dip': [larder.tomatoSauce, basil],
  'ranch-dip': [garlic, basil],
  'honey-mustard-dip': [basil, garlic],
};

/** Places an ingredient on the table beside the product, with its shadow. */
const standing = (thing: string, x: number, scale: number) =>
  place(shadow(8, 8) + thing, x, 45 - 9 * scale, scale);

function complementScene({ key, kind }: Of<ComplementCategory>, { beside }: Frame): Scene {
  const [near, far] = companions[key];
  const left = standing(far, -116, 1.6) + standing(near, -80, 2.1);
  const right = standing(near, 114, 1.5) + standing(far, 80, 1.9);
  return {
    ground: complementGrounds[kind],
    dish: complementDrawings[key],
    behind: beside ? left + right : '',
  };
}

/** Returns the parts of a product's or an offer's picture that fit into the frame. */
export const sceneOf = (subject: Exclude<PictureSubject, Of<'ingredient' | 'banner'>>, frame: Frame) => {
  if (subject.kind === 'pizza') return pizzaScene(subject, frame);
  return subject.kind === 'offer' ? offerScene(subject, frame) : complementScene(subject, frame);
};
