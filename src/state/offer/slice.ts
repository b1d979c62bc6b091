import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GroupProduct, OfferLine } from '@services/models/cart';
import type { Promotion } from '@services/models/menu';
import { type Offer, type Picks, picksOf } from '@services/offer/steps';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, onModifyArrayElement } from '../core/reducers';

interface OfferValues {
  /** Those of the chosen store. */
  promotions: readonly Promotion[];
  /** The one that is being put together, once it has come. */
  currentOffer: Offer | null;
  /** What has been chosen of it. */
  selectedOfferItems: Picks;
  /** So many of it are bought. */
  quantity: number;
  /** Of one with what has been chosen, as the backend has told it last. */
  price: number;
}

const initialState = completeState<OfferValues, 'selectedOfferItems' | 'quantity'>(
  { promotions: [], currentOffer: null, selectedOfferItems: {}, quantity: 1, price: 0 },
  ['selectedOfferItems', 'quantity'],
);

type OfferState = typeof initialState;

export const offerSlice = createSlice({
  name: '@@OFFER',
  initialState,
  reducers: {
    /** Begins anew, with what a line of the cart has of the offer. */
    START_OFFER: (state: Assignable<OfferState>, { payload }: PayloadAction<OfferLine | undefined>) => {
      state.currentOffer = null;
      state.selectedOfferItems = payload ? picksOf(payload) : {};
      state.quantity = payload?.quantity ?? 1;
      state.price = 0;
      state.priceError = null;
    },
    /** Without a product nothing is chosen in the step any more. */
    SET_STEP_ITEM: (
      state: Assignable<OfferState>,
      { payload }: PayloadAction<{ groupId: number; item?: GroupProduct }>,
    ) => {
      const { [payload.groupId]: _, ...others } = state.selectedOfferItems;
      state.selectedOfferItems = payload.item ? { ...others, [payload.groupId]: payload.item } : others;
    },
    /** Lets a group of promotions show another of them. */
    CHANGE_PROMOTION_VARIANT: onModifyArrayElement<OfferState>()(
      'promotions',
      'id',
      'selectedPromotionVariantId',
    ),
  },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@OFFER')),
});

export const offerFetches = fetchesOf<OfferState>()('@@OFFER', {
  GET_PROMOTIONS: 'promotions',
  GET_OFFER_BY_ID: 'currentOffer',
  GET_OFFER_PRICE: 'price',
});
