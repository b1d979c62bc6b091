import type { RouteName } from '@constants/routes';
import { provideStore } from '@state/appStore';
import { type Destination, navigate } from '@state/nav/actions';
import { getCurrentRouteName } from '@state/nav/selectors';
import { configure } from '@testing-library/react-native';
import { createTestStore } from './store';

// On a busy machine, checking a password takes more than a second.
configure({ asyncUtilTimeout: 10_000 });

/** Starts the app without its screens. Returns its store, and what a customer would see. */
export const startApp = (routeName?: RouteName, ...middlewares: Parameters<typeof createTestStore>) => {
  const store = createTestStore(...middlewares);
  provideStore(store);
  if (routeName) store.dispatch(navigate({ routeName } as Destination));
  const dialog = () => store.getState().dialog.dialogs[0];
  const content = (): Readonly<Record<string, unknown>> => ({ ...dialog()?.dialogContent });
  return {
    ...store,
    auth: () => store.getState().auth,
    route: () => getCurrentRouteName(store.getState().nav),
    /** What the dialog on screen was given. */
    content,
    /** The dialog's message. */
    message: () => content().message,
    /** Presses one of the dialog's buttons. */
    answer: (
      button:
        | 'onAccept'
        | 'onRemove'
        | 'onTakeBack'
        | 'onAcceptDialog'
        | 'onRejectDialog'
        | 'onLogIn'
        | 'onSignIn',
    ) => {
      const press = content()[button];
      if (typeof press === 'function') press();
    },
    indexOf: (type: string) => store.seen.findIndex(action => action.type === type),
  };
};
