import { accountDialogs } from '@state/auth/session/dialogs';
import { redirectToCart, redirectToPaymentMethods } from '@state/auth/session/firstScreens';
import { opening } from '../opening';

export const examples = {
  'Known from the former system': opening(() =>
    accountDialogs.onboardingUser({ name: 'Ana', email: 'ana@example.com' }),
  ),
  'Guest signs up': opening(() => accountDialogs.logGuestUser('SignUp')),
  'Guest signs in': opening(() => accountDialogs.logGuestUser('Login')),
  'Guest wants to save a card': opening(() =>
    accountDialogs.logGuestUserWithCart({ redirect: redirectToPaymentMethods }),
  ),
  'Guest is a customer': opening(() => accountDialogs.guestLoginDialog(redirectToCart)),
  'Account not made': opening(() =>
    accountDialogs.simpleDialog('No pudimos crear tu cuenta. Inténtalo más tarde.'),
  ),
  'Delete the account': opening(() => accountDialogs.deleteAccount()),
};
