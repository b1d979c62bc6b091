import { signatureOf } from '@services/orders/underWay';
import { getCartPricesOptimization } from '@state/cart/dynamicPrices';
import { isCartPriced } from '@state/cart/pricedFor';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { useLatestCallback } from '@utils/useLatestCallback';
import { useEffect, useRef } from 'react';

/** Looks for a better price of the cart, once for what is in it: who has declined isn't asked again. */
export const useDynamicPrices = ({ navigation }: ScreenProps<'Cart'>) => {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(({ settings }) => Boolean(settings.remoteConfigValues?.dynamicPrices));
  const items = useAppSelector(({ cart }) => cart.prices.items);
  const isPriced = useAppSelector(isCartPriced);
  const lastLines = useRef<string>(undefined);

  const look = useLatestCallback(() => {
    const lines = signatureOf(items);
    if (!isOn || !isPriced || lines === lastLines.current || !navigation.isFocused()) return;
    lastLines.current = lines;
    dispatch(getCartPricesOptimization());
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a cart that is being priced comes later
  useEffect(() => {
    look();
    return navigation.addListener('didFocus', look);
  }, [isPriced, look, navigation]);
};
