import { createSlice } from '@reduxjs/toolkit';
import type { LoyaltyLevel, Reward } from '@services/models/loyalty';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';

interface LoyaltiesValues {
  /** The products that the chosen store sells for points, in the backend's order. */
  loyalties: readonly Reward[];
  loyaltyLevels: readonly LoyaltyLevel[];
}

const initialState = completeState<LoyaltiesValues>({ loyalties: [], loyaltyLevels: [] });

export const loyaltiesSlice = createSlice({
  name: '@@LOYALTIES',
  initialState,
  reducers: {},
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@LOYALTIES')),
});

export const loyaltiesFetches = fetchesOf<typeof initialState>()('@@LOYALTIES', {
  GET_LOYALTIES: 'loyalties',
  GET_LOYALTY_LEVELS: 'loyaltyLevels',
});
