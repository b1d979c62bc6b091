import './loadTranslations';
import { links } from '@platform/links';
import { push } from '@platform/push';
import { authActions } from '@state/auth/actions';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { answerFromNewBackend } from '../../test/backend';
import { createTestStore } from '../../test/store';
import { Root } from './Root';

jest.mock('@platform/localEvents', () => ({ subscribeToLocalEvents: () => () => undefined }));
jest.mock('./navigation/AppContainer', () => ({ AppContainer: () => null }));
jest.mock('./navigation/screens', () => ({ screens: {} }));

test('an app that Android draws anew goes on where it was, and follows the link that has led back to it', async () => {
  // What the app loads some seconds later isn't part of this.
  jest.useFakeTimers();
  answerFromNewBackend();
  const load = jest.spyOn(authActions, 'initialLoading').mockReturnValue(async () => undefined);
  const follow = jest.spyOn(authActions, 'followLink').mockReturnValue(async () => undefined);
  const configure = jest.spyOn(push, 'configure').mockReturnValue();
  const getInitial = jest.spyOn(links, 'getInitial').mockResolvedValue(null);
  const store = createTestStore();
  const draw = async () => {
    const { unmount } = render(
      <Provider store={store}>
        <Root />
      </Provider>,
    );
    await act(async () => undefined);
    unmount();
  };
  await draw();
  const link = 'https://app.crustova.example/menu?promo_id=7';
  getInitial.mockResolvedValue(link);
  await draw();
  expect([load.mock.calls.length, configure.mock.calls.length]).toEqual([1, 1]);
  expect(follow.mock.calls).toEqual([[link]]);
});
