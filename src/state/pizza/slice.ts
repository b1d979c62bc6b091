import { createSlice } from '@reduxjs/toolkit';
import type { CatalogueIngredient } from '@services/models/menu';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { putting } from '../core/reducers';

interface PizzaValues {
  /** What the chosen store can put on a pizza. */
  ingredients: readonly CatalogueIngredient[];
}

const initialState = completeState<PizzaValues>({ ingredients: [] });

type PizzaState = typeof initialState;

export const pizzaSlice = createSlice({
  name: '@@PIZZA',
  initialState,
  reducers: { REPLACE_INGREDIENTS: putting<PizzaState>()('ingredients') },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@PIZZA')),
});

export const pizzaFetches = fetchesOf<PizzaState>()('@@PIZZA', { GET_INGREDIENTS: 'ingredients' });
