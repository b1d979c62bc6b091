import type { Country } from '@constants/countries';
import type { MenuEntry } from '@services/models/menu';
import { buildKeys } from '../config/buildKeys';
import { inCountry } from './country';

/** The app of a country, with all that an order passes through. */
const load = () => {
  (require('./texts') as typeof import('./texts')).loadSharedTexts();
  return {
    ...(require('./app') as typeof import('./app')),
    ...(require('./backend') as typeof import('./backend')),
    connection: require('@platform/connection') as typeof import('@platform/connection'),
    ...(require('@platform/analytics') as typeof import('@platform/analytics')),
    ...(require('@platform/links') as typeof import('@platform/links')),
    ...(require('@services/cart/menuLines') as typeof import('@services/cart/menuLines')),
    ...(require('@state/analytics/middleware') as typeof import('@state/analytics/middleware')),
    ...(require('@state/auth/actions') as typeof import('@state/auth/actions')),
    ...(require('@state/cart/actions') as typeof import('@state/cart/actions')),
    ...(require('@state/delivery/actions') as typeof import('@state/delivery/actions')),
    ...(require('@state/menu/catalogue') as typeof import('@state/menu/catalogue')),
    ...(require('@state/nav/actions') as typeof import('@state/nav/actions')),
    ...(require('@state/order/confirmOrder') as typeof import('@state/order/confirmOrder')),
    ...(require('@state/order/followOrder') as typeof import('@state/order/followOrder')),
    ...(require('@state/payment/actions') as typeof import('@state/payment/actions')),
    ...(require('@state/payment/onlinePage') as typeof import('@state/payment/onlinePage')),
    ...(require('@state/payment/wallet') as typeof import('@state/payment/wallet')),
    ...(require('@translations/home') as typeof import('@translations/home')),
  };
};

/** A test file has one country: code that loads later is shared by all apps in it, and reads the first one's keys. */
export const openCheckouts = (country: Country) => {
  for (const [key, value] of Object.entries(buildKeys({ COUNTRY: country }))) {
    process.env[`EXPO_PUBLIC_${key}`] = value;
  }
  const app = inCountry(country, load);
  return (paymentMethod: string) => atTheCheckout(country, app, paymentMethod);
};

/** Lets so much time go by, for the app and for the backend. */
export const pass = async (seconds: number) => {
  for (let halves = 0; halves < 2 * seconds; halves += 1) {
    await jest.advanceTimersByTimeAsync(500);
    await new Promise(setImmediate);
  }
};

/** Answers that get lost, although their requests reach the backend. */
export interface Loss {
  path: RegExp;
  /** The requests get lost, too. */
  isUnsent?: boolean;
  /** A server on the way answers in the backend's place. */
  status?: number;
  times?: number;
  /** Only after this request. */
  since?: RegExp;
}

/** Ana at the checkout, with some food in her cart. From here on time passes by `pass` only. */
const atTheCheckout = async (country: Country, app: ReturnType<typeof load>, paymentMethod: string) => {
  const { backend, app: server } = app.answerFromBackend();
  const answer = jest.mocked(globalThis.fetch).getMockImplementation() as typeof fetch;
  await app.signInBefore('ana@mail.com');

  let store = app.startApp('Menu', app.analyticsMiddleware);
  const load = async () => {
    await store.dispatch(app.authActions.getUserInfo());
    await store.dispatch(app.authActions.getCards());
    await store.dispatch(app.deliveryActions.setUp());
    await store.dispatch(app.getCatalogue());
  };
  await load();
  const [dish, other] = store.getState().menu.menuList.filter(({ variants }) => !variants);
  if (!dish || !other) throw new Error('Nothing is sold');
  const add = (entry: MenuEntry, quantity: number) =>
    store.dispatch(app.cartActions.addCartItem({ ...app.menuItemToCartItem(entry), quantity }));
  await add(dish, 5);
  store.dispatch(app.paymentActions.updatePaymentMethod(paymentMethod));
  jest.spyOn(app.links, 'open').mockResolvedValue();
  const logPurchase = jest.spyOn(app.analytics, 'logPurchase').mockReset();
  jest.spyOn(app.connection, 'isOnline').mockResolvedValue(true);

  let loss: Loss | null = null;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const url = String(input);
    const { path, times = Number.POSITIVE_INFINITY, since, isUnsent, status } = loss ?? {};
    const isLost = !since && times > 0 && path?.test(url);
    if (loss && since?.test(url)) loss = { ...loss, since: undefined };
    if (loss && isLost) loss = { ...loss, times: times - 1 };
    const response = isLost && isUnsent ? null : await answer(input, init);
    if (isLost && status) return new Response('Time-out', { status });
    if (isLost || !response) throw new TypeError('Failed to fetch');
    return response;
  });

  const comeBack = (address: string) => {
    store.dispatch(address.startsWith('http') ? app.endOnlinePage(address) : app.processFpayResult(address));
  };

  const { orders } = backend.scene(country).world;
  const [before, paymentsBefore] = [orders.list.length, orders.payments.length];
  const now = app.hoursLater(0);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'], now });
  backend.setClock({ now });
  return {
    lose: (next: Loss | null) => {
      loss = next;
    },
    /** Early on the same weekday: on another one the cart may cost something else. */
    closeStores: () => backend.setClock({ now: app.hoursLater(7 * 24 - 9) }),
    /** Puts another dish into the cart. */
    add: () => add(other, 1),
    setTip: (tip: number) => {
      store.dispatch(app.cartActions.setTipValue(null));
      store.dispatch(app.cartActions.setTip(tip));
    },
    /** The job that a call starts takes so many seconds. */
    slowDown: (path: string, seconds: number) =>
      backend.faults.add(country, { method: 'POST', path, times: 1, job: { after_ms: seconds * 1000 } }),
    /** What the next such call is answered with, whatever it asks for. */
    reply: (method: string, path: string, status: number, body: unknown) =>
      backend.faults.add(country, { method, path, times: 1, answer: { status, body } }),
    answer: (button: 'onAcceptDialog' | 'onRejectDialog') => store.answer(button),
    choose: (method: string) => store.dispatch(app.paymentActions.updatePaymentMethod(method)),
    confirm: async (seconds = 12) => {
      await store.dispatch(app.confirmOrder({}));
      await pass(seconds);
    },
    /** Presses a button of the gateway's page or of the wallet, and goes where that leads, or doesn't. */
    press: async (end: 'paid' | 'refused' | 'given_up', isFollowed = true) => {
      const payment = orders.payments.at(-1);
      const response = await server.request(`/gateway/${payment?.gateway}/${payment?.id}/end`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        body: `end=${end}&card_number=4111111111111111`,
      });
      const way = end === 'given_up' ? 'cancel' : 'confirm';
      const address =
        response.headers.get('location') ?? `crustova://fpay/${way}?reference_id=${payment?.id}`;
      if (isFollowed) comeBack(address);
      return address;
    },
    comeBack,
    leavePage: () => {
      const { onlinePayment } = store.getState().payment;
      store.dispatch(app.back());
      if (onlinePayment) store.dispatch(app.leaveOnlinePage(onlinePayment.orderId));
    },
    /** The app is closed and opened again, where something may happen before the customer is known. */
    restart: async (onStart = () => {}) => {
      store = app.startApp('Menu', app.analyticsMiddleware);
      onStart();
      await pass(1);
      await load();
      await store.dispatch(app.cartActions.getStoredCart());
      store.dispatch(app.resumeOrders());
      await pass(1);
    },
    /** What the customer has been told. */
    told: () => {
      const dialog = store.getState().dialog.dialogs[0]?.dialogType;
      if (dialog !== 'simpleDialog') return dialog;
      return store.message() === app.strings.MAY_BE_PAID() ? 'unknown' : store.message();
    },
    route: () => store.route(),
    store: () => store.getState().delivery.selectedStore,
    cart: () => store.getState().cart,
    cards: () => store.getState().auth.cards,
    orders: () => orders.list.length - before,
    shownOrders: () => store.getState().order.activeOrders,
    payments: () => orders.payments.length - paymentsBefore,
    reportedPurchases: () => logPurchase.mock.calls.length,
    paidOrders: () =>
      orders.list.slice(0, orders.list.length - before).filter(order => order.payment_status === 'completed')
        .length,
  };
};

export type Checkout = Awaited<ReturnType<typeof atTheCheckout>>;

/** What gets lost of a payment, and for how long. */
export const losses = {
  nothing: null,
  'the start’s answer': { path: /payments/, times: 1 },
  'the start’s answer, to a server on the way': { path: /payments/, times: 1, status: 408 },
  'one reading': { path: /orders(_job|\/\d+)$/, times: 1, since: /payments/ },
  'all for a minute': { path: /orders/, since: /payments/ },
  'all for good': { path: /orders/, since: /payments/ },
} satisfies Record<string, Loss | null>;

/** Until the customer must have been told how the payment has ended. */
export const waitForEnd = async (checkout: Checkout, lost: keyof typeof losses) => {
  await pass(60);
  if (lost !== 'all for good') checkout.lose(null);
  await pass(100);
};

/** Whoever finds the cart as it was orders again, and pays. Tells how many orders have been paid in the end. */
export const followInvitation = async (checkout: Checkout, method: string) => {
  checkout.lose(null);
  if (checkout.cart().prices.items.length > 0) {
    checkout.choose(method);
    await checkout.confirm();
    if (checkout.route() === 'OnlinePayment') await checkout.press('paid');
    await pass(5);
  }
  return checkout.paidOrders();
};
