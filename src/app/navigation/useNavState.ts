import type { NavigationContainerRef, NavigationState, ParamListBase } from '@react-navigation/native';
import { follow } from '@state/nav/actions';
import { fromLibraryState, type NavigatorState, toLibraryState } from '@state/nav/navigators';
import type { RootState } from '@state/rootState';
import { useCallback, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

/**
 * Whether two states have the same routes with the same params at every level. The navigation library doesn't know the
 * routes of tabs that haven't been opened yet.
 */
const sameScreens = (one: NavigatorState | undefined, other: NavigatorState | undefined): boolean =>
  one === other ||
  (one?.index === other?.index &&
    one?.routes.length === other?.routes.length &&
    (one?.routes ?? []).every((route, index) => {
      const match = other?.routes[index];
      if (route.key !== match?.key || route.params !== match.params) return false;
      const isUndrawn = index !== one?.index && (!route.state || !match.state);
      return isUndrawn || sameScreens(route.state, match.state);
    }));

/** Counts the routes in all stacks. There are fewer after a step back. */
const countEntries = ({ type, routes }: NavigatorState): number =>
  routes.reduce(
    (sum, { state }) => sum + (state ? countEntries(state) : 0),
    type === 'stack' ? routes.length : 0,
  );

/**
 * Connects the navigation library with the store: it renders the state of `nav`, and changes by gestures are dispatched
 * to the store.
 */
export const useNavState = () => {
  const store = useStore<RootState>();
  const container = useRef<NavigationContainerRef<ParamListBase>>(null);
  const initialState = useRef(toLibraryState(store.getState().nav)).current;

  const showSlice = useCallback(() => {
    const { isTransitioning, ...nav } = store.getState().nav;
    const shown = container.current?.getRootState();
    if (shown && !sameScreens(fromLibraryState(shown), nav))
      container.current?.resetRoot(toLibraryState(nav));
  }, [store]);

  useEffect(() => {
    let { routes, index } = store.getState().nav;
    return store.subscribe(() => {
      const { nav } = store.getState();
      // A screen that the library has just closed may dispatch while it unmounts. The store doesn't know of the step
      // back yet, so rendering its state would open the screen again.
      if (nav.routes === routes && nav.index === index) return;
      ({ routes, index } = nav);
      showSlice();
    });
  }, [store, showSlice]);

  const onStateChange = useCallback(
    (changed: NavigationState | undefined) => {
      const { nav } = store.getState();
      if (!changed || sameScreens(fromLibraryState(changed), nav)) return;
      const state = fromLibraryState(changed);
      const isBack = countEntries(state) < countEntries(nav);
      store.dispatch(follow(state, isBack ? 'back' : 'navigate'));
    },
    [store],
  );

  return { ref: container, initialState, onReady: showSlice, onStateChange };
};
