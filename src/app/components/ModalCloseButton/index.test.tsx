/*
 * Presses the close button against a store from startApp and checks that a press counts only once
 * the transition before it has completed.
 */
import '../../loadTranslations';
import { ModalCloseButton } from '@components/ModalCloseButton';
import { completeTransition, navigate } from '@state/nav/actions';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';

test('a quick second press closes no second screen', () => {
  const app = startApp('Login');
  app.dispatch(navigate({ routeName: 'GuestInformation' }));
  app.dispatch(completeTransition());
  render(
    <Provider store={app}>
      <ModalCloseButton />
    </Provider>,
  );
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  press();
  // The first pop's transition hasn't completed yet, so this press must leave Login open.
  press();
  expect(app.route()).toBe('Login');
  app.dispatch(completeTransition());
  press();
  expect(app.route()).toBe('InitialLoading');
});
