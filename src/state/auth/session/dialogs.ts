import { strings as authStrings } from '@translations/auth';
import { strings } from '@translations/home';
import { appStore } from '../../appStore';
import { simple } from '../../dialog/entries/simple';
import type { DialogOf } from '../../dialog/types';
import { navigate } from '../../nav/actions';
import type { ParamsOf } from '../../nav/params';
import { resetToLogin, resetToTab } from '../../nav/resets';
import { savedCards } from '../account/savedCards';
import type { GuestRedirect } from '../slice';
import { signOuts } from './signOut';

type KnownUser = NonNullable<ParamsOf<'SignUp'>['userData']>;

export const accountDialogs = {
  /** Asks a customer of the former system to sign up, with the known data filled in. */
  onboardingUser: (userData: KnownUser & { name: string }) =>
    simple({
      title: authStrings.HELLO(userData.name),
      message: authStrings.TIMES_CHANGE_TEXT(),
      acceptText: authStrings.LINK_ACCOUNT(),
      onAcceptDialog: () => {
        appStore.dispatch(navigate({ routeName: 'SignUp', params: { userData } }));
      },
    }),

  /** Warns a guest that signing in or up empties the cart. */
  logGuestUser: (routeName: 'Login' | 'SignUp', userData?: KnownUser) => {
    const toSignUp = routeName === 'SignUp';
    return simple({
      title: toSignUp ? strings.LOG_GUEST_TITLE_SIGN_UP() : strings.LOG_GUEST_TITLE_LOG_IN(),
      message: strings.LOG_GUEST_MSG(),
      acceptText: strings.LOG_GUEST_ACCEPT(),
      denyText: strings.LOG_GUEST_DENY(),
      secondAction: true,
      onAcceptDialog: () => appStore.dispatch(signOuts.logout(toSignUp, userData)),
    });
  },

  /** Invites a guest to sign in for a payment method that only customers have. The cart remains. */
  logGuestUserWithCart: ({ redirect }: { redirect: GuestRedirect }) =>
    simple({
      title: strings.LOG_GUEST_USER_TITLE_PAYMENT(),
      message: strings.LOG_GUEST_USER_MSG_PAYMENT(),
      acceptText: strings.LOG_GUEST_USER_ACCEPT(),
      denyText: strings.LOG_GUEST_USER_DENY(),
      secondAction: true,
      onAcceptDialog: () => appStore.dispatch(signOuts.loginFromGuest(redirect)),
    }),

  /** Tells a guest that the e-mail address belongs to a registered customer. */
  guestLoginDialog: (redirect: GuestRedirect) =>
    simple({
      title: strings.LOG_GUEST_USER_TITLE(),
      message: strings.LOG_GUEST_USER_MSG(),
      acceptText: strings.LOG_GUEST_USER_ACCEPT(),
      denyText: strings.LOG_GUEST_USER_DENY(),
      secondAction: true,
      image: 'ic_error_warning',
      onAcceptDialog: () => appStore.dispatch(signOuts.loginFromGuest(redirect)),
    }),

  /**
   * Tells a guest after an order that the account couldn't be created. Customers who have one can sign in, others can
   * try again.
   */
  simpleDialog: (message: string, onRetry?: () => unknown) =>
    simple({
      title: strings.SORRY(),
      message,
      acceptText: onRetry ? strings.TRY_AGAIN() : strings.LOG_IN(),
      denyText: strings.GO_TO_ORDER(),
      secondAction: true,
      image: 'ic_error_warning',
      onAcceptDialog: onRetry ?? (() => appStore.dispatch(resetToLogin())),
      onRejectDialog: () => appStore.dispatch(resetToTab('ActiveOrders')),
    }),

  /** Asks whether to delete the account. The first button keeps it. */
  deleteAccount: () =>
    simple({
      title: strings.DELETE_ACCOUNT(),
      message: strings.DELETE_ACCOUNT_MESSAGE(),
      acceptText: strings.GO_BACK(),
      denyText: strings.CONFIRM(),
      secondAction: true,
      onRejectDialog: () => {
        appStore.dispatch(signOuts.deleteAccount());
      },
    }),

  /** Asks for a card's data to save it. */
  addCreditCardInfo: (): DialogOf<'addCreditCardInfo'> => ({
    dialogType: 'addCreditCardInfo',
    dialogContent: { onAcceptDialog: card => appStore.dispatch(savedCards.addPowertrazCard(card)) },
  }),
};
