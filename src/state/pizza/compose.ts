import { INGREDIENT_LIMITS } from '@constants/pizzas';
import { isByHalvesCategory, isMakeYourPizzaCategory, productTypes, sides } from '@constants/products';
import { findEntryOf } from '@services/cart/availability';
import { menuService } from '@services/menu';
import type { Composition as CartComposition, PizzaHalf, ProductLine } from '@services/models/cart';
import type { CatalogueIngredient, MenuEntry, Recipe } from '@services/models/menu';
import {
  asToppings,
  type Composition,
  countIngredients,
  type Half,
  type PizzaProduct,
  preferredVariant,
  withPlainOptions,
} from '@services/pizza/composition';
import { reopened } from '@services/pizza/pizzaLine';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';

const { ALL, LEFT, RIGHT } = sides;

/** The pizza of a menu entry, without the variants that aren't shown. */
export const pizzaOf = ({ menuable, variants = [] }: MenuEntry): PizzaProduct => {
  const sold = variants
    .filter(variant => !variant.menuable.hidden)
    .sort((one, other) => one.price - other.price);
  const lowest = sold[0]?.price ?? 0;
  return {
    productId: menuable.id,
    name: menuable.name,
    category: menuable.category,
    variants: sold.flatMap(({ menuableId, price, menuable: { size, crust } }) =>
      size && crust ? [{ menuableId, size, crust, price, delta: price - lowest }] : [],
    ),
  };
};

export const isOwnPizzaEntry = ({ menuable }: MenuEntry) => isMakeYourPizzaCategory(menuable.category);

const isHalvesEntry = ({ menuable }: MenuEntry) => isByHalvesCategory(menuable.category);

export const getRecipe =
  (productId: number): Thunk<Promise<Recipe | null>> =>
  async (_, getState) => {
    const answer = await menuService.getPizza({
      id: productId,
      storeId: getState().delivery.selectedStore?.id,
    });
    return answer.ok ? keysToCamelCase(answer.data) : null;
  };

/** A pizza can have as much on it as its recipe has, even where that is more than customers may choose. */
const limitOf = (recipe: readonly CatalogueIngredient[]) =>
  Math.max(INGREDIENT_LIMITS.max, countIngredients({ toppings: asToppings(recipe, ALL) }, ALL));

/** A pizza of the menu as it is made, or as a line has it; null where its recipe can't be had. */
export const composePizza =
  (entry: MenuEntry, line?: ProductLine): Thunk<Promise<Composition | null>> =>
  async (dispatch, getState) => {
    const recipe = await dispatch(getRecipe(entry.menuable.id));
    if (!recipe) return null;
    const catalogue = getState().pizza.ingredients;
    const pizza = pizzaOf(entry);
    const variant = preferredVariant(pizza, line);
    const composition: Composition = {
      ...pizza,
      size: variant?.size ?? null,
      crust: variant?.crust ?? null,
      toppings: asToppings(recipe.ingredients, ALL),
      recipes: { [ALL]: recipe.ingredients },
      freeExtras: entry.menuable.freeExtras ?? 0,
      maxIngredients: isOwnPizzaEntry(entry) ? INGREDIENT_LIMITS.max : limitOf(recipe.ingredients),
      isCheeseLocked: recipe.unpermittedModifyCheese,
    };
    return withPlainOptions(line ? reopened(composition, line, catalogue) : composition, catalogue);
  };

type Halves = NonNullable<CartComposition['halves']>;

/** A pizza of two halves: a new one, whose halves are the customer's own, or that of a line. */
export const composeHalves =
  (line?: ProductLine): Thunk<Promise<Composition | null>> =>
  async (dispatch, getState) => {
    const { menu, pizza } = getState();
    const entry = menu.menuList.find(isHalvesEntry);
    const own = menu.menuList.find(isOwnPizzaEntry);
    const entryOf = (half: PizzaHalf | undefined) => (half && findEntryOf(menu.menuList, half)) ?? own;
    const left = entryOf(line?.halves?.left);
    const right = entryOf(line?.halves?.right);
    if (!entry || !left || !right) return null;
    const [leftRecipe, rightRecipe] = await Promise.all([
      dispatch(getRecipe(left.menuable.id)),
      dispatch(getRecipe(right.menuable.id)),
    ]);
    if (!leftRecipe || !rightRecipe) return null;
    const product = pizzaOf(entry);
    const variant = preferredVariant(product, line);
    const composition: Composition = {
      ...product,
      size: variant?.size ?? null,
      crust: variant?.crust ?? null,
      toppings: [...asToppings(leftRecipe.ingredients, LEFT), ...asToppings(rightRecipe.ingredients, RIGHT)],
      recipes: { [LEFT]: leftRecipe.ingredients, [RIGHT]: rightRecipe.ingredients },
      halves: { left: pizzaOf(left), right: pizzaOf(right) },
      freeExtras: entry.menuable.freeExtras ?? 0,
      maxIngredients: INGREDIENT_LIMITS.max,
      isCheeseLocked: false,
    };
    return withPlainOptions(
      line ? reopened(composition, line as { halves: Halves }, pizza.ingredients) : composition,
      pizza.ingredients,
    );
  };

/** The pizzas that a half can be of, in the size and crust of the whole. One's own comes first. */
export const pizzasForHalf = (
  menu: readonly MenuEntry[],
  { size, crust, halves }: Composition,
  half: Half,
): MenuEntry[] => {
  const other = halves?.[half === LEFT ? RIGHT : LEFT].productId;
  const fitting = menu.filter(
    entry =>
      entry.menuableType === productTypes.PIZZA &&
      !isHalvesEntry(entry) &&
      !entry.menuable.unavailableForHalves &&
      (isOwnPizzaEntry(entry) || entry.menuable.id !== other) &&
      pizzaOf(entry).variants.some(variant => variant.size === size && variant.crust === crust),
  );
  return [...fitting.filter(isOwnPizzaEntry), ...fitting.filter(entry => !isOwnPizzaEntry(entry))];
};
