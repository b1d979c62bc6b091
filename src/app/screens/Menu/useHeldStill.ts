import { useAppSelector } from '@state/hooks';
import { getCurrentRouteName } from '@state/nav/selectors';
import { useEffect, useRef } from 'react';

/** How long a menu that has just appeared may still change, in milliseconds. Nobody presses anything that soon. */
const SETTLING_MS = 1000;

/**
 * Returns the value, but delays changes while the menu is visible, so that nothing moves under the customer's finger.
 * New values appear when the menu is opened again or pulled down. Nothing is delayed right after the menu has appeared,
 * because the customer's orders come a moment later, nor for a customer who has just come: what was shown before was
 * another one's.
 */
export const useHeldStill = <Value>(value: Value, isRefreshing: boolean) => {
  const isOnShow = useAppSelector(({ nav }) => getCurrentRouteName(nav) === 'Menu');
  const customer = useAppSelector(({ auth }) => auth.currentUser?.id);
  const held = useRef({ customer, value });
  const isSettled = useRef(false);
  useEffect(() => {
    const settling = setTimeout(() => {
      isSettled.current = true;
    }, SETTLING_MS);
    return () => clearTimeout(settling);
  }, []);
  if (!isOnShow || isRefreshing || !isSettled.current) held.current = { customer, value };
  return held.current.customer === customer ? held.current.value : value;
};
