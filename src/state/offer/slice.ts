import { createSlice } from '@reduxjs/toolkit';
import { completeState } from '../core/completeState';

interface OfferValues {
  promotions: readonly unknown[];
}

const initialState = completeState<OfferValues>({ promotions: [] });

export const offerSlice = createSlice({ name: '@@OFFER', initialState, reducers: {} });
