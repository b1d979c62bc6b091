import { createSlice } from '@reduxjs/toolkit';
import type { Serving } from '@services/menu';
import type { Banner, MenuEntry } from '@services/models/menu';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, onModifyArrayElement, putting } from '../core/reducers';

interface MenuValues {
  /** The products of the chosen store. */
  menuList: readonly MenuEntry[];
  banners: readonly Banner[];
  /** Whether the menu's prompts have been shown in this session. */
  modalsHasBeenShown: boolean;
  /** The store and way of delivery of this menu, and when it was requested, in milliseconds. */
  serving: (Serving & { readAt: number }) | null;
  /** How often the menu was renewed because the app was left open for long. What costs money is priced anew then. */
  renewals: number;
}

const initialState = completeState<MenuValues, 'modalsHasBeenShown' | 'serving' | 'renewals'>(
  { menuList: [], banners: [], modalsHasBeenShown: false, serving: null, renewals: 0 },
  ['modalsHasBeenShown', 'serving', 'renewals'],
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
    COUNT_RENEWAL: (state: Assignable<MenuState>) => {
      state.renewals += 1;
    },
    /** Selects the variant that a product's card and sheet show first. */
    CHANGE_MENU_VARIANT: onModifyArrayElement<MenuState>()('menuList', 'id', 'selectedVariantId'),
  },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@MENU')),
});

export const menuFetches = fetchesOf<MenuState>()('@@MENU', {
  GET_MENU_BY_MENU_ID: 'menuList',
  GET_BANNERS: 'banners',
});
