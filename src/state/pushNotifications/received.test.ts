import { startApp } from '../../../test/app';
import { sampleUser } from '../../../test/samples';
import { authFetches } from '../auth/slice';
import { notificationReceived } from './received';

test('a message about an order is its customer’s alone', () => {
  const app = startApp('Menu');
  const message = (type: string) =>
    notificationReceived({ id: type, type, message: 'Tu pedido va en camino' });
  const received = () => app.getState().pushNotifications.unreadNotifications.map(({ type }) => type);
  for (const type of ['tracking', 'nps', 'marketing']) app.dispatch(message(type));
  expect(received()).toEqual(['marketing']);
  app.dispatch(authFetches.USER_INFO.success(sampleUser()));
  app.dispatch(message('nps'));
  expect(received()).toEqual(['marketing', 'nps']);
});
