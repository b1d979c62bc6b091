/*
 * Checks that the maintenance screen asks the backend again by itself and goes back to the screen
 * that was open. The first attempt gets a 503 and must stay, the second must return to Cart.
 */
import '../../loadTranslations';
import { deliveryActions } from '@state/delivery/actions';
import { navigate } from '@state/nav/actions';
import { render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { answerFromBackend } from '../../../../test/backend';
import { Maintenance } from '.';

const { backend } = answerFromBackend();

test('the maintenance ends with the backend’s: what was open comes back by itself', async () => {
  const app = startApp('Cart');
  await app.dispatch(deliveryActions.setUp());
  app.dispatch(navigate({ routeName: 'Maintenance' }));
  // Added after the setup, so that its requests don't use up the only failure.
  backend.faults.add('cl', { method: 'GET', path: '/core_settings', times: 1, answer: { status: 503 } });
  // Faked before rendering, so that look can move the screen's own timers on.
  jest.useFakeTimers();
  render(
    <Provider store={app}>
      <Maintenance />
    </Provider>,
  );
  const look = async () => {
    await jest.advanceTimersByTimeAsync(15_000);
    await waitFor(() => expect(app.getState().settings.settingsLoading).toBe(false));
  };
  await look();
  expect(app.route()).toBe('Maintenance');
  await look();
  await waitFor(() => expect(app.route()).toBe('Cart'));
  jest.useRealTimers();
});
