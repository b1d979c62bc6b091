import '../src/app/loadTranslations';
import { BUILD_COUNTRY } from '@constants/countries';
import { analytics } from '@platform/analytics';
import * as connection from '@platform/connection';
import { links } from '@platform/links';
import storage from '@react-native-async-storage/async-storage';
import { authService } from '@services/auth';
import { menuItemToCartItem } from '@services/cart/menuLines';
import { apiSetup } from '@services/http/setup';
import type { Address } from '@services/models/address';
import type { MenuEntry } from '@services/models/menu';
import { analyticsMiddleware } from '@state/analytics/middleware';
import { appStore } from '@state/appStore';
import { authActions } from '@state/auth/actions';
import { authSlice } from '@state/auth/slice';
import { cartActions } from '@state/cart/actions';
import { keepCartPriced } from '@state/cart/keepCartPriced';
import { totalPriceSelector } from '@state/cart/totals';
import { deliveryActions } from '@state/delivery/actions';
import { dialogActions } from '@state/dialog/actions';
import { getCatalogue } from '@state/menu/catalogue';
import { back, navigate } from '@state/nav/actions';
import { confirmOrder } from '@state/order/confirmOrder';
import { resumeOrders } from '@state/order/followOrder';
import { endOnlinePage, findOnlineEnd, leaveOnlinePage } from '@state/order/onlinePage';
import { validateOrder } from '@state/order/validateOrder';
import { processFpayResult } from '@state/order/wallet';
import { paymentActions } from '@state/payment/actions';
import { cardSecrets } from '@state/payment/cardSecrets';
import { strings } from '@translations/home';
import { sendForm } from '../backend/test/gateway';
import { startApp } from './app';
import { answerFromNewBackend, hoursLater, signInBefore } from './backend';

const write = jest.mocked(storage.setItem).getMockImplementation();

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
export const atTheCheckout = async (paymentMethod: string) => {
  const { backend, app: server, change } = answerFromNewBackend();
  const answer = jest.mocked(globalThis.fetch).getMockImplementation() as typeof fetch;
  // What an earlier test has left on the device belongs to another backend.
  await storage.clear();
  await signInBefore('ana@mail.com');
  apiSetup({
    onMaintenance: () => undefined,
    // Only the first test's handlers count, so they pass it on to the test that runs.
    onSessionRenewed: () => appStore.dispatch(authSlice.actions.COUNT_SESSION()),
  });

  const start = () => {
    const started = startApp('Menu', analyticsMiddleware);
    keepCartPriced(started);
    return started;
  };
  let store = start();
  const load = async () => {
    await store.dispatch(authActions.getUserInfo());
    await store.dispatch(authActions.getCards());
    await store.dispatch(deliveryActions.setUp());
    const { activeAddress } = store.getState().auth;
    store.dispatch(
      authActions.setActiveAddress({ ...activeAddress, textAddress: 'Av. Principal 100' } as Address),
    );
    await store.dispatch(getCatalogue());
  };
  await load();
  const [dish, other] = store.getState().menu.menuList.filter(({ variants }) => !variants);
  if (!dish || !other) throw new Error('Nothing is sold');
  const add = (entry: MenuEntry, quantity: number) =>
    store.dispatch(cartActions.addCartItem({ ...menuItemToCartItem(entry), quantity }));
  await add(dish, 15);
  store.dispatch(paymentActions.updatePaymentMethod(paymentMethod));
  const openLink = jest.spyOn(links, 'open').mockReset().mockResolvedValue();
  const logPurchase = jest.spyOn(analytics, 'logPurchase').mockReset();
  jest.spyOn(connection, 'isOnline').mockResolvedValue(true);

  const lose = loseAnswers(answer);

  const comeBack = (address: string) => {
    store.dispatch(address.startsWith('http') ? endOnlinePage(address) : processFpayResult(address));
  };

  const { world } = backend.scene(BUILD_COUNTRY);
  const { orders } = world;
  const foreignIds = new Set(orders.list.map(({ id }) => id));
  const paymentsBefore = orders.payments.length;
  const ownOrders = () => orders.list.filter(({ id }) => !foreignIds.has(id));
  const now = hoursLater(0);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'], now });
  backend.setClock({ now });
  /** The difference between the device's clock and the real time, in milliseconds. */
  let clockError = 0;
  const rightTime = () => new Date(Date.now() - clockError);
  /** Closes what covers the checkout until it is read. */
  const readEnds = () => {
    while (store.getState().dialog.dialogs[0]?.mustBeRead) store.dispatch(dialogActions.closeDialog());
  };
  let guest: string | null = null;
  const confirmAsGuest = () => {
    const guestInfo = { name: 'Eva', email: guest ?? '', phone: '+56911112222' };
    const address = store.getState().auth.activeAddress;
    store.dispatch(authActions.confirmDataGuestUser({ guestInfo, address }));
  };
  return {
    lose,
    /** Hands over the current store, which is a new one after a restart. */
    use: <Result>(act: (app: typeof store) => Result) => act(store),
    closeStore: () =>
      change(`stores/${store.getState().delivery.selectedStore?.id}`, {
        delivery_open: false,
        pick_up_open: false,
      }),
    /** Adds another dish to the cart. */
    add: (quantity = 1) => add(other, quantity),
    /** Replaces all dishes of the cart by another one. */
    changeMeal: () =>
      store.dispatch(cartActions.replaceCartItems([{ ...menuItemToCartItem(other), quantity: 8 }])),
    setTip: (tip: number) => {
      store.dispatch(cartActions.setTipValue(null));
      store.dispatch(cartActions.setTip(tip));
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
      jest.mocked(storage.setItem).mockImplementation(isFull ? refuse : write);
    },
    /** Multiplies the dishes' original prices by this factor. */
    setPrice: (factor: number) =>
      change(`products/${dish.menuableId}`, { price: Math.round(dish.price * factor * 100) / 100 }),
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
      await authService.logout();
      guest = email;
    },
    /** Lets the backend refuse all tokens that it has given. Only customers can renew theirs. */
    refuseTokens: () => {
      world.directory.secret = `another ${world.directory.secret}`;
      world.people.guestTokens = [];
    },
    signOut: () => store.dispatch(authActions.logout()),
    signIn: async (email: string) => {
      guest = null;
      store.dispatch(navigate({ routeName: 'Login', params: { isGuestUser: true } }));
      const signingIn = store.dispatch(authActions.login({ email, password: 'Clave123!' }));
      await pass(3);
      await signingIn;
    },
    /** Delays the job that a call starts, by this many seconds. */
    slowDown: (path: string, seconds: number) =>
      backend.faults.add(BUILD_COUNTRY, {
        method: 'POST',
        path,
        times: 1,
        job: { after_ms: seconds * 1000 },
      }),
    clearFaults: () => backend.faults.clear(BUILD_COUNTRY),
    /** Sets the answer to the next such call. */
    reply: (method: string, path: string, status: number, body: unknown) =>
      backend.faults.add(BUILD_COUNTRY, { method, path, times: 1, answer: { status, body } }),
    answer: (button: 'onAcceptDialog' | 'onRejectDialog') => store.answer(button),
    choose: (method: string) => store.dispatch(paymentActions.updatePaymentMethod(method)),
    confirm: async (seconds = 12) => {
      readEnds();
      // Some gateways ask for these in a dialog.
      cardSecrets.keep({ creditCardCode: '123', cardNumber: guest ? '4111111111111111' : undefined });
      if (guest) {
        store.dispatch(navigate({ routeName: 'GuestInformation', params: { isUpdate: false } }));
        confirmAsGuest();
      } else store.dispatch(confirmOrder({}));
      await pass(seconds);
    },
    /** Confirms with the checkout's own button, which checks the session first and leads guests to their form. */
    pressConfirm: async (seconds: number) => {
      readEnds();
      store.dispatch(validateOrder());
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
    open: (routeName: 'Profile') => store.dispatch(navigate({ routeName })),
    /** Reads the order while the gateway's page is in another tab, as browsers do. */
    findEnd: () => store.dispatch(findOnlineEnd(orders.payments.at(-1)?.order_id ?? 0)),
    leavePage: () => {
      const { onlinePayment } = store.getState().payment;
      store.dispatch(back());
      if (onlinePayment) store.dispatch(leaveOnlinePage(onlinePayment.orderId));
    },
    /** Opens the app again, or in a second window. `onStart` runs before the customer is known. */
    restart: async (onStart = () => {}) => {
      store = start();
      onStart();
      await pass(1);
      await load();
      await store.dispatch(cartActions.getStoredCart());
      store.dispatch(resumeOrders());
      await pass(1);
    },
    /** The last message that the customer has read. */
    told: () => {
      const dialog = store.getState().dialog.dialogs[0]?.dialogType;
      if (dialog !== 'simpleDialog') return dialog;
      return store.message() === strings.MAY_BE_PAID() ? 'unknown' : store.message();
    },
    dialog: () => store.getState().dialog.dialogs[0]?.dialogType,
    closeDialog: () => store.dispatch(dialogActions.closeDialog()),
    route: () => store.route(),
    store: () => store.getState().delivery.selectedStore,
    cart: () => store.getState().cart,
    cards: () => store.getState().auth.cards,
    total: () => totalPriceSelector(store.getState()),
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
