import { createSlice } from '@reduxjs/toolkit';
import type { CatalogueIngredient } from '@services/models/menu';
import type { Composition } from '@services/pizza/composition';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { putting } from '../core/reducers';

interface PizzaValues {
  /** The ingredients that the chosen store offers for pizzas. */
  ingredients: readonly CatalogueIngredient[];
  /** The pizza that the customer is designing on several screens. */
  composition: Composition | null;
}

const initialState = completeState<PizzaValues, 'composition'>({ ingredients: [], composition: null }, [
  'composition',
]);

type PizzaState = typeof initialState;

export const pizzaSlice = createSlice({
  name: '@@PIZZA',
  initialState,
  reducers: {
    SET_COMPOSITION: putting<PizzaState>()('composition'),
  },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@PIZZA')),
});

export const pizzaFetches = fetchesOf<PizzaState>()('@@PIZZA', { GET_INGREDIENTS: 'ingredients' });
