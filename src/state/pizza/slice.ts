import { createSlice } from '@reduxjs/toolkit';

export const pizzaSlice = createSlice({ name: '@@PIZZA', initialState: {}, reducers: {} });
