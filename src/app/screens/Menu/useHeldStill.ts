import { useAppSelector } from '@state/hooks';
import { getCurrentRouteName } from '@state/nav/selectors';
import { useRef } from 'react';

/**
 * Returns the value, but delays changes while the menu is visible, so that nothing moves under the customer's finger.
 * New values appear when the menu is opened again or pulled down.
 */
export const useHeldStill = <Value>(value: Value, isRefreshing: boolean) => {
  const isOnShow = useAppSelector(({ nav }) => getCurrentRouteName(nav) === 'Menu');
  const held = useRef(value);
  if (!isOnShow || isRefreshing) held.current = value;
  return held.current;
};
