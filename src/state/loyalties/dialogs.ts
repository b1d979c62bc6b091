import { appStore } from '../appStore';
import type { DialogDescriptor } from '../dialog/types';
import { navigate } from '../nav/actions';

/** Points need an account. Whoever gets one keeps the cart until then. */
export const crustoPointsGuest = (): DialogDescriptor => {
  const params = { isGuestUser: true };
  return {
    dialogType: 'crustoPointsGuest',
    dialogContent: {
      onLogIn: () => appStore.dispatch(navigate({ routeName: 'Login', params })),
      onSignIn: () => appStore.dispatch(navigate({ routeName: 'SignUp', params })),
      goToMenu: () => appStore.dispatch(navigate({ routeName: 'Menu' })),
    },
  };
};
