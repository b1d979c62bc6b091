import { strings as authStrings } from '@translations/auth';
import { strings } from '@translations/home';
import { appStore } from '../appStore';
import { simple } from '../dialog/entries/simple';
import { registerDialogs } from '../dialog/registry';
import type { DialogDescriptor, DialogOf } from '../dialog/types';
import { navigate } from '../nav/actions';
import { resetToLogin, resetToTab } from '../nav/resets';
import { cards } from './cards';
import type { GuestRedirect } from './reducer';
import { session } from './session';

/** What the former system, or the customer, has told already. */
interface KnownUser {
  name: string;
  email?: string;
  password?: string;
}

declare module '../dialog/registry' {
  interface Dialogs {
    /** A customer of the former system signs up with what is known already. */
    onboardingUser: (user: KnownUser) => DialogDescriptor;
    /** Warns a guest that signing in or up empties the cart. */
    logGuestUser: (routeName: 'Login' | 'SignUp', userData?: object) => DialogDescriptor;
    /** Invites a guest to sign in for a way to pay that only customers have; the cart stays. */
    logGuestUserWithCart: (options: { redirect: GuestRedirect }) => DialogDescriptor;
    /** A guest has given the e-mail of a registered customer. */
    guestLoginDialog: (redirect: GuestRedirect) => DialogDescriptor;
    /** A guest who has just ordered couldn't get an account. */
    simpleDialog: (message: string) => DialogDescriptor;
    /** The button that stands first keeps the account. */
    deleteAccount: () => DialogDescriptor;
    /** Saves a customer's card. */
    addCreditCardInfo: () => DialogOf<'addCreditCardInfo'>;
  }
}

registerDialogs({
  onboardingUser: ({ name, email, password }) =>
    simple({
      title: authStrings.HELLO(name),
      message: authStrings.TIMES_CHANGE_TEXT(),
      acceptText: authStrings.LINK_ACCOUNT(),
      onAcceptDialog: () => {
        const params = { userData: { email, password, name } };
        appStore.dispatch(navigate({ routeName: 'SignUp', params }));
      },
    }),

  logGuestUser: (routeName, userData) => {
    const toSignUp = routeName === 'SignUp';
    return simple({
      title: toSignUp ? strings.LOG_GUEST_TITLE_SIGN_UP() : strings.LOG_GUEST_TITLE_LOG_IN(),
      message: strings.LOG_GUEST_MSG(),
      acceptText: strings.LOG_GUEST_ACCEPT(),
      denyText: strings.LOG_GUEST_DENY(),
      secondAction: true,
      onAcceptDialog: () => appStore.dispatch(session.logout(toSignUp, userData)),
    });
  },

  logGuestUserWithCart: ({ redirect }) =>
    simple({
      title: strings.LOG_GUEST_USER_TITLE_PAYMENT(),
      message: strings.LOG_GUEST_USER_MSG_PAYMENT(),
      acceptText: strings.LOG_GUEST_USER_ACCEPT(),
      denyText: strings.LOG_GUEST_USER_DENY(),
      secondAction: true,
      onAcceptDialog: () => appStore.dispatch(session.logout(false, {}, redirect)),
    }),

  guestLoginDialog: redirect =>
    simple({
      title: strings.LOG_GUEST_USER_TITLE(),
      message: strings.LOG_GUEST_USER_MSG(),
      acceptText: strings.LOG_GUEST_USER_ACCEPT(),
      denyText: strings.LOG_GUEST_USER_DENY(),
      secondAction: true,
      image: 'ic_error_warning',
      onAcceptDialog: () => appStore.dispatch(session.loginFromGuest(redirect)),
    }),

  simpleDialog: message =>
    simple({
      title: strings.SORRY(),
      message,
      acceptText: strings.LOG_IN(),
      denyText: strings.GO_TO_ORDER(),
      secondAction: true,
      image: 'ic_error_warning',
      onAcceptDialog: () => appStore.dispatch(resetToLogin()),
      onRejectDialog: () => appStore.dispatch(resetToTab('ActiveOrders')),
    }),

  deleteAccount: () =>
    simple({
      title: strings.DELETE_ACCOUNT(),
      message: strings.DELETE_ACCOUNT_MESSAGE(),
      acceptText: strings.GO_BACK(),
      denyText: strings.CONFIRM(),
      secondAction: true,
      onRejectDialog: () => {
        appStore.dispatch(session.deleteAccount());
      },
    }),

  addCreditCardInfo: () => ({
    dialogType: 'addCreditCardInfo',
    dialogContent: { onAcceptDialog: card => appStore.dispatch(cards.addPowertrazCard(card)) },
  }),
});
