import type { Address } from '@services/models/address';
import { authActions } from '@state/auth/actions';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { answerFromBackend } from '../../../../test/backend';
import { loadSharedTexts } from '../../../../test/texts';
import { FixLocation } from '.';

answerFromBackend();
beforeAll(loadSharedTexts);

test('a typed address counts only once it is selected from the list', async () => {
  const app = startApp();
  const address = { textAddress: 'Av. Principal 100', latitude: -33.4372, longitude: -70.6506 } as Address;
  app.dispatch(authActions.setLoginAddress(address));
  const navigate = jest.fn();
  render(
    <Provider store={app}>
      <FixLocation navigation={{ navigate } as never} />
    </Provider>,
  );
  const accept = () => fireEvent.press(screen.getByText('Usar esta dirección'));
  fireEvent.changeText(screen.getByLabelText('Dirección'), 'Calle Maruri 418');
  accept();
  expect(navigate).not.toHaveBeenCalled();

  fireEvent.press(await screen.findByText('Calle Maruri 418'));
  await waitFor(() => expect(app.getState().auth.loginAddress?.textAddress).toBe('Calle Maruri 418'));
  accept();
  expect(navigate).toHaveBeenCalledWith('PickUpOrDelivery');
});
