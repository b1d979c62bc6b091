import type { Store, UnknownAction } from '@reduxjs/toolkit';
import type { Dispatch } from './core/actions';
import type { RootState } from './rootState';

export type AppStore = Omit<Store<RootState, UnknownAction>, 'dispatch'> & { dispatch: Dispatch };

let store: AppStore | undefined;

const theStore = (): AppStore => {
  if (!store) throw new Error('The store was used before it was made');
  return store;
};

export const provideStore = (made: AppStore) => {
  store = made;
};

/**
 * The app's store for code outside components. It also lets features use each other at run time without importing each
 * other.
 */
export const appStore: Pick<AppStore, 'dispatch' | 'getState' | 'subscribe'> = {
  get dispatch() {
    return theStore().dispatch;
  },
  get getState() {
    return theStore().getState;
  },
  get subscribe() {
    return theStore().subscribe;
  },
};
