import { appStore } from '../appStore';
import { signOuts } from '../auth/session/signOut';
import type { DialogDescriptor } from '../dialog/types';
import { navigate } from '../nav/actions';

/** Points need an account. */
export const crustoPointsGuest = (): DialogDescriptor => ({
  dialogType: 'crustoPointsGuest',
  dialogContent: {
    onLogIn: () => appStore.dispatch(signOuts.logout()),
    onSignIn: () => appStore.dispatch(signOuts.logout(true)),
    goToMenu: () => appStore.dispatch(navigate({ routeName: 'Menu' })),
  },
});
