import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { NavigationHandle } from '@state/nav/handle';
import { showHome } from '@state/nav/resets';
import { useEffect } from 'react';

/** Returns from a screen about the cart to the menu, if the screen is visible and the cart is empty. */
export const useEmptyCartExit = (
  navigation: Pick<NavigationHandle<never>, 'addListener' | 'isFocused'>,
): void => {
  const dispatch = useAppDispatch();
  const isEmpty = useAppSelector(({ cart }) => cart.prices.items.length === 0);

  useEffect(() => {
    if (!isEmpty) return undefined;
    const leave = () => dispatch(showHome());
    if (navigation.isFocused()) leave();
    return navigation.addListener('didFocus', leave);
  }, [dispatch, isEmpty, navigation]);
};
