import type { ApiResponse } from '@services/http/response';
import { menuService, type Serving } from '@services/menu';
import { normalizeMenuList } from '@services/menu/normalizeMenu';
import { normalizeBanners, normalizePromotions } from '@services/menu/normalizePromotions';
import type { Catalogue } from '@services/models/menu';
import { now } from '@utils/clock';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { offerFetches } from '../offer/slice';
import { pizzaFetches } from '../pizza/slice';
import type { RootState } from '../rootState';
import { menuFetches, menuSlice } from './slice';

/** Returns the store and way of delivery for the menu; null until a store is known. */
export const servingOf = ({ delivery }: RootState): Serving | null => {
  const { selectedStore, deliveryType } = delivery;
  return selectedStore && deliveryType ? { storeId: selectedStore.id, type: deliveryType } : null;
};

export const catalogueOf = ({ menu, pizza, offer }: RootState): Catalogue => ({
  menuList: menu.menuList,
  banners: menu.banners,
  ingredients: pizza.ingredients,
  promotions: offer.promotions,
});

const partOf = <Data, Part>(answer: ApiResponse<Data>, normalize: (data: Data) => Part): Part | undefined => {
  try {
    return answer.ok ? normalize(answer.data) : undefined;
  } catch {
    return undefined;
  }
};

/**
 * Loads a store's catalogue before the store is chosen. Returns null if its products can't be loaded; other parts that
 * fail keep their current values.
 */
export const loadCatalogue =
  (serving: Serving): Thunk<Promise<Catalogue | null>> =>
  async (_, getState) => {
    const [menu, ingredients, promotions, banners] = await Promise.all([
      menuService.getMenu(serving),
      menuService.getIngredients(serving),
      menuService.getPromotions(serving),
      menuService.getBanners(serving),
    ]);
    const present = catalogueOf(getState());
    const menuList = partOf(menu, normalizeMenuList);
    return menuList
      ? {
          menuList,
          ingredients: partOf(ingredients, keysToCamelCase) ?? present.ingredients,
          promotions: partOf(promotions, normalizePromotions) ?? present.promotions,
          banners: partOf(banners, normalizeBanners) ?? present.banners,
        }
      : null;
  };

const setServing = (serving: Serving) =>
  menuSlice.actions.SET_SERVING({ ...serving, readAt: now().getTime() });

/** Replaces the catalogue, and clears its errors. */
export const replaceCatalogue =
  ({ menuList, ingredients, promotions, banners }: Catalogue, serving: Serving): Thunk =>
  dispatch => {
    dispatch(setServing(serving));
    dispatch(menuFetches.GET_MENU_BY_MENU_ID.success(menuList));
    dispatch(menuFetches.GET_BANNERS.success(banners));
    dispatch(pizzaFetches.GET_INGREDIENTS.success(ingredients));
    dispatch(offerFetches.GET_PROMOTIONS.success(promotions));
  };

/** Reloads the catalogue. Returns false if that fails. */
export const refreshCatalogue = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const serving = servingOf(getState());
  const catalogue = serving && (await dispatch(loadCatalogue(serving)));
  if (!catalogue) return false;
  dispatch(replaceCatalogue(catalogue, serving));
  return true;
};

export const isSameServing = (one: Serving | null, other: Serving | null) =>
  one?.storeId === other?.storeId && one?.type === other?.type;

/** Whether the menu in the state, even if it is still loading, belongs to the chosen store. */
export const isMenuOfStore = (state: RootState) => {
  const serving = servingOf(state);
  return serving !== null && isSameServing(state.menu.serving, serving);
};

/** Loads the ingredients that the store offers for pizzas. */
export const getIngredients =
  (serving: Serving): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
      pizzaFetches.GET_INGREDIENTS({
        payload: serving,
        isAbandoned: () => !isSameServing(servingOf(getState()), serving),
        service: menuService.getIngredients,
        successSelector: ({ data }) => keysToCamelCase(data),
      }),
    );

/** Loads all parts of the catalogue separately, so that the menu shows each as soon as it arrives. */
export const getCatalogue = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const serving = servingOf(getState());
  if (!serving) return;
  // Answers about a store that the customer has left are ignored.
  const isAbandoned = () => !isSameServing(servingOf(getState()), serving);
  dispatch(setServing(serving));
  const about = { payload: serving, isAbandoned };
  await Promise.all([
    dispatch(
      menuFetches.GET_MENU_BY_MENU_ID({
        ...about,
        service: menuService.getMenu,
        successSelector: ({ data }) => normalizeMenuList(data),
      }),
    ),
    dispatch(
      menuFetches.GET_BANNERS({
        ...about,
        service: menuService.getBanners,
        successSelector: ({ data }) => normalizeBanners(data),
      }),
    ),
    dispatch(
      offerFetches.GET_PROMOTIONS({
        ...about,
        service: menuService.getPromotions,
        successSelector: ({ data }) => normalizePromotions(data),
      }),
    ),
    dispatch(getIngredients(serving)),
  ]);
};
