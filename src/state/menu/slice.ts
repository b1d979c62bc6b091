import { createSlice } from '@reduxjs/toolkit';
import { completeState } from '../core/completeState';

interface MenuValues {
  menuList: readonly unknown[];
  banners: readonly unknown[];
}

const initialState = completeState<MenuValues>({ menuList: [], banners: [] });

export const menuSlice = createSlice({ name: '@@MENU', initialState, reducers: {} });
