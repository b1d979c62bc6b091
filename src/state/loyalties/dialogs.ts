import { appStore } from '../appStore';
import type { DialogDescriptor } from '../dialog/types';
import { navigate } from '../nav/actions';

/** Invites visitors and guests to create an account, which points require. The cart remains. */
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
