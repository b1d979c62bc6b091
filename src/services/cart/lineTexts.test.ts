import { sampleLine } from '../../../test/samples';
import { loadSharedTexts } from '../../../test/texts';
import type { Ingredient } from '../models/cart';
import { partsOf } from './lineTexts';

beforeAll(loadSharedTexts);

const half = (name: string, ingredients: Ingredient[]) => ({
  menuableId: 1,
  menuableType: 'PizzaVariant',
  name,
  ingredients,
});
const ham: Ingredient = { id: 1, name: 'Jamón', action: 'add' };
const onion: Ingredient = { id: 2, name: 'Cebolla', action: 'add' };

test('a pizza of two halves tells what is on each, on both, and what is left out', () => {
  const halves = {
    left: half('Infierno', [ham, { ...onion, action: 'remove' }]),
    right: half('Vegetariana', [ham, onion]),
  };
  const texts = partsOf(sampleLine({ halves })).map(({ title, text }) => title + text);
  expect(texts).toEqual([
    'Todo: Jamón',
    'Izquierda: Infierno sin cebolla',
    'Derecha: Vegetariana con cebolla',
  ]);
});
