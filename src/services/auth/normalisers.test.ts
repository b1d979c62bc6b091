import {
  denormalizeAddress,
  denormalizeCreateUser,
  denormalizeGuestUser,
  denormalizeUpdateUser,
  normalizeUserAddress,
} from './normalisers';

/** The value after it has been sent as JSON. */
const sent = (body: unknown): unknown => JSON.parse(JSON.stringify(body));

const email = 'Ana@Mail.com';
const newsletterSubscription = true;

test.each<[string, unknown, unknown]>([
  [
    'a sign-up, the date as typed',
    denormalizeCreateUser({ email, password: 'Clave', birthdate: '15/05/1990', newsletterSubscription }),
    { email: 'ana@mail.com', password: 'Clave', birthdate: '15/05/1990', accepted: true },
  ],
  [
    'a guest',
    denormalizeGuestUser({ email, newsletterSubscription }, { textAddress: 'Av. 1', isPickUpPlace: true }),
    {
      user: { email: 'ana@mail.com', newsletter_subscription: true },
      address: { text_address: 'Av. 1' },
    },
  ],
  [
    'a changed profile, the date turned round',
    denormalizeUpdateUser({ birthdate: '15/05/1990', newsletterSubscription, acceptPoll: false }),
    { user: { birthdate: '1990-05-15', accept_poll: false, subscription_attributes: { accepted: true } } },
  ],
  [
    'a changed profile, nothing that isn’t changed',
    denormalizeUpdateUser({ quickOrderId: 8990 }),
    { user: { quick_order_id: 8990, subscription_attributes: {} } },
  ],
  [
    'an address',
    denormalizeAddress({
      address: 'Av. 1',
      kind: 'home',
      latitude: -33.4,
      longitude: -70.6,
      fullAddress: 'A',
    }),
    { text_address: 'Av. 1', kind: 'home', latitude: -33.4, longitude: -70.6, full_address: 'A' },
  ],
])('the backend gets %s', (_, body, expected) => {
  expect(sent(body)).toEqual(expected);
});

test('a saved address has numbers for its place', () => {
  const address = {
    id: 4,
    kind: 'home',
    text_address: 'Av. 1',
    full_address: 'Av. 1, Santiago',
    latitude: '-33.45',
    longitude: -70.6,
  } as const;
  expect(normalizeUserAddress(address)).toEqual({
    id: 4,
    kind: 'home',
    textAddress: 'Av. 1',
    formattedAddress: 'Av. 1, Santiago',
    latitude: -33.45,
    longitude: -70.6,
  });
});
