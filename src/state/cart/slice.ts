import { TIP_CONFIG_BY_COUNTRY } from '@constants/tips';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { StoredCart } from '@services/cart';
import type { ApiError } from '@services/http/response';
import type { OfferProposal, Prices, SelectedPromo } from '@services/models/cart';
import type { PromotedProduct, Suggestion } from '@services/models/menu';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, putting } from '../core/reducers';

interface CartValues {
  prices: Prices;
  /** Products that are suggested because of the cart's contents. */
  suggestions: readonly Suggestion[];
  /** Products of the menu that are offered before the checkout. */
  promotedProducts: readonly PromotedProduct[];
  /** Promotions that would make the cart cheaper. */
  suggestivePromo: readonly OfferProposal[];
}

interface PlainValues {
  /** The tip's amount in the country's currency. */
  tip: number;
  /** The value of the chosen option; null while the customer types an amount. */
  tipValue: number | null;
  /** The code of a coupon or a gift card. */
  coupon: string | null;
  /** The reason why the last code was refused. */
  couponError: ApiError | null;
  selectedPromo: SelectedPromo | null;
  /** Whether the bill is made out to a company. */
  wantsBill: boolean;
  /** The id of that company; null for the customer's main one, `unknown` if the chosen one couldn't be read. */
  billCompany: number | 'unknown' | null;
  /** Whether an order is being checked, sent or paid, so that no second one can start. Only `takeCart` sets it. */
  loadingOrder: boolean;
  /**
   * How many times running changes have been cancelled. Prices that were requested before the last time are ignored.
   */
  pricingsGivenUp: number;
}

const plainValues: Readonly<PlainValues> = {
  tip: TIP_CONFIG_BY_COUNTRY.initialTip,
  tipValue: TIP_CONFIG_BY_COUNTRY.initialTipValue,
  coupon: null,
  couponError: null,
  selectedPromo: null,
  wantsBill: false,
  billCompany: null,
  loadingOrder: false,
  pricingsGivenUp: 0,
};

const initialState = {
  ...completeState<CartValues>({
    prices: { items: [], total: 0 },
    suggestions: [],
    promotedProducts: [],
    suggestivePromo: [],
  }),
  ...plainValues,
};

export type CartState = typeof initialState;

type State = Assignable<CartState>;

const put = putting<CartState>();

const withPromoted = (
  { promotedProducts }: State,
  change: Pick<PromotedProduct, 'id'> & Partial<PromotedProduct>,
) => promotedProducts.map(product => (product.id === change.id ? { ...product, ...change } : product));

export const cartSlice = createSlice({
  name: '@@CART',
  initialState,
  reducers: {
    CLEAR_VALUE: (state: State) => {
      const { loadingOrder, pricingsGivenUp } = state;
      Object.assign(state, initialState, { loadingOrder, pricingsGivenUp: pricingsGivenUp + 1 });
    },
    GIVE_UP_PRICING: (state: State) => {
      state.pricesLoading = false;
      state.pricingsGivenUp += 1;
    },
    GET_STORED_CART: (state: State, { payload }: PayloadAction<StoredCart>) => {
      Object.assign(state, payload);
    },
    SET_COUPON: put('coupon'),
    SET_COUPON_REDEEM_ERROR: put('couponError'),
    SET_SELECTED_PROMO: put('selectedPromo'),
    SET_WANTS_BILL: put('wantsBill'),
    SET_BILL_COMPANY: put('billCompany'),
    SET_TIP: put('tip'),
    SET_TIP_VALUE: put('tipValue'),
    CHANGE_PROMOTED_PRODUCT_VARIANT: (
      state: State,
      { payload }: PayloadAction<{ id: number; selectedVariantId: number }>,
    ) => {
      state.promotedProducts = withPromoted(state, payload);
    },
    ADD_PROMOTED_PRODUCT: (state: State, { payload: id }: PayloadAction<number>) => {
      state.promotedProducts = withPromoted(state, { id, isAddedPromotedProduct: true });
    },
    SET_LOADING_ORDER: put('loadingOrder'),
  },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@CART')),
});

export const cartFetches = fetchesOf<CartState>()('@@CART', {
  // No answer is dropped here: `updateCart` itself asks again if a newer change has overtaken one.
  UPDATE_CART_PRICES: { target: 'prices', changes: [] },
  GET_SUGGESTIONS: 'suggestions',
  GET_PROMOTED_PRODUCTS: 'promotedProducts',
  GET_SUGGESTIVE_PROMO: 'suggestivePromo',
});
