import type { ApiResponse } from '@services/http/response';
import { menuService, type Serving } from '@services/menu';
import { normalizeMenuList } from '@services/menu/normalizeMenu';
import { normalizeBanners, normalizePromotions } from '@services/menu/normalizePromotions';
import type { Catalogue } from '@services/models/menu';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { offerFetches, offerSlice } from '../offer/slice';
import { pizzaFetches, pizzaSlice } from '../pizza/slice';
import type { RootState } from '../rootState';
import { menuFetches, menuSlice } from './slice';

/** Where what is on the menu would be made now; null until a store is known. */
export const servingOf = ({ delivery }: RootState): Serving | null => {
  const { selectedStore, deliveryType } = delivery;
  return selectedStore && deliveryType ? { storeId: selectedStore.id, type: deliveryType } : null;
};

const dataOf = <Data>(answer: ApiResponse<Data>): Data => {
  if (!answer.ok) throw new Error('A part of the catalogue is missing');
  return answer.data;
};

/** All that a store sells, before it is chosen; null where any part of it can't be had. */
export const loadCatalogue = async (serving: Serving): Promise<Catalogue | null> => {
  try {
    const [menu, ingredients, promotions, banners] = await Promise.all([
      menuService.getMenu(serving),
      menuService.getIngredients(serving),
      menuService.getPromotions(serving),
      menuService.getBanners(serving),
    ]);
    return {
      menuList: normalizeMenuList(dataOf(menu)),
      ingredients: keysToCamelCase(dataOf(ingredients)),
      promotions: normalizePromotions(dataOf(promotions)),
      banners: normalizeBanners(dataOf(banners)),
    };
  } catch {
    return null;
  }
};

export const replaceCatalogue =
  ({ menuList, ingredients, promotions, banners }: Catalogue, serving: Serving): Thunk =>
  dispatch => {
    dispatch(menuSlice.actions.SET_SERVING(serving));
    dispatch(menuSlice.actions.CONFIRM_MENU(menuList));
    dispatch(menuSlice.actions.CONFIRM_BANNERS(banners));
    dispatch(pizzaSlice.actions.REPLACE_INGREDIENTS(ingredients));
    dispatch(offerSlice.actions.REPLACE_PROMOTIONS(promotions));
  };

export const isSameServing = (one: Serving | null, other: Serving | null) =>
  one?.storeId === other?.storeId && one?.type === other?.type;

/** Loads what the store can put on a pizza. */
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

/** Loads each part by itself, so that the menu shows what is there. */
export const getCatalogue = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const serving = servingOf(getState());
  if (!serving) return;
  // An answer about a store that has been left meanwhile says nothing.
  const isAbandoned = () => !isSameServing(servingOf(getState()), serving);
  dispatch(menuSlice.actions.SET_SERVING(serving));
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
