import { useAppSelector } from '@state/hooks';
import { getCurrentRouteName } from '@state/nav/selectors';
import { useRef } from 'react';

/**
 * Holds a value still while the menu is on show, so that nothing moves what a finger is about to press. What has come
 * late shows once the menu is opened again or pulled down.
 */
export const useHeldStill = <Value>(value: Value, isRefreshing: boolean) => {
  const isOnShow = useAppSelector(({ nav }) => getCurrentRouteName(nav) === 'Menu');
  const held = useRef(value);
  if (!isOnShow || isRefreshing) held.current = value;
  return held.current;
};
