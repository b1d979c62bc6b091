import { strings } from '@translations/home';
import { appStore } from '../appStore';
import { simple } from '../dialog/entries/simple';
import { resetToHome } from '../nav/resets';
import { cartActions } from './actions';

export const cartDialogs = {
  /** Tells the customer that the cart will be lost without an address. */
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
};
