import type { Country } from '@constants/countries';
import type { Address } from '@services/models/address';
import type { MenuEntry } from '@services/models/menu';
import { sendForm } from '../backend/test/gateway';
import { buildKeys } from '../config/buildKeys';
import { inCountry } from './country';

/** Loads the app's modules for an order, for one country. */
const load = () => {
  (require('./texts') as typeof import('./texts')).loadSharedTexts();
  return {
    ...(require('./app') as typeof import('./app')),
    ...(require('./backend') as typeof import('./backend')),
    storage: require('@react-native-async-storage/async-storage') as {
      setItem: (key: string, text: string) => Promise<void>;
      clear: () => Promise<void>;
    },
    connection: require('@platform/connection') as typeof import('@platform/connection'),
    ...(require('@platform/analytics') as typeof import('@platform/analytics')),
    ...(require('@platform/links') as typeof import('@platform/links')),
    ...(require('@services/cart') as typeof import('@services/cart')),
    ...(require('@services/cart/menuLines') as typeof import('@services/cart/menuLines')),
    ...(require('@state/analytics/middleware') as typeof import('@state/analytics/middleware')),
    ...(require('@state/appStore') as typeof import('@state/appStore')),
    ...(require('@state/auth/actions') as typeof import('@state/auth/actions')),
    ...(require('@state/auth/slice') as typeof import('@state/auth/slice')),
    ...(require('@services/auth') as typeof import('@services/auth')),
    ...(require('@services/http/setup') as typeof import('@services/http/setup')),
    ...(require('@state/cart/actions') as typeof import('@state/cart/actions')),
    ...(require('@state/cart/bill') as typeof import('@state/cart/bill')),
    ...(require('@state/cart/keepCartPriced') as typeof import('@state/cart/keepCartPriced')),
    ...(require('@state/cart/totals') as typeof import('@state/cart/totals')),
    ...(require('@state/delivery/actions') as typeof import('@state/delivery/actions')),
    ...(require('@state/dialog/actions') as typeof import('@state/dialog/actions')),
    ...(require('@state/menu/catalogue') as typeof import('@state/menu/catalogue')),
    ...(require('@state/nav/actions') as typeof import('@state/nav/actions')),
    ...(require('@state/order/confirmOrder') as typeof import('@state/order/confirmOrder')),
    ...(require('@state/order/validateOrder') as typeof import('@state/order/validateOrder')),
    ...(require('@state/order/followOrder') as typeof import('@state/order/followOrder')),
    ...(require('@state/payment/cardSecrets') as typeof import('@state/payment/cardSecrets')),
    ...(require('@state/payment/actions') as typeof import('@state/payment/actions')),
    ...(require('@state/order/onlinePage') as typeof import('@state/order/onlinePage')),
    ...(require('@state/order/wallet') as typeof import('@state/order/wallet')),
    ...(require('@translations/home') as typeof import('@translations/home')),
  };
};

type App = ReturnType<typeof load> & {
  /** Writes on the device. */
  write?: (key: string, text: string) => Promise<void>;
};

/**
 * Returns a function that opens the app at the checkout. A test file can only have one country, because modules that
 * are loaded later belong to the first.
 */
export const openCheckouts = (country: Country) => {
  for (const [key, value] of Object.entries(buildKeys({ COUNTRY: country }))) {
    process.env[`EXPO_PUBLIC_${key}`] = value;
  }
  const app = inCountry(country, load);
  const write = jest.mocked(app.storage.setItem).getMockImplementation();
  return (paymentMethod: string) => atTheCheckout(country, { ...app, write }, paymentMethod);
};

/** Lets time pass for the app and the backend. */
export const pass = async (seconds: number) => {
  for (let halves = 0; halves < 2 * seconds; halves += 1) {
    await jest.advanceTimersByTimeAsync(500);
    await new Promise(setImmediate);
  }
};

/** A fault of the connection: answers are lost, although the backend has received the requests. */
export interface Loss {
  path: RegExp;
  /** Whether the requests are lost as well. */
  isUnsent?: boolean;
  /** Whether the app isn't told that the connection has failed. */
  hangs?: boolean;
  /** The status with which a proxy answers in the backend's place. */
  status?: number;
  times?: number;
  /** The request from which on answers are lost. */
  since?: RegExp;
  isFromThere?: boolean;
}

const neverAnswered = (signal: AbortSignal | null | undefined) =>
  new Promise<never>((_, reject) => {
    const abort = () => reject(new DOMException('Aborted', 'AbortError'));
    if (signal?.aborted) abort();
    signal?.addEventListener('abort', abort);
  });

/** Makes the connection lose answers. */
const loseAnswers = (answer: typeof fetch) => {
  let loss: Loss | null = null;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const url = String(input);
    const begins = loss?.since?.test(url);
    const isHit = loss && (!loss.since || (begins && loss.isFromThere)) && loss.path.test(url);
    if (begins) loss = { ...(loss as Loss), since: undefined };
    const { times = Number.POSITIVE_INFINITY, isUnsent, hangs, status } = loss ?? {};
    if (!isHit || times === 0) return answer(input, init);
    loss = { ...loss, times: times - 1 } as Loss;
    if (!isUnsent) await answer(input, init);
    if (hangs) return neverAnswered(init?.signal);
    if (status) return new Response('Time-out', { status });
    throw new TypeError('Failed to fetch');
  });
  return (next: Loss | null) => {
    loss = next;
  };
};

/** The buttons of a gateway's page. */
export type PaymentEnd = 'paid' | 'refused' | 'given_up';

/** Opens the checkout for Ana, with food in her cart. From here on time only passes by `pass`. */
const atTheCheckout = async (country: Country, app: App, paymentMethod: string) => {
  const { backend, app: server } = app.answerFromNewBackend();
  const answer = jest.mocked(globalThis.fetch).getMockImplementation() as typeof fetch;
  // What an earlier test has left on the device belongs to another backend.
  await app.storage.clear();
  await app.signInBefore('ana@mail.com');
  app.apiSetup({
    onMaintenance: () => undefined,
    // Only the first test's handlers count, so they pass it on to the test that runs.
    onSessionRenewed: () => app.appStore.dispatch(app.authSlice.actions.COUNT_SESSION()),
  });

  const start = () => {
    const started = app.startApp('Menu', app.analyticsMiddleware);
    app.keepCartPriced(started);
    return started;
  };
  let store = start();
  const load = async () => {
    await store.dispatch(app.authActions.getUserInfo());
    await store.dispatch(app.authActions.getCards());
    await store.dispatch(app.deliveryActions.setUp());
    const { activeAddress } = store.getState().auth;
    store.dispatch(
      app.authActions.setActiveAddress({ ...activeAddress, textAddress: 'Av. Principal 100' } as Address),
    );
    await store.dispatch(app.getCatalogue());
  };
  await load();
  const [dish, other] = store.getState().menu.menuList.filter(({ variants }) => !variants);
  if (!dish || !other) throw new Error('Nothing is sold');
  const add = (entry: MenuEntry, quantity: number) =>
    store.dispatch(app.cartActions.addCartItem({ ...app.menuItemToCartItem(entry), quantity }));
  await add(dish, 15);
  store.dispatch(app.paymentActions.updatePaymentMethod(paymentMethod));
  const openLink = jest.spyOn(app.links, 'open').mockReset().mockResolvedValue();
  const logPurchase = jest.spyOn(app.analytics, 'logPurchase').mockReset();
  jest.spyOn(app.connection, 'isOnline').mockResolvedValue(true);

  const lose = loseAnswers(answer);

  const comeBack = (address: string) => {
    store.dispatch(address.startsWith('http') ? app.endOnlinePage(address) : app.processFpayResult(address));
  };

  const { world } = backend.scene(country);
  const { orders } = world;
  const foreignIds = new Set(orders.list.map(({ id }) => id));
  const paymentsBefore = orders.payments.length;
  const ownOrders = () => orders.list.filter(({ id }) => !foreignIds.has(id));
  const now = app.hoursLater(0);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'], now });
  backend.setClock({ now });
  /** The difference between the device's clock and the real time, in milliseconds. */
  let clockError = 0;
  const rightTime = () => new Date(Date.now() - clockError);
  /** Closes what covers the checkout until it is read. */
  const readEnds = () => {
    while (store.getState().dialog.dialogs[0]?.mustBeRead) store.dispatch(app.dialogActions.closeDialog());
  };
  let guest: string | null = null;
  const confirmAsGuest = () => {
    const guestInfo = { name: 'Eva', email: guest ?? '', phone: '+56911112222' };
    const address = store.getState().auth.activeAddress;
    store.dispatch(app.authActions.confirmDataGuestUser({ guestInfo, address }));
  };
  return {
    lose,
    /** Lets a test use the app's modules, which exist once for each country, with the current store. */
    use: <Result>(act: (modules: App, current: typeof store) => Result) => act(app, store),
    /** Moves to an early hour of the same weekday, because prices may differ on others. */
    closeStores: () => backend.setClock({ now: app.hoursLater(7 * 24 - 9) }),
    /** Adds another dish to the cart. */
    add: (quantity = 1) => add(other, quantity),
    /** Replaces all dishes of the cart by another one. */
    changeMeal: () =>
      store.dispatch(app.cartActions.replaceCartItems([{ ...app.menuItemToCartItem(other), quantity: 8 }])),
    setTip: (tip: number) => {
      store.dispatch(app.cartActions.setTipValue(null));
      store.dispatch(app.cartActions.setTip(tip));
    },
    setClockWrong: (hours: number) => {
      const time = rightTime();
      clockError = hours * 3_600_000;
      jest.setSystemTime(time.getTime() + clockError);
      backend.setClock({ now: time });
    },
    /** Lets the device refuse to store anything. */
    setDeviceFull: (isFull: boolean) => {
      const refuse = () => Promise.reject(new Error('No space is left'));
      jest.mocked(app.storage.setItem).mockImplementation(isFull ? refuse : app.write);
    },
    /** Multiplies the dishes' original prices by this factor. */
    setPrice: (factor: number) =>
      server.request(`/control/data/products/${dish.menuableId}?country=${country}`, {
        method: 'PATCH',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ price: Math.round(dish.price * factor * 100) / 100 }),
      }),
    /** Places another order of the same customer on another device. */
    orderElsewhere: () => {
      const past = orders.list.find(({ id }) => foreignIds.has(id));
      if (!past) throw new Error('Nobody has ordered before');
      world.lastId += 1;
      foreignIds.add(world.lastId);
      const time = rightTime().toISOString();
      orders.list.unshift({
        ...past,
        id: world.lastId,
        user_id: store.getState().auth.currentUser?.id ?? past.user_id,
        status: 'created',
        payment_status: 'created',
        payment_method: 'cash',
        created_at: time,
        counts_from: time,
      });
    },
    /** Signs out, and continues as a guest with this e-mail address. */
    becomeGuest: async (email: string) => {
      await app.authService.logout();
      guest = email;
    },
    /** Lets the backend refuse all tokens that it has given. Only customers can renew theirs. */
    refuseTokens: () => {
      world.directory.secret = `another ${world.directory.secret}`;
      world.people.guestTokens = [];
    },
    signOut: () => store.dispatch(app.authActions.logout()),
    signIn: async (email: string) => {
      guest = null;
      store.dispatch(app.navigate({ routeName: 'Login', params: { isGuestUser: true } }));
      const signingIn = store.dispatch(app.authActions.login({ email, password: 'Clave123!' }));
      await pass(3);
      await signingIn;
    },
    /** Delays the job that a call starts, by this many seconds. */
    slowDown: (path: string, seconds: number) =>
      backend.faults.add(country, { method: 'POST', path, times: 1, job: { after_ms: seconds * 1000 } }),
    clearFaults: () => backend.faults.clear(country),
    /** Sets the answer to the next such call. */
    reply: (method: string, path: string, status: number, body: unknown) =>
      backend.faults.add(country, { method, path, times: 1, answer: { status, body } }),
    answer: (button: 'onAcceptDialog' | 'onRejectDialog') => store.answer(button),
    choose: (method: string) => store.dispatch(app.paymentActions.updatePaymentMethod(method)),
    confirm: async (seconds = 12) => {
      readEnds();
      // Some gateways ask for these in a dialog.
      app.cardSecrets.keep({ creditCardCode: '123', cardNumber: guest ? '4111111111111111' : undefined });
      if (guest) {
        store.dispatch(app.navigate({ routeName: 'GuestInformation', params: { isUpdate: false } }));
        confirmAsGuest();
      } else store.dispatch(app.confirmOrder({}));
      await pass(seconds);
    },
    /** Confirms with the checkout's own button, which checks the session first and leads guests to their form. */
    pressConfirm: async (seconds: number) => {
      readEnds();
      store.dispatch(app.validateOrder());
      await pass(1);
      if (store.route() === 'GuestInformation') confirmAsGuest();
      await pass(seconds);
    },
    /** The timer of an order that can still be undone. */
    timer: () => {
      const dialog = store.getState().dialog.dialogs[0];
      return dialog?.dialogType === 'creatingOrder' ? dialog.dialogContent.timer : undefined;
    },
    /** Presses a button of the gateway's page or the wallet, and returns to the app unless `isFollowed` is false. */
    press: async (end: PaymentEnd, isFollowed = true, payment = orders.payments.at(-1)) => {
      const page = `/gateway/${payment?.gateway}/${payment?.id}`;
      const response = await sendForm(server, page, `end=${end}&card_number=4111111111111111`);
      const way = end === 'given_up' ? 'cancel' : 'confirm';
      const address =
        response.headers.get('location') ?? `crustova://fpay/${way}?reference_id=${payment?.id}`;
      if (isFollowed) comeBack(address);
      return address;
    },
    comeBack,
    /** How often another app was opened. */
    openedApps: () => openLink.mock.calls.length,
    open: (routeName: 'Profile') => store.dispatch(app.navigate({ routeName })),
    /** Reads the order while the gateway's page is in another tab, as browsers do. */
    findEnd: () => store.dispatch(app.findOnlineEnd(orders.payments.at(-1)?.order_id ?? 0)),
    leavePage: () => {
      const { onlinePayment } = store.getState().payment;
      store.dispatch(app.back());
      if (onlinePayment) store.dispatch(app.leaveOnlinePage(onlinePayment.orderId));
    },
    /** Opens the app again, or in a second window. `onStart` runs before the customer is known. */
    restart: async (onStart = () => {}) => {
      store = start();
      onStart();
      await pass(1);
      await load();
      await store.dispatch(app.cartActions.getStoredCart());
      store.dispatch(app.resumeOrders());
      await pass(1);
    },
    /** The last message that the customer has read. */
    told: () => {
      const dialog = store.getState().dialog.dialogs[0]?.dialogType;
      if (dialog !== 'simpleDialog') return dialog;
      return store.message() === app.strings.MAY_BE_PAID() ? 'unknown' : store.message();
    },
    dialog: () => store.getState().dialog.dialogs[0]?.dialogType,
    closeDialog: () => store.dispatch(app.dialogActions.closeDialog()),
    route: () => store.route(),
    store: () => store.getState().delivery.selectedStore,
    cart: () => store.getState().cart,
    cards: () => store.getState().auth.cards,
    total: () => app.totalPriceSelector(store.getState()),
    /** The orders of this device, newest first. */
    ownOrders,
    orders: () => ownOrders().length,
    shownOrders: () => store.getState().order.activeOrders,
    ownPayments: () => orders.payments.slice(paymentsBefore),
    payments: () => orders.payments.length - paymentsBefore,
    reportedPurchases: () => logPurchase.mock.calls.length,
    paidOrders: () => ownOrders().filter(order => order.payment_status === 'completed').length,
  };
};

export type Checkout = Awaited<ReturnType<typeof atTheCheckout>>;

/** The answers that are lost during a payment, and for how long. */
export const losses = {
  nothing: null,
  'the start’s answer': { path: /payments/, times: 1 },
  'the start’s answer, to a server on the way': { path: /payments/, times: 1, status: 408 },
  'one reading': { path: /orders(_job|\/\d+)$/, times: 1, since: /payments/ },
  'all for a minute': { path: /orders/, since: /payments/ },
  'all for good': { path: /orders/, since: /payments/ },
} satisfies Record<string, Loss | null>;

/** Waits until the customer must have learnt the payment's result. */
export const waitForEnd = async (checkout: Checkout, lost: keyof typeof losses) => {
  await pass(60);
  if (lost !== 'all for good') checkout.lose(null);
  await pass(100);
};

/** Orders again if the cart is still full, and pays. Returns how many orders have been paid in total. */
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
