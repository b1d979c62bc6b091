import { systemAlert } from '@platform/systemAlert';
import { authService } from '@services/auth';
import { federatedSignIn } from '@services/directory/hostedSignIn';
import type { ApiResponse, Failure } from '@services/http/response';
import { provideStore } from '@state/appStore';
import { navigationHandle } from '@state/nav/handle';
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../../../../test/store';
import '../../../../loadTranslations';
import { Login } from '.';

jest.mock('@platform/signInBrowser', () => ({ signInBrowser: {} }));
jest.mock('@platform/systemAlert', () => ({ systemAlert: jest.fn() }));
jest.mock('@services/directory/hostedSignIn', () => ({
  ...jest.requireActual<object>('@services/directory/hostedSignIn'),
  federatedSignIn: jest.fn(),
}));

// On a busy machine it can take more than a second until an answer is rendered.
configure({ asyncUtilTimeout: 10_000 });

const refusal = (code: string): Failure => ({
  ok: false,
  problem: { code, message: 'As the directory says it' },
});
const onBoardingUser = jest.spyOn(authService, 'onBoardingUser');
const login = jest.spyOn(authService, 'login');
const socialLogin = jest.spyOn(authService, 'socialLogin');

/** Returns a service that answers with a delay, so that the screen can show its spinner. */
const answering =
  <Answer,>(answer: Answer) =>
  () =>
    new Promise<Answer>(resolve => setTimeout(resolve, 100, answer));

beforeEach(() => {
  jest.clearAllMocks();
  onBoardingUser.mockResolvedValue({ ok: true, data: null });
});

/** Reports to the screen that it is visible again. */
let comeBack: () => void;

const openLogin = (params = {}) => {
  const store = createTestStore();
  provideStore(store);
  const navigation = navigationHandle(
    { key: 'login', name: 'Login', params },
    {
      isFocused: () => true,
      addListener: (_, listener) => {
        comeBack = listener;
        return () => undefined;
      },
    },
  );
  const view = render(
    <Provider store={store as never}>
      <Login navigation={navigation} />
    </Provider>,
  );
  return { ...view, store };
};

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

const pressLogin = () => fireEvent.press(screen.getByRole('button', { name: 'Ingresar' }));

const answerHasCome = async () => {
  await screen.findByRole('progressbar');
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
};

const signIn = async () => {
  type('Email', 'Ana@mail.com');
  type('Contraseña', 'c');
  pressLogin();
  await answerHasCome();
};

const WRONG = 'Email y/o contraseña incorrectos';

test('without an e-mail and a password nothing is asked', async () => {
  openLogin();
  type('Email', 'ana@mail');
  pressLogin();
  await screen.findByText('El email es inválido');
  await screen.findByText('Campo requerido');
  expect(onBoardingUser).not.toHaveBeenCalled();
});

test('who comes back from another screen finds what they typed, and nothing wrong with it', async () => {
  login.mockImplementation(answering(refusal('NotAuthorizedException')));
  openLogin();
  await signIn();
  await screen.findByText(WRONG);
  act(comeBack);
  expect(screen.queryByText(WRONG)).toBeNull();
  type('Email', 'ana@mail');
  await screen.findByText('El email es inválido');
  act(comeBack);
  expect(screen.queryByText('El email es inválido')).toBeNull();
  expect(screen.getByLabelText('Email').props.value).toBe('ana@mail');
});

test.each(['NotAuthorizedException', 'UserNotFoundException'])(
  '%s is told in the form until something is typed; what was typed stays',
  async code => {
    login.mockImplementation(answering(refusal(code)));
    openLogin();
    for (const _attempt of [1, 2]) {
      await signIn();
      await screen.findByText(WRONG);
      expect(screen.getByLabelText('Email').props.value).toBe('Ana@mail.com');
      type('Contraseña', 'cl');
      expect(screen.queryByText(WRONG)).toBeNull();
    }
    expect(systemAlert).not.toHaveBeenCalled();
  },
);

test('an account that needs a new password is led to get one, for the e-mail as it was typed', async () => {
  login.mockImplementation(answering(refusal('PasswordResetRequiredException')));
  const { store } = openLogin();
  await signIn();
  await screen.findByText('Debes restablecer tu contraseña');
  type('Contraseña', 'cl');
  fireEvent.press(screen.getByText('verifica aquí tu cuenta.'));
  expect(store.seen.at(-1)).toMatchObject({
    routeName: 'RecoverPassword',
    params: { email: 'Ana@mail.com' },
  });
});

const NO_CONNECTION = 'Verifique su conexión a internet';

test.each<[string, ApiResponse<never>, string[]]>([
  ['no connection to the directory', refusal('NetworkError'), [NO_CONNECTION]],
  ['no answer about the customer', { ok: false, problem: 'TIMEOUT_ERROR' }, [NO_CONNECTION]],
  [
    'a refusal to tell about the customer',
    { ok: false, problem: 'SERVER_ERROR' },
    ['Hubo un error al iniciar sesión'],
  ],
  ['an unconfirmed account, which has a screen of its own', refusal('UserNotConfirmedException'), []],
])('%s is told each time', async (_, answer, expected) => {
  login.mockImplementation(answering(answer));
  openLogin();
  await signIn();
  await signIn();
  const messages = jest.mocked(systemAlert).mock.calls.map(([, message]) => message);
  expect(messages).toEqual([...expected, ...expected]);
});

test('a failed look at the former system ends in a message, too', async () => {
  onBoardingUser.mockImplementation(answering({ ok: false, problem: 'SERVER_ERROR' }));
  openLogin();
  await signIn();
  expect(systemAlert).toHaveBeenCalledWith('Error', NO_CONNECTION);
  expect(login).not.toHaveBeenCalled();
});

const tokens = { idToken: 'i', accessToken: 'a', refreshToken: 'r' };

test('of two providers the one that answers counts; a closed page is no failure', async () => {
  socialLogin.mockImplementation(answering({ ok: false, problem: 'SERVER_ERROR' }));
  jest
    .mocked(federatedSignIn)
    .mockResolvedValueOnce({ ok: true, data: null })
    .mockResolvedValueOnce({ ok: true, data: tokens });
  const { store } = openLogin();
  fireEvent.press(screen.getByRole('button', { name: 'Facebook' }));
  fireEvent.press(screen.getByRole('button', { name: 'Google' }));
  await answerHasCome();
  expect(federatedSignIn).toHaveBeenLastCalledWith('Google');
  expect(socialLogin).toHaveBeenCalledWith(tokens);
  // The sign-in shows this failure itself, in a dialog.
  expect(systemAlert).not.toHaveBeenCalled();
  expect(store.getState().dialog.dialogs).toHaveLength(1);
});

test.each<[string, (screen: ReturnType<typeof openLogin>) => unknown]>([
  ['the screen has closed', ({ unmount }) => unmount()],
  ['a password has been tried instead', signIn],
])('a provider’s answer after %s signs nobody in', async (_, act) => {
  let answer: (response: ApiResponse<typeof tokens>) => void = () => undefined;
  jest.mocked(federatedSignIn).mockReturnValue(
    new Promise(resolve => {
      answer = resolve;
    }),
  );
  const login = openLogin();
  fireEvent.press(screen.getByRole('button', { name: 'Apple' }));
  await act(login);
  answer({ ok: true, data: tokens });
  await Promise.resolve();
  expect(socialLogin).not.toHaveBeenCalled();
});

test('guests who came to sign in find no second way to order as a guest', () => {
  openLogin({ isGuestUser: true });
  expect(screen.queryByText('Continuar como invitado')).toBeNull();
});
