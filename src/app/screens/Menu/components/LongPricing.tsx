import { useLongWait } from '@components/useLongWait';
import { useAppSelector } from '@state/hooks';
import { createContext, type PropsWithChildren } from 'react';

export const LongPricingContext = createContext(false);

/** Tells the menu's buttons when the cart's prices are long in coming. Nothing else in it is drawn anew for that. */
export const LongPricing = ({ children }: PropsWithChildren) => {
  const isLong = useLongWait(useAppSelector(({ cart }) => cart.pricesLoading));
  return <LongPricingContext value={isLong}>{children}</LongPricingContext>;
};
