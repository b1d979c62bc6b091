import { useAppSelector } from '@state/hooks';
import { getCurrentRouteName } from '@state/nav/selectors';
import { useRef } from 'react';

/**
 * Returns the value, but delays changes while the menu is visible, so that nothing moves under the customer's finger.
 * New values appear when the menu is opened again or pulled down. Nothing is delayed for a customer who has just come:
 * what was shown before was another one's.
 */
export const useHeldStill = <Value>(value: Value, isRefreshing: boolean) => {
  const isOnShow = useAppSelector(({ nav }) => getCurrentRouteName(nav) === 'Menu');
  const customer = useAppSelector(({ auth }) => auth.currentUser?.id);
  const held = useRef({ customer, value });
  if (!isOnShow || isRefreshing) held.current = { customer, value };
  return held.current.customer === customer ? held.current.value : value;
};
