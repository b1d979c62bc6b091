import { strings } from '@translations/home';
import { appStore } from '../appStore';
import { simple } from '../dialog/entries/simple';
import { registerDialogs } from '../dialog/registry';
import type { DialogDescriptor } from '../dialog/types';
import { resetToHome } from '../nav/resets';
import { cartActions } from './actions';

declare module '../dialog/registry' {
  interface Dialogs {
    /** Without an address the cart can't be kept. */
    exitWithoutEnteringAddress: () => DialogDescriptor;
  }
}

registerDialogs({
  exitWithoutEnteringAddress: () =>
    simple({
      title: strings.EXIT_WITHOUT_ENTERING_ADDRESS_TITLE(),
      message: strings.EXIT_WITHOUT_ENTERING_ADDRESS_MESSAGE(),
      acceptText: strings.EXIT_WITHOUT_ENTERING_ADDRESS_ACCEPT(),
      denyText: strings.EXIT_WITHOUT_ENTERING_ADDRESS_CANCEL(),
      secondAction: true,
      onAcceptDialog: () => {
        appStore.dispatch(cartActions.clearCart());
        appStore.dispatch(resetToHome());
      },
    }),
});
