/*
 * Runs push messages of several shapes through the normalizer and checks that their details end up
 * as fields of the message itself. Wrapped text that can't be parsed must not throw.
 */
import { normalizePushNotification } from './notifications';

test.each<[string, object, object]>([
  [
    'as Android gives it',
    { id: '7', type: 'tracking', message: 'Va en camino' },
    { id: '7', type: 'tracking' },
  ],
  [
    'with its details in its data',
    { message: 'Hola', data: { type: 'nps', url: 'x' } },
    { type: 'nps', url: 'x' },
  ],
  ['with an empty address of its own', { url: '', data: { url: 'x' } }, { url: 'x' }],
  [
    'with them a step further in',
    { data: { aps: { type: 'nps' }, userInteraction: true } },
    { type: 'nps', userInteraction: true },
  ],
  [
    'wrapped for the test service',
    { message: { APNS_SANDBOX: '{"aps":{"message":"Hola"}}' } },
    { message: 'Hola', userInteraction: false },
  ],
  ['wrapped badly', { id: '7', message: { APNS_SANDBOX: '{' } }, { id: '7' }],
])('a message %s', (_, record, expected) => {
  // Only the listed fields are compared, so a row can leave out those that the normalizer adds,
  // such as data.
  expect(normalizePushNotification({ ...record })).toMatchObject(expected);
});
