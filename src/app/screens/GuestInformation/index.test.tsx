import { navigationHandle } from '@state/nav/handle';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { strings as app } from '@translations/app';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { answerFromBackend } from '../../../../test/backend';
import '../../loadTranslations';
import { GuestInformation } from '.';

jest.mock('@state/order/confirmOrder', () => ({ confirmOrder: () => () => undefined }));

const { requests } = answerFromBackend();

const newsletter = () => screen.getByRole('switch', { name: app.ACCEPT_NEWSLETTER_SUBSCRIPTION() });

test('a guest is called what they say, and what they chose about the newsletter stays', async () => {
  const store = startApp('GuestInformation');
  const navigation = navigationHandle(
    { key: 'guest', name: 'GuestInformation', params: {} },
    { isFocused: () => true, addListener: () => () => undefined },
  );
  const open = () =>
    render(
      <Provider store={store as never}>
        <GuestInformation navigation={navigation} />
      </Provider>,
    );

  const { unmount } = open();
  fireEvent.changeText(screen.getByLabelText('Nombre'), 'Ana-María O’Neill');
  fireEvent.changeText(screen.getByLabelText('Email'), 'ana.maria@mail.com');
  fireEvent.changeText(screen.getByLabelText('Teléfono'), '+56911112222');
  fireEvent(newsletter(), 'valueChange', false);
  fireEvent.press(screen.getByRole('button', { name: 'CONTINUAR' }));
  await waitFor(() => expect(store.auth().currentUser?.name).toBe('Ana-María O’Neill'));
  unmount();

  open();
  expect(newsletter().props.value).toBe(false);
  const choice = requests.find(({ url }) => url.endsWith('/subscribe_to_newsletter'));
  expect(await choice?.json()).toMatchObject({ subscription: { accepted: false } });
});
