import { z } from 'zod';
import { countries } from '../wire/sets';
import { countryFacts } from './data/countries';
import { locals } from './data/locals';
import { open, press } from './test/browser';
import { newCustomer } from './test/customer';
import { startProgram } from './test/program';

let program: Awaited<ReturnType<typeof startProgram>>;

beforeAll(async () => {
  program = await startProgram();
});
afterAll(() => program.stop());

type Customer = ReturnType<typeof newCustomer>;

const anything = z.unknown();
const withId = z.object({ id: z.int() });
const withStatus = z.object({ status: z.string() });
const order = withId.extend({
  status: z.string(),
  payment_status: z.string(),
  tracking_info: z.object({ latitude: z.coerce.number() }).nullable(),
});
const page = z.object({ page: z.array(order) });
const user = z.object({ external_id: z.string(), total_points: z.number() });
const menu = z.array(
  z.object({
    menuable: z.object({ category: z.string() }),
    variants: z.array(z.object({ menuable_id: z.int() })).optional(),
  }),
);
const pricedCart = z.object({
  items: z.array(z.looseObject({})),
  subtotal: z.number(),
  discount: z.number(),
  total: z.number(),
});

const eva = { email: 'eva@mail.com', name: 'Eva', password: 'Secreta1!' };

async function signUp({ headers, call, directory, control, country }: Customer) {
  const { callingCode } = countryFacts[country];
  const phone = `${callingCode}955556666`.slice(0, country === 'pt' ? 13 : 12);
  await call(anything, 'POST', '/users/sign_up', { user: { ...eva, phone } });
  const mail = z.array(z.object({ code: z.string() })).parse(await control('GET', `/mail?to=${eva.email}`));
  await directory(anything, 'ConfirmSignUp', { Username: eva.email, ConfirmationCode: mail.at(-1)?.code });
  const { AuthenticationResult: tokens } = await directory(
    z.object({ AuthenticationResult: z.object({ IdToken: z.string() }) }),
    'InitiateAuth',
    { AuthFlow: 'USER_PASSWORD_AUTH', AuthParameters: { USERNAME: eva.email, PASSWORD: eva.password } },
  );
  Object.assign(headers, { authorization: `Bearer ${tokens.IdToken}`, 'x-user-email': eva.email });
  headers['x-userid'] = (await call(user, 'GET', '/users/me')).external_id;
  return phone;
}

/** Types the beginning of the main street's name, and takes the first suggested address. */
async function findAddress({ country, service }: Customer) {
  const [typed = ''] = locals[country].places.addresses.near7;
  const { predictions } = await service(
    z.object({ predictions: z.array(z.object({ place_id: z.string() })) }),
    `/maps/place/autocomplete/json?${new URLSearchParams({ input: typed, language: 'es', components: `country:${country}`, key: 'local' })}`,
  );
  const { result } = await service(
    z.object({
      result: z.object({
        formatted_address: z.string(),
        geometry: z.object({ location: z.object({ lat: z.number(), lng: z.number() }) }),
      }),
    }),
    `/maps/place/details/json?place_id=${predictions[0]?.place_id}&fields=geometry,formatted_address,address_components&key=local`,
  );
  const { lat, lng } = result.geometry.location;
  return { kind: 'home', text_address: result.formatted_address, latitude: lat, longitude: lng };
}

/** Starts the country's online payment, and presses a button on its page. */
async function payOnline({ country, call, work, result }: Customer, id: number, button: string) {
  const { origin, webOrigin } = program;
  const isBack = (url: string) => url.startsWith(webOrigin);
  const path = `/orders/${id}/payments`;

  const openGateway = {
    async webpay() {
      const started = await work(
        z.object({ url: z.url(), token: z.string() }),
        `${path}/webpay`,
        undefined,
        'v2',
      );
      return open(started.url, isBack, new URLSearchParams({ token_ws: started.token }));
    },
    async powertranz() {
      const card = { card_number: '4111111111111111', cvc: '123' };
      const { redirect_data } = await work(
        z.object({ redirect_data: z.string() }),
        `${path}/powertranz`,
        card,
      );
      return press({ url: origin, html: redirect_data }, isBack);
    },
    async ingenico() {
      const { payment_url } = await call(z.object({ payment_url: z.url() }), 'POST', `${path}/ingenico/`, {
        urls: {
          accept_url: `${webOrigin}/accept`,
          cancel_url: `${webOrigin}/cancel`,
          exception_url: `${webOrigin}/exception`,
          decline_url: `${webOrigin}/exception`,
        },
        create_card: false,
        ingenico_parameters: {
          browser_color_depth: '24',
          browser_java_enabled: false,
          browser_language: 'es',
          browser_screen_width: 390,
          browser_screen_height: 844,
          browser_time_zone: -120,
          browser_user_agent: 'Mozilla/5.0',
        },
      });
      return open(payment_url, isBack);
    },
  };
  const end = await press(await openGateway[countryFacts[country].onlineMethod](), isBack, button);
  const returned = await (await fetch(end.url)).text();
  expect(returned).toContain(country === 'pt' ? 'Volta à app' : 'Vuelve a la app');
  const token = new URL(end.url).searchParams.get('token');
  const last = await call(order, 'GET', '/orders/last');
  return { told: token ? (await result(withStatus, token)).status : last.payment_status, last };
}

test.each(countries)('%s: from the first address to the delivered pizza', async country => {
  const customer = newCustomer(program.origin, country);
  const { call, control, work } = customer;
  // A Friday at lunchtime, when the stores are open.
  const lunch = new Date(2024, 4, 3, 13, 10);
  const setClock = (seconds: number) =>
    control('PUT', '/clock', { now: new Date(lunch.getTime() + seconds * 1000).toISOString() });
  await setClock(0);
  const phone = await signUp(customer);

  const address = await findAddress(customer);
  const { latitude, longitude } = address;
  await call(withId, 'POST', '/addresses', address);
  const store = await call(
    withId.extend({ open: z.literal(true) }),
    'GET',
    `/stores/delivery?latitude=${latitude}&longitude=${longitude}`,
  );
  const dishes = await call(menu, 'GET', `/prices?store_id=${store.id}&dispatch_method=kz_delivery`);
  const pizza = dishes.find(dish => dish.menuable.category === 'specialty')?.variants?.at(-1);

  const line = { menuable_type: 'PizzaVariant', menuable_id: pizza?.menuable_id, quantity: 2 };
  const cart = { store_id: store.id, dispatch_method: 'kz_delivery', coupon: 'PROMO10', items: [line] };
  const priced = await call(pricedCart, 'POST', '/shopping_carts/prices', {
    with_loyalties: false,
    shopping_cart: cart,
  });
  expect(priced.discount).toBeCloseTo(priced.subtotal / 10, countryFacts[country].decimals);

  const { id } = await work(withId, '/orders', {
    order: {
      user_phone: phone,
      user_email: eva.email,
      user_name: eva.name,
      user_address: address.text_address,
      dispatch_method: 'kz_delivery',
      dispatch_note: '',
      apartment_details: '',
      delivery_latitude: latitude,
      delivery_longitude: longitude,
      store_id: store.id,
      hotspot_id: null,
      payment_method: 'online',
      tip: false,
      items_attributes: priced.items,
      offer_items_attributes: [],
      gift_card_items_attributes: [],
      coupon: { code: 'PROMO10' },
      accept_poll: true,
      privacy_policies: true,
    },
  });

  const refused = await payOnline(customer, id, country === 'pt' ? 'Recusar' : 'Rechazar');
  expect(refused).toMatchObject({ told: 'failed', last: { id, status: 'payment_failed' } });
  const paid = await payOnline(customer, id, 'Pagar');
  expect(paid).toMatchObject({ told: 'completed', last: { id, payment_status: 'completed' } });

  await setClock(150);
  const [onItsWay] = await call(z.array(order), 'GET', '/orders/active');
  expect(onItsWay).toMatchObject({ id, status: 'in_transit', tracking_info: expect.anything() });
  await setClock(300);
  expect(await call(z.array(order).default([]), 'GET', '/orders/active')).toEqual([]);
  expect((await call(page, 'GET', '/orders?page=1')).page).toMatchObject([{ id, status: 'fulfilled' }]);
  expect((await call(user, 'GET', '/users/me')).total_points).toBeGreaterThan(0);
  const used = await call(
    z.object({ page: z.array(z.looseObject({})) }),
    'GET',
    '/users/used_coupons?page=1',
  );
  expect(used.page).toMatchObject([{ code: 'PROMO10', value: priced.discount }]);
});
