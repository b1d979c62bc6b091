import { signatureOf } from '@services/cart/request';
import { getCartPricesOptimization } from '@state/cart/dynamicPrices';
import { isCartPriced } from '@state/cart/pricedFor';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { useLatestCallback } from '@utils/useLatestCallback';
import { useEffect, useRef } from 'react';

/**
 * Searches for a cheaper way to buy the cart when the checkout is idle. This happens once for the same lines, so that
 * customers who decline aren't asked again.
 */
export const useDynamicPrices = ({ navigation }: ScreenProps<'Cart'>) => {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(({ settings }) => Boolean(settings.remoteConfigValues?.dynamicPrices));
  const items = useAppSelector(({ cart }) => cart.prices.items);
  const isPriced = useAppSelector(isCartPriced);
  const isResting = useAppSelector(({ nav }) => !nav.isTransitioning);
  const lastLines = useRef<string>(undefined);

  const look = useLatestCallback(async () => {
    const lines = signatureOf(items);
    if (!isOn || !isPriced || !isResting || lines === lastLines.current || !navigation.isFocused()) return;
    lastLines.current = lines;
    await dispatch(getCartPricesOptimization());
    // If the customer left before the answer, they haven't seen a proposal.
    if (!navigation.isFocused()) lastLines.current = undefined;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: it looks whenever one of the two comes about
  useEffect(() => {
    look();
  }, [isPriced, isResting, look]);
};
