import { useAppDispatch, useAppSelector } from '@state/hooks';
import { calculateOfferPrice } from '@state/offer/build';
import { offerPriceSelector } from '@state/offer/selectors';
import type { LinePrice } from './useLinePrice';
import { useLongWait } from './useLongWait';

/** Returns the price of the offer that the customer is putting together, for the chosen quantity. */
export const useOfferPrice = (): LinePrice => {
  const dispatch = useAppDispatch();
  const amount = useAppSelector(state => offerPriceSelector(state) * state.offer.quantity);
  const { priceLoading, priceError } = useAppSelector(({ offer }) => offer);
  return {
    amount,
    isLoading: priceLoading,
    isLate: useLongWait(priceLoading),
    hasFailed: priceError !== null,
    retry: () => dispatch(calculateOfferPrice()),
  };
};
