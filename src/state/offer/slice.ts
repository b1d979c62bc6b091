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
  /** Whose choices these are, and of what, until they are bought; null where they are changes to a line of the cart. */
  draft: string | null;
  /** So many of it are bought. */
  quantity: number;
  /** Of one with what has been chosen, as the backend has told it last. */
  price: number;
}

const initialState = completeState<OfferValues, 'selectedOfferItems' | 'draft' | 'quantity'>(
  { promotions: [], currentOffer: null, selectedOfferItems: {}, draft: null, quantity: 1, price: 0 },
  ['selectedOfferItems', 'draft', 'quantity'],
);

type OfferState = typeof initialState;

export const offerSlice = createSlice({
  name: '@@OFFER',
  initialState,
  reducers: {
    /** Begins with what a line of the cart has of the offer, or with what was chosen before the customer left it. */
    START_OFFER: (
      state: Assignable<OfferState>,
      { payload: { line, draft } }: PayloadAction<{ line?: OfferLine; draft: string }>,
    ) => {
      if (line) state.selectedOfferItems = picksOf(line);
      else if (draft !== state.draft) state.selectedOfferItems = {};
      state.draft = line ? null : draft;
      state.currentOffer = null;
      state.quantity = line?.quantity ?? 1;
      state.price = 0;
      state.priceError = null;
    },
    /** The next one begins with nothing. */
    END_OFFER: state => {
      state.draft = null;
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
