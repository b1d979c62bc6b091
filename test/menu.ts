import { authActions } from '@state/auth/actions';
import { deliveryActions } from '@state/delivery/actions';
import { getCatalogue } from '@state/menu/catalogue';
import { startApp } from './app';
import { signInBefore } from './backend';

/** Starts the app for a customer who sees a store's menu. */
export const startAtMenu = async () => {
  await signInBefore('ana@mail.com');
  const app = startApp('Menu');
  await app.dispatch(authActions.getUserInfo());
  await app.dispatch(deliveryActions.setUp());
  await app.dispatch(getCatalogue());
  return app;
};
