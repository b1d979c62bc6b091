import type { NavigationHandle } from '@state/nav/handle';
import { createContext, useContext } from 'react';

export const NavigationContext = createContext<NavigationHandle | null>(null);

/** Returns the navigation functions of the screen that contains the component. */
export const useNavigationHandle = (): NavigationHandle => {
  const navigation = useContext(NavigationContext);
  if (!navigation) throw new Error('There is no screen around this component');
  return navigation;
};
