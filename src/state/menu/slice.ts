import { createSlice } from '@reduxjs/toolkit';
import type { Serving } from '@services/menu';
import type { Banner, MenuEntry } from '@services/models/menu';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, onModifyArrayElement, putting } from '../core/reducers';

interface MenuValues {
  /** What the chosen store sells. */
  menuList: readonly MenuEntry[];
  banners: readonly Banner[];
  /** The prompts of the menu come once for each session. */
  modalsHasBeenShown: boolean;
  /** The store, and the way to the customer, that the menu is of, and when it was asked for, in milliseconds. */
  serving: (Serving & { readAt: number }) | null;
}

const initialState = completeState<MenuValues, 'modalsHasBeenShown' | 'serving'>(
  { menuList: [], banners: [], modalsHasBeenShown: false, serving: null },
  ['modalsHasBeenShown', 'serving'],
);

type MenuState = typeof initialState;

const put = putting<MenuState>();

export const menuSlice = createSlice({
  name: '@@MENU',
  initialState,
  reducers: {
    SET_SERVING: put('serving'),
    MODALS_HAS_BEEN_SHOWN: (state: Assignable<MenuState>) => {
      state.modalsHasBeenShown = true;
    },
    /** Lets a product's card and its sheet show a variant first. */
    CHANGE_MENU_VARIANT: onModifyArrayElement<MenuState>()('menuList', 'id', 'selectedVariantId'),
  },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@MENU')),
});

export const menuFetches = fetchesOf<MenuState>()('@@MENU', {
  GET_MENU_BY_MENU_ID: 'menuList',
  GET_BANNERS: 'banners',
});
