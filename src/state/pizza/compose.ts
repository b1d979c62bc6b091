import { MAX_INGREDIENTS, MIN_INGREDIENTS } from '@constants/pizzas';
import { pizzaCategories, sides } from '@constants/products';
import { getResponseError } from '@services/apiErrors';
import { findMenuEntryForLine } from '@services/cart/availability';
import { findSelectedVariant, menuItemToCartItem } from '@services/cart/menuLines';
import { isRefusal } from '@services/http/response';
import { menuService } from '@services/menu';
import type { CartComposition, PizzaHalf, ProductLine } from '@services/models/cart';
import type { CatalogueIngredient, MenuEntry, Recipe } from '@services/models/menu';
import type { Offer } from '@services/offer/steps';
import {
  addSideToIngredients,
  type Composition,
  getDefaultPizzaVariant,
  type HalfPizza,
  withPlainOptions,
} from '@services/pizza/composition';
import { getBasePizzaByCategory, inVersions, pizzaOf } from '@services/pizza/menuPizzas';
import { reopened } from '@services/pizza/pizzaLine';
import { menuTerms, offerTerms } from '@services/pizza/terms';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { atOwnPrices } from '../loyalties/pizzaDiscount';
import { getIngredients, servingOf } from '../menu/catalogue';
import { tellUnsold } from '../menu/unsold';

const { ALL, LEFT, RIGHT } = sides;
const { BY_HALVES, MAKE_YOUR_PIZZA } = pizzaCategories;

/**
 * The result of loading a part of a pizza: null if another attempt may succeed, undefined if the customer has been told
 * that it isn't sold.
 */
type Had<Part> = Promise<Part | null | undefined>;

const getRecipe =
  (entry: MenuEntry): Thunk<Had<Recipe>> =>
  async (dispatch, getState) => {
    const storeId = getState().delivery.selectedStore?.id;
    const answer = await menuService.getPizza({ id: entry.menuable.id, storeId });
    if (answer.ok) return { ingredients: [], ...keysToCamelCase(answer.data) };
    if (!isRefusal(answer.problem)) return null;
    await dispatch(tellUnsold([menuItemToCartItem(entry)], getResponseError(answer)));
    return undefined;
  };

/**
 * Returns the ingredients for pizzas. If they failed to load with the menu, they are requested again. Null if that
 * fails, too.
 */
const getLarder = (): Thunk<Promise<readonly CatalogueIngredient[] | null>> => async (dispatch, getState) => {
  const serving = servingOf(getState());
  const isMissing = () => getState().pizza.ingredients.length === 0;
  if (serving && isMissing()) await dispatch(getIngredients(serving));
  const { ingredients, ingredientsError } = getState().pizza;
  return isMissing() && ingredientsError ? null : ingredients;
};

/** A pizza from a cart line or from a combo's products. */
type MadePizza = CartComposition & Pick<ProductLine, 'withLoyalty'>;

/**
 * Returns the pizza with the variants and prices that apply here: an offer has prices of its own, and points buy a
 * single variant.
 */
const asSold =
  (entry: MenuEntry, line?: MadePizza, offer?: Offer): Thunk<MenuEntry> =>
  (_, getState) => {
    if (offer) return entry;
    if (line?.withLoyalty) return inVersions(entry, id => (id === line.menuableId ? 0 : undefined));
    return atOwnPrices(getState(), entry);
  };

/** Prepares a pizza of the menu, an offer or a cart line, so that the customer can change it. */
export const composePizza =
  (entry: MenuEntry, line?: MadePizza, offer?: Offer): Thunk<Had<Composition>> =>
  async (dispatch, getState) => {
    const [recipe, catalogue] = await Promise.all([dispatch(getRecipe(entry)), dispatch(getLarder())]);
    if (!recipe) return recipe;
    if (!catalogue) return null;
    const { menu, settings } = getState();
    const pizza = pizzaOf(dispatch(asSold(entry, line, offer)));
    // An offer's advertised price is that of its cheapest variants, so they are selected first.
    const opening = offer ? pizza.variants[0] : findSelectedVariant(entry)?.menuable;
    const isAlwaysWhole = offer || line?.withLoyalty || entry.menuable.unavailableForHalves;
    const byHalves = isAlwaysWhole ? undefined : getBasePizzaByCategory(menu.menuList, BY_HALVES);
    const variant = getDefaultPizzaVariant(pizza, line ?? opening);
    const composition: Composition = {
      ...pizza,
      size: variant?.size ?? null,
      crust: variant?.crust ?? null,
      toppings: addSideToIngredients(recipe.ingredients, ALL),
      recipes: { [ALL]: recipe.ingredients },
      ...(byHalves && { byHalves: pizzaOf(byHalves) }),
      withLoyalty: line?.withLoyalty,
      ...(offer
        ? offerTerms(entry.menuable, recipe, offer, settings.settings)
        : menuTerms(entry.menuable, recipe)),
    };
    return withPlainOptions(line ? reopened(composition, line, catalogue) : composition, catalogue);
  };

type Halves = NonNullable<CartComposition['halves']>;

/** Prepares a pizza of the menu as one half. */
export const composeHalf =
  (entry: MenuEntry): Thunk<Had<HalfPizza>> =>
  async dispatch => {
    const recipe = await dispatch(getRecipe(entry));
    return recipe && { pizza: pizzaOf(entry), recipe: recipe.ingredients };
  };

/** Prepares a pizza in halves: a new one whose halves the customer designs, or that of a cart line. */
export const composeHalves =
  (line?: ProductLine): Thunk<Promise<Composition | null>> =>
  async (dispatch, getState) => {
    const { menu } = getState();
    const entry = getBasePizzaByCategory(menu.menuList, BY_HALVES);
    const ownEntry = getBasePizzaByCategory(menu.menuList, MAKE_YOUR_PIZZA);
    if (!entry) return null;
    const loadOwn = ownEntry ? dispatch(composeHalf(ownEntry)) : null;
    const load = (half: PizzaHalf | undefined) => {
      const chosen = half && findMenuEntryForLine(menu.menuList, half);
      return chosen && chosen !== ownEntry ? dispatch(composeHalf(chosen)) : loadOwn;
    };
    const [left, right, own, catalogue] = await Promise.all([
      load(line?.halves?.left),
      load(line?.halves?.right),
      loadOwn,
      dispatch(getLarder()),
    ]);
    if (!left || !right || !catalogue) return null;
    const product = pizzaOf(dispatch(asSold(entry)));
    const variant = getDefaultPizzaVariant(product, line);
    const composition: Composition = {
      ...product,
      size: variant?.size ?? null,
      crust: variant?.crust ?? null,
      toppings: [...addSideToIngredients(left.recipe, LEFT), ...addSideToIngredients(right.recipe, RIGHT)],
      recipes: { [LEFT]: left.recipe, [RIGHT]: right.recipe },
      halves: { left: left.pizza, right: right.pizza },
      ownHalf: own ?? undefined,
      freeExtras: entry.menuable.freeExtras ?? 0,
      minIngredients: MIN_INGREDIENTS,
      maxIngredients: MAX_INGREDIENTS,
      lockedCategories: [],
    };
    return withPlainOptions(
      line ? reopened(composition, line as { halves: Halves }, catalogue) : composition,
      catalogue,
    );
  };
