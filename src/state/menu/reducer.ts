import { completeState } from '../core/completeState';
import { sliceReducer } from '../core/reducer';

interface MenuValues {
  menuList: readonly unknown[];
  banners: readonly unknown[];
}

const initialState = completeState<MenuValues>({ menuList: [], banners: [] });

export type MenuState = typeof initialState;

export const menuReducer = sliceReducer({ initialState });
