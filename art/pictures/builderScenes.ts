/*
 * Draws the header scenes of the pizza builder and the tutorial pictures of three countries as SVG
 * markup. The motifs supply fragments, place moves, scales and turns them, string concatenation
 * joins them, and drawing wraps the result. Later markup is painted over earlier markup, so the
 * order inside each sum decides what lies in front. Headers and tutorials both put 0, 0 in the
 * middle of their viewBox, which is why left and upper positions are negative.
 */
import { openBox } from '../motifs/box';
import { cakeSlice } from '../motifs/desserts';
import { cola, lemonade, water } from '../motifs/drinks';
import { food } from '../motifs/food';
import { skins } from '../motifs/hand';
import { flour, rawDough, rollingPin } from '../motifs/kitchen';
import { larder } from '../motifs/larder';
import { halvesPizza, pizza } from '../motifs/pizza';
import { wedges } from '../motifs/sides';
import { greenTable, loosePieces } from '../motifs/table';
import { pieces, type Topping } from '../motifs/toppings';
import { palette } from '../palette';
import { drawing, place } from '../svg';

/** A table by a wall, up to where it reaches. Lies behind a card, so that nothing stands below y = 75. */
const table = (wall: string, farEdge: number, content: string) =>
  drawing(
    420,
    300,
    `<path d="M-210-150h420v300h-420z" fill="${wall}"/>${greenTable(farEdge, 420, 150)}${content}`,
    { viewBox: '-210 -150 420 300' },
  );

/**
 * Seen from above: the far edge at -124 leaves only a strip of 26 units, from -150, to the wall.
 */
const lying = (content: string) => table(palette.dough500, -124, content);
/**
 * Seen from the side: with the far edge at 12 the wall takes 162 of the 300 units, so upright food
 * and drinks show against it.
 */
const standing = (wall: string, content: string) => table(wall, 12, content);

/**
 * Each spot is topping, x, y and turn; the scale is fixed at 2.2. A list rather than a map lets a
 * topping occur twice, as pepperoni does in one header. The join with an empty string matters,
 * since turning the array into text directly would put commas between the fragments.
 */
const scatter = (spots: readonly (readonly [Topping, number, number, number])[]) =>
  spots.map(([topping, x, y, turn]) => place(loosePieces[topping], x, y, 2.2, turn)).join('');

/**
 * The shade disc is one unit larger and shifted by 1, 1, so it shows as an edge at the lower right
 * only. Along that diagonal it reaches about 56.4 against 54 for the board, and at the upper left
 * about 53.6, which the board hides.
 */
const boardOfWood = `<circle cx="1" cy="1" r="55" fill="${food.woodShade}"/><circle r="54" fill="${food.wood}"/>`;

/**
 * Starts near the centre and winds outwards. It is painted after the dough, and both are joined
 * before place is called, so one scale keeps them aligned: 2 in the header, 0.82 in the tutorial.
 */
const sauceSwirl = `<path d="M-2 2c0-8 12-6 12 2s-14 14-22 4 0-26 16-24 24 18 16 30-28 16-38 4-8-34 6-42" stroke="${food.tomato}" stroke-width="9" stroke-linecap="round" fill="none"/>`;

/**
 * A bare fragment without a position or a frame; the header that uses it adds both.
 */
const finished = pizza({ toppings: ['pepperoni', 'olive', 'basil'] });

/**
 * Flour and pizza keep the same places in each picture built here, so the base, left and right
 * versions differ only in their toppings. An empty list stands for a half with nothing on it.
 */
const halves = (left: readonly Topping[], right: readonly Topping[]) =>
  lying(flour(-150, -80, 1) + flour(160, 10, 1.2) + place(halvesPizza(left, right), 0, -26, 2.1));

/**
 * The main pizza comes last in its scene, at 0, -26, so loose pieces and tools that reach under it
 * are covered. In the drinks scene the water comes last and is larger, 1.8 against 1.5, which puts
 * it in front of the other two.
 */
export const headers = {
  make_your_own_pizza: lying(
    flour(-140, 20, 1.3) +
      flour(150, -90, 1.2) +
      place(rollingPin, -160, -70, 1.1, -62) +
      scatter([
        ['basil', 145, -20, 20],
        ['tomato', 168, 40, 0],
        ['mushroom', 130, -118, 30],
        ['olive', -130, 50, 0],
      ]) +
      place(finished, 0, -26, 2.1),
  ),
  edit_your_own_pizza: lying(
    flour(-140, -80, 1.3) +
      flour(140, 40, 1.2) +
      place(larder.tomatoSauce, -152, 32, 3.6) +
      place(larder.cheese, 156, -98, 4) +
      place(rollingPin, -150, -100, 0.9, -35) +
      scatter([
        ['pepperoni', 138, -30, 0],
        ['pepperoni', 172, -14, 90],
        ['mushroom', 142, 28, 20],
        ['pepper', 180, 40, 0],
        ['basil', -128, -26, 0],
      ]) +
      place(boardOfWood + rawDough + sauceSwirl, 0, -26, 2),
  ),
  pizza_by_halves_base: halves([], []),
  pizza_by_halves_left_half: halves(['pepperoni'], []),
  pizza_by_halves_right_half: halves([], ['mushroom', 'pepper']),
  pizza_offer_background: table(
    palette.warning500,
    -124,
    scatter([
      ['tomato', -150, -90, 0],
      ['basil', -158, 10, 40],
      ['mushroom', 152, -100, 30],
      ['olive', 160, 0, 0],
    ]) + place(pizza({ toppings: ['pepperoni', 'mushroom'] }), 0, -26, 2.1),
  ),
  side_offer_background: standing(
    palette.basil50,
    place(wedges, -76, -16, 1.6) + place(cakeSlice, 84, -4, 1.5),
  ),
  drink_offer_background: standing(
    palette.oceanGreenSoft,
    place(cola, -100, -12, 1.5) + place(lemonade, 100, -12, 1.5) + place(water, 0, -24, 1.8),
  ),
};

/**
 * Has to come before the content of a tutorial picture, because it is a filled shape that would
 * otherwise cover it.
 */
const blob = `<path d="M-132 8c-8-56 34-88 88-90S20-98 72-80s70 60 58 104S68 88 12 88-124 86-132 8z" fill="${palette.basil50}"/>`;

/** A round choice of portions, 36 wide around 0, 0. */
const portion = (filled: string) =>
  `<circle r="16.5" fill="${palette.white}" stroke="${palette.oceanGreen}" stroke-width="3"/><path d="${filled}" fill="${palette.oceanGreen}"/>`;

/**
 * The order of the pair counts: the first colour fills the hand, the second draws the creases
 * between the fingers.
 */
const [skin, skinShade] = skins.light;

/** A hand from below whose finger points at 0, 0. */
const finger = (sleeve: string) =>
  `<path d="M-2 62c-18-12-22-26-18-32 3-4 8-2 12 4V6a8 8 0 0 1 16 0v22c2-4 12-4 14 1 3-3 11-2 12 3 4-2 10 0 10 6 0 14-2 24-10 32v26H2z" fill="${skin}"/>` +
  `<path d="M8 28v14M22 30v12M34 34v10" stroke="${skinShade}" stroke-width="3" stroke-linecap="round"/><path d="M-4 5a4 4 0 0 1 8 0v4h-8z" fill="${palette.white}"/>` +
  `<path d="M-4 74h44v32H-4z" fill="${sleeve}" stroke="${sleeve}" stroke-width="6" stroke-linejoin="round"/>`;

/** What is on the pizzas of a country's tutorial, and what the hand that makes them wears. */
interface Taste {
  /**
   * The single piece shown enlarged on the white disc in the second picture, under the pointing
   * finger.
   */
  ingredient: Topping;
  /**
   * In the order left, middle, right of the third picture. The middle one is also the finished
   * pizza of the first picture, so changing it alters two drawings.
   */
  pizzas: readonly [Topping[], Topping[], Topping[]];
  /**
   * A colour, used for both the fill and the outline of the sleeve.
   */
  sleeve: string;
}

/**
 * Returns three entries whose keys end in the country code without a separator, so 'cl' gives
 * img_tutorial_1cl to img_tutorial_3cl. In the first, dashes of .1 with round caps of width 6 turn
 * the line into dots, one every 11.1 units. In the third, the middle pizza is placed last because
 * at 1.3 it overlaps its neighbours, which are drawn at 0.95.
 */
const tutorialOf = (country: string, { ingredient, pizzas: [left, middle, right], sleeve }: Taste) => {
  // Puts the blob behind the content, with x from -140 to 140 and y from -100 to 100.
  const scene = (content: string) => drawing(280, 200, blob + content, { viewBox: '-140 -100 280 200' });
  return {
    [`img_tutorial_1${country}`]: scene(
      `<path d="M-88 26 0-22 88 26" stroke="${palette.oceanGreen}" stroke-width="6" stroke-linecap="round" stroke-dasharray=".1 11"/>` +
        place(rawDough + sauceSwirl, -88, 26, 0.82) +
        place(pizza({ toppings: middle }), 0, -22, 0.82) +
        place(openBox, 42, -24, 0.92),
    ),
    [`img_tutorial_2${country}`]: scene(
      place(portion('M0-11a11 11 0 0 0 0 22z'), -50, -52) +
        place(portion('M-11 0a11 11 0 0 1 22 0 11 11 0 0 1-22 0z'), 0, -66) +
        place(portion('M0-11a11 11 0 0 1 0 22z'), 50, -52) +
        `<circle cy="2" r="36" fill="${palette.white}"/>` +
        place(pieces[ingredient], 0, -3, 2.8) +
        place(finger(sleeve), 4, 12),
    ),
    [`img_tutorial_3${country}`]: scene(
      place(pizza({ toppings: left }), -68, 4, 0.95) +
        place(pizza({ toppings: right }), 68, 4, 0.95) +
        place(pizza({ toppings: middle }), 0, -4, 1.3),
    ),
  };
};

/**
 * The spreads merge into one flat object of nine entries. A repeated country code would silently
 * replace the earlier three, since equal keys overwrite each other.
 */
export const tutorials = {
  ...tutorialOf('cl', {
    ingredient: 'mushroom',
    pizzas: [['mushroom', 'pepper'], ['pepperoni', 'olive'], ['shrimp']],
    sleeve: palette.oceanGreen,
  }),
  ...tutorialOf('es', {
    ingredient: 'olive',
    pizzas: [
      ['ham', 'olive'],
      ['chorizo', 'pepper'],
      ['tomato', 'basil'],
    ],
    sleeve: palette.crimson,
  }),
  ...tutorialOf('pt', {
    ingredient: 'chorizo',
    pizzas: [
      ['shrimp', 'pepper'],
      ['chorizo', 'onion'],
      ['ham', 'mushroom'],
    ],
    sleeve: palette.basil500,
  }),
};
