import { authFetches } from '@state/auth/slice';
import { navigationHandle } from '@state/nav/handle';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { answerFromBackend, signInBefore } from '../../../../test/backend';
import { sampleUser } from '../../../../test/samples';
import '../../loadTranslations';
import { AccountConfiguration } from '.';

const { requests } = answerFromBackend();

const show = (app: ReturnType<typeof startApp>) => {
  const navigation = navigationHandle(
    { key: 'account', name: 'AccountConfiguration' },
    { isFocused: () => true, addListener: () => () => undefined },
  );
  render(
    <Provider store={app}>
      <AccountConfiguration navigation={navigation} />
    </Provider>,
  );
};

test.each([
  [null, 0],
  ['1990-05-15', 1],
])('with the birth date %s, saving sends %d changes', async (birthdate, changes) => {
  await signInBefore('ana@mail.com');
  requests.length = 0;
  const app = startApp('AccountConfiguration');
  app.dispatch(authFetches.USER_INFO.success(sampleUser({ birthdate })));
  show(app);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Guardar' })));
  expect(requests.filter(({ method }) => method === 'PATCH')).toHaveLength(changes);
  expect(screen.queryAllByLabelText('Fecha de nacimiento, Campo requerido')).toHaveLength(1 - changes);
});

test('a form that is opened again while it still saves shows what has been saved', () => {
  const app = startApp('AccountConfiguration');
  app.dispatch(authFetches.USER_INFO.success(sampleUser({ subscription: false })));
  app.dispatch(authFetches.UPDATE_USER.start());
  show(app);
  const newsletter = () => screen.getAllByRole('switch')[0]?.props.value;
  expect([newsletter(), screen.queryByRole('button', { name: 'Guardar', busy: false })]).toEqual([
    false,
    null,
  ]);
  act(() => {
    app.dispatch(authFetches.UPDATE_USER.success(sampleUser({ subscription: true })));
  });
  expect(newsletter()).toBe(true);
});
