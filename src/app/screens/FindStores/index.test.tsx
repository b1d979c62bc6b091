import { deliveryActions } from '@state/delivery/actions';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { answerFromBackend } from '../../../../test/backend';
import { loadSharedTexts } from '../../../../test/texts';
import { FindStores } from '.';

answerFromBackend();
beforeAll(loadSharedTexts);

test('stores are shown before an address is given, and none once the address is deleted', async () => {
  const app = startApp();
  await app.dispatch(deliveryActions.setGhostStore());
  render(
    <Provider store={app}>
      <FindStores />
    </Provider>,
  );
  const isOffered = () => screen.queryByText('Tiendas disponibles') !== null;
  const field = screen.getByLabelText('Dirección');
  await screen.findByText('Tiendas disponibles');
  fireEvent.changeText(field, 'Av.');
  expect(isOffered()).toBe(true);
  for (const text of ['', 'Av.']) {
    fireEvent.changeText(field, text);
    expect(isOffered()).toBe(false);
  }
});
