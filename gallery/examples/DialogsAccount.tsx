import { redirectToCart, redirectToPaymentMethods } from '@state/auth/routing';
import { getDialog } from '@state/dialog/registry';
import { opening } from '../opening';

export const examples = {
  'Known from the former system': opening(() =>
    getDialog('onboardingUser')({ name: 'Ana', email: 'ana@example.com' }),
  ),
  'Guest signs up': opening(() => getDialog('logGuestUser')('SignUp')),
  'Guest signs in': opening(() => getDialog('logGuestUser')('Login')),
  'Guest wants to save a card': opening(() =>
    getDialog('logGuestUserWithCart')({ redirect: redirectToPaymentMethods }),
  ),
  'Guest is a customer': opening(() => getDialog('guestLoginDialog')(redirectToCart)),
  'Account not made': opening(() =>
    getDialog('simpleDialog')('No pudimos crear tu cuenta. Inténtalo más tarde.'),
  ),
  'Delete the account': opening(() => getDialog('deleteAccount')()),
};
