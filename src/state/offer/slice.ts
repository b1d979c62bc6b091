import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Promotion } from '@services/models/menu';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, putting } from '../core/reducers';

interface OfferValues {
  /** Those of the chosen store. */
  promotions: readonly Promotion[];
}

const initialState = completeState<OfferValues>({ promotions: [] });

type OfferState = typeof initialState;

export const offerSlice = createSlice({
  name: '@@OFFER',
  initialState,
  reducers: {
    REPLACE_PROMOTIONS: putting<OfferState>()('promotions'),
    /** Lets a group of promotions show another of them. */
    CHANGE_PROMOTION_VARIANT: (
      state: Assignable<OfferState>,
      { payload }: PayloadAction<{ promotionId: number; variantId: number }>,
    ) => {
      state.promotions = state.promotions.map(promotion =>
        promotion.id === payload.promotionId
          ? { ...promotion, selectedPromotionVariantId: payload.variantId }
          : promotion,
      );
    },
  },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@OFFER')),
});

export const offerFetches = fetchesOf<OfferState>()('@@OFFER', { GET_PROMOTIONS: 'promotions' });
