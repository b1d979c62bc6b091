/*
 * Checks both ways in which a retry can go after a failed load, with the app's store and a
 * simulated backend. A refused session leads to the login screen, and signing in leads back to the
 * list; a lost connection just loads again. The steps share one store, so their order matters.
 */
import { apiSetup } from '@services/http/setup';
import { authActions } from '@state/auth/actions';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { answerFromBackend, signInBefore } from '../../../../test/backend';
import '../../loadTranslations';
import { MyCoupons } from '@screens/MyCoupons';
import { LoadFailure } from '.';

const { backend } = answerFromBackend();

test('a customer whose session has ended signs in again, and finds the list that couldn’t be loaded', async () => {
  apiSetup({ onMaintenance: () => undefined, onSessionRenewed: () => undefined });
  await signInBefore('ana@mail.com');
  const app = startApp('MyCoupons');
  await app.dispatch(authActions.getUserInfo());
  const { directory } = backend.scene('cl').world;
  directory.secret = `another ${directory.secret}`;
  const refusal = { status: 400, body: { __type: 'NotAuthorizedException' } };
  // Refuses one attempt to renew the session, which makes the failure a refusal and not a network
  // problem.
  backend.faults.add('cl', {
    method: 'POST',
    path: '/directory/GetTokensFromRefreshToken',
    times: 1,
    answer: refusal,
  });
  render(
    <Provider store={app}>
      <MyCoupons />
    </Provider>,
  );
  fireEvent.press(await screen.findByRole('button', { name: 'Intentar nuevamente' }));
  await waitFor(() => expect(app.route()).toBe('Login'));

  // The help centre, for instance, is there for everybody.
  const load = jest.fn();
  screen.rerender(
    <Provider store={app}>
      <LoadFailure error="NETWORK_ERROR" onRetry={load} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Intentar nuevamente' }));
  // No waiting is needed: this error isn't a refusal, so the handler calls `onRetry` before its
  // first pause.
  expect(load).toHaveBeenCalled();

  await app.dispatch(authActions.login({ email: 'ana@mail.com', password: 'Clave123!' }));
  expect(app.route()).toBe('MyCoupons');
});
