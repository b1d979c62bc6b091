import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GroupProduct, OfferLine } from '@services/models/cart';
import type { Promotion } from '@services/models/menu';
import { type Offer, type Picks, picksOf } from '@services/offer/steps';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, onModifyArrayElement } from '../core/reducers';

interface OfferValues {
  /** The promotions of the chosen store. */
  promotions: readonly Promotion[];
  /** The offer that the customer is putting together; null until it has loaded. */
  currentOffer: Offer | null;
  /** The products that the customer has chosen for it. */
  selectedOfferItems: Picks;
  /** The customer and the offer to which unfinished choices belong; null while a cart line is changed. */
  draft: string | null;
  /** The number of units to buy. */
  quantity: number;
  /** The price of one unit with the chosen products, as last calculated by the backend. */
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
    /**
     * Starts with the products of a cart line, or with the choices that the customer made before leaving the builder.
     */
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
    /** Ends the builder. The next offer starts without choices. */
    END_OFFER: state => {
      state.draft = null;
    },
    /** Selects a product for a step. Without a product the selection is cleared. */
    SET_STEP_ITEM: (
      state: Assignable<OfferState>,
      { payload }: PayloadAction<{ groupId: number; item?: GroupProduct }>,
    ) => {
      const { [payload.groupId]: _, ...others } = state.selectedOfferItems;
      state.selectedOfferItems = payload.item ? { ...others, [payload.groupId]: payload.item } : others;
    },
    /** Selects the offer that the card of a promotions' group shows. */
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
