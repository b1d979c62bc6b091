import { useAppDispatch, useAppSelector } from '@state/hooks';
import { calculateOfferPrice } from '@state/offer/build';
import { offerPriceSelector } from '@state/offer/selectors';
import type { LinePrice } from './useLinePrice';
import { useLongWait } from './useLongWait';

/** What the offer that is put together costs so far, as many of it as are bought. */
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
