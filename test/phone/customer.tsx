import { authService } from '@services/auth';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { App } from '../../src/app/App';
import { hoursLater, startBackend } from '../backend';
import { connectTo } from './network';

// On a fresh machine the screens are compiled while the customer waits.
jest.setTimeout(120_000);

type Server = ReturnType<typeof startBackend>['app'];

/** Starts a customer's session. The user directory's own library doesn't run here. */
const signIn = async ({ request }: Server, email: string) => {
  const answer = await request('/cl/directory/', {
    method: 'POST',
    headers: { 'X-Amz-Target': 'AWSCognitoIdentityProviderService.InitiateAuth' },
    body: JSON.stringify({
      ClientId: 'crustova-cl',
      AuthFlow: 'USER_PASSWORD_AUTH',
      AuthParameters: { USERNAME: email, PASSWORD: 'Clave123!' },
    }),
  });
  const { IdToken, AccessToken, RefreshToken } = (await answer.json()).AuthenticationResult;
  const customer = await authService.socialLogin({
    idToken: IdToken,
    accessToken: AccessToken,
    refreshToken: RefreshToken,
  });
  if (!customer.ok) throw new Error(`${email} can’t sign in`);
  await authService.enter(customer.data);
};

/**
 * Opens the app on a new phone, for a visitor or for a customer who has signed in before. Time only passes while the
 * customer waits. Returns the local backend that answers.
 */
export const openApp = async (email?: string) => {
  const { app, backend } = startBackend();
  connectTo(app.request);
  if (email) await signIn(app, email);
  const now = hoursLater(0);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'], now });
  backend.setClock({ now });
  render(<App />);
  return backend;
};

/** Lets time pass in short steps, so that the app renders everything that happens. */
const pass = async (milliseconds: number) => {
  for (let passed = 0; passed < milliseconds; passed += 50) {
    await act(() => jest.advanceTimersByTimeAsync(50));
  }
};

/** Repeats a look at the screen twice a second, for half a minute at most. */
const until = async <Seen,>(look: () => Seen) => {
  const end = Date.now() + 30_000;
  for (;;) {
    try {
      return look();
    } catch (error) {
      if (Date.now() > end) throw error;
    }
    await pass(500);
  }
};

/** Finds the element with this text, label or placeholder. If there are several, the last one is on top. */
const find = (name: RegExp) => {
  const found = [screen.queryAllByText, screen.queryAllByLabelText, screen.queryAllByPlaceholderText]
    .flatMap(query => query(name))
    .at(-1);
  if (found) return found;
  const texts = screen.queryAllByText(/./).map(({ children }) => children.join(''));
  throw new Error(`Nothing is called ${name}. The last texts are: ${texts.slice(-15).join(' | ')}`);
};

/** Waits until a text is visible. */
export const read = (name: RegExp) => until(() => find(name));

/** Presses an element once it is enabled and its screen has stopped moving. */
export const press = async (name: RegExp) => {
  await until(() => expect(find(name)).toBeEnabled());
  await pass(700);
  await act(async () => fireEvent.press(find(name), { nativeEvent: { pageX: 0, pageY: 0 } }));
};

export const fill = async (name: RegExp, text: string) => {
  const field = await read(name);
  await act(async () => fireEvent.changeText(field, text));
};
