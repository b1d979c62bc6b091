import { authActions } from '@state/auth/actions';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { answerFromBackend, signInBefore } from '../../../../test/backend';
import '../../loadTranslations';
import { PhoneConfiguration } from '.';

answerFromBackend();

test('a customer learns that the new number belongs to somebody else', async () => {
  await signInBefore('beto@mail.com');
  const app = startApp('PhoneConfiguration');
  await app.dispatch(authActions.getUserInfo());
  render(
    <Provider store={app}>
      <PhoneConfiguration />
    </Provider>,
  );
  fireEvent.changeText(screen.getByLabelText('Teléfono'), '+56912345678');
  fireEvent.changeText(screen.getByLabelText('Contraseña'), 'Clave123!');
  fireEvent.press(screen.getByRole('button', { name: 'Guardar' }));
  await screen.findByText('Ya existe una cuenta con el número ingresado.');
});
