import type { Country } from '@constants/countries';
import type { KeptOrder, KeptPayment } from './backend';
import { atTheCheckout, type Checkout, type Loss, type PaymentEnd, pass } from './checkout';

/** The possible faults of the connection. */
const weathers = {
  fine: null,
  'the order’s answer is lost': { path: /orders$/, times: 1 },
  'the order never arrives': { path: /orders$/, times: 1, isUnsent: true },
  'the order’s answer hangs': { path: /orders$/, times: 1, hangs: true },
  'all is lost once the order is sent': { path: /./, since: /orders$/ },
  'all is lost with the order’s answer': { path: /./, since: /orders$/, isFromThere: true },
  'offline once the order is sent': { path: /./, since: /orders$/, isUnsent: true },
  'the payment’s answer is lost': { path: /payments/, times: 1 },
  'the payment never arrives': { path: /payments/, times: 1, isUnsent: true },
  'the payment’s answer is a time-out': { path: /payments/, times: 1, status: 408 },
  'all is lost once the payment is sent': { path: /./, since: /payments/ },
  'all is lost with the payment’s answer': { path: /./, since: /payments/, isFromThere: true },
  'jobs can’t be read': { path: /orders_job/ },
  'orders can’t be read': { path: /orders\/\d+$/, status: 500 },
  'the newest order can’t be read': { path: /orders\/last$/, status: 500 },
  'a bad line': { path: /orders/, times: 3 },
  offline: { path: /./, isUnsent: true },
} satisfies Record<string, Loss | null>;

type Weather = keyof typeof weathers;

const centralAmerica = ['cash', 'credit', 'powertranz12', 'powertranz15', 'powertranz'];

const methods: Readonly<Record<Country, readonly string[]>> = {
  cl: ['cash', 'webpay', 'oneclick12', 'fpay', 'sodexo'],
  es: ['cash', 'ingenico', 'ingenico12', 'paypal', 'bizum'],
  pt: ['cash', 'credit', 'ingenico', 'ingenico12', 'ingenico15', 'paypal'],
  cr: centralAmerica,
  gt: centralAmerica,
  pa: centralAmerica,
};

/** A step of the story. `take` explains what its number means. */
type Step =
  | readonly ['confirm' | 'undo' | 'restart' | 'add' | 'add meanwhile' | 'order elsewhere' | 'full device']
  | readonly ['wait' | 'tip' | 'price' | 'clock' | 'slow job' | 'slow charge', number]
  | readonly ['weather', Weather]
  | readonly ['choose' | 'guest', string]
  | readonly ['question', 'yes' | 'no']
  | readonly ['pay', { end: PaymentEnd; isSeen: boolean; after: number } | 'leave'];

export type Story = readonly Step[];

/** Returns a generator that gives the same numbers for the same seed. */
const randomOf = (seed: number) => () => {
  seed = (seed + 0x6d2b79f5) | 0;
  let t = Math.imul(seed ^ (seed >>> 15), 1 | seed);
  t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
  return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
};

/**
 * Creates the story of a customer who wants one meal, pays for it in some way, loses the connection and changes their
 * mind.
 */
export const tellStory = (country: Country, seed: number): Story => {
  const random = randomOf(seed);
  const pick = <One>(...ones: readonly One[]) => ones[Math.floor(random() * ones.length)] as One;
  const perhaps = (chance: number, ...steps: Step[]) => (random() < chance ? steps : []);
  const isGuest = random() < 0.15;
  // Guests have no saved cards. Customers pay with Powertranz by saved cards only.
  const ways = methods[country].filter(way => (isGuest ? !/\d/.test(way) : way !== 'powertranz'));
  const choose = (): Step => ['choose', pick(...ways)];
  const pay = (): Step => {
    const after = pick(0, pick(3, 20, 45, 120, 120, 300));
    const end = pick('paid', 'refused', 'given_up', 'leave', 'unseen');
    if (end === 'leave') return ['pay', end];
    return ['pay', end === 'unseen' ? { end: 'paid', isSeen: false, after } : { end, isSeen: !after, after }];
  };
  const changeOfMind = () =>
    pick<() => Step>(
      choose,
      choose,
      () => ['tip', pick(700, 0)],
      () => ['add'],
      () => ['price', pick(0.9, 1.5)],
      () => ['clock', pick(-1, 1)],
      () => ['restart'],
      () => ['restart'],
      () => ['full device'],
    )();
  const tryToOrder = (): Step[] => [
    ['weather', pick('fine', pick(...(Object.keys(weathers) as Weather[])))],
    ...perhaps(0.15, ['slow job', pick(20, 90)]),
    ...perhaps(0.15, ['slow charge', pick(20, 100, 200)]),
    ['confirm'],
    ...perhaps(0.15, ['wait', pick(1, 5)], ['add meanwhile']),
    ...perhaps(0.05, ['undo'], ['wait', 5], ['confirm']),
    ...perhaps(0.05, ['price', pick(0.9, 1.5)]),
    ['wait', pick(5, 12, 12, 30, 160)],
    ...perhaps(0.15, ['restart']),
    ...perhaps(0.03, ['order elsewhere']),
    ['question', pick('no', 'no', 'yes')],
    pay(),
    ['wait', pick(3, 12, 60)],
    ...perhaps(0.7, ['weather', 'fine']),
    ['wait', pick(1, 1, 10, 10, 60, 200, 650)],
    ...perhaps(0.6, changeOfMind()),
  ];
  return [
    ...(isGuest ? [['guest', 'eva@mail.com'] as const] : []),
    choose(),
    // Some devices' clocks are wrong from the start.
    ...perhaps(0.15, ['clock', pick(-1, 1)]),
    ...Array.from({ length: pick(1, 2, 3, 4, 5) }, tryToOrder).flat(),
  ];
};

/** Stops the app's timers when it is closed. Those of the backend continue. */
const watchTimersOfApp = () => {
  const ids = new Set<ReturnType<typeof setTimeout>>();
  const timers = { setTimeout, setInterval };
  for (const [name, set] of Object.entries(timers)) {
    const remember = (...request: Parameters<typeof setTimeout>) => {
      const id = set(...request);
      if (!new Error().stack?.includes('/backend/')) ids.add(id);
      return id;
    };
    Object.assign(globalThis, { [name]: remember });
  }
  return {
    end: () => {
      for (const id of ids) clearTimeout(id);
      ids.clear();
    },
    unwatch: () => Object.assign(globalThis, timers),
  };
};

const isAtTheDoor = ({ payment_method }: KeptOrder) => payment_method === 'cash' || payment_method === 'card';

/** Whether the kitchen prepares the order. */
const isLive = (order: KeptOrder) =>
  order.payment_status === 'completed' ||
  (isAtTheDoor(order) && !['canceled', 'failed', 'payment_failed'].includes(order.status));

/** Plays the steps of a story, and records what the customer is told. */
const liveThrough = (checkout: Checkout, closeApp: () => void) => {
  /** The totals that the checkout has shown: all so far, and those at the start of each payment. */
  const totals = new Set<number>();
  const saidAt = new Map<string, number>();
  /** Payments for which the bank needs some time. */
  const late: { payment: KeptPayment; end: PaymentEnd; seconds: number }[] = [];
  let [method, wanted, accepted, total] = ['cash', checkout.cart().prices.items[0]?.quantity ?? 0, 0, 0];
  let [isTold, isAsked, isOrdering] = [false, false, false];

  const look = () => {
    const isConfirmed = checkout.dialog() === 'creatingOrder';
    // What is added after the confirmation isn't part of the order.
    if (isConfirmed && !isOrdering) {
      total = checkout.total();
      totals.add(total);
    }
    isOrdering = isConfirmed;
    for (const { id } of checkout.ownPayments()) if (!saidAt.has(id)) saidAt.set(id, total);
    // No purchase is reported while the order can't be read.
    if (checkout.reportedPurchases() > 0 || checkout.dialog() === 'orderCreated') isTold = true;
    if (/sigue abierto|n[ou]e?vo pedido/.test(String(checkout.told()))) isAsked = true;
    else if (!isConfirmed) checkout.closeDialog();
  };
  const wait = async (seconds: number) => {
    for (let left = seconds; left > 0; left -= 1) {
      await pass(1);
      for (const one of late) {
        one.seconds -= 1;
        if (one.seconds === 0) await checkout.press(one.end, false, one.payment);
      }
      look();
    }
  };
  const pay = async (how: Extract<Step, readonly ['pay', unknown]>[1]) => {
    const payment = checkout.ownPayments().at(-1);
    const isPage = checkout.route() === 'OnlinePayment';
    const isOpen = payment && !payment.result && (isPage || payment.gateway === 'fpay');
    if (!isOpen) return;
    if (how !== 'leave' && how.after > 0) late.push({ payment, end: how.end, seconds: how.after });
    else if (how !== 'leave') await checkout.press(how.end, how.isSeen, payment);
    if (isPage && (how === 'leave' || !how.isSeen)) checkout.leavePage();
  };
  const answer = async (isYes: boolean) => {
    if (!isAsked) return;
    isAsked = false;
    if (isYes) accepted += 1;
    checkout.answer(isYes ? 'onAcceptDialog' : 'onRejectDialog');
    await wait(12);
  };
  /**
   * Whether the customer may still change the cart. Nobody does so while paying, or after reading that the food is on
   * its way.
   */
  const mayChange = () => !isTold && checkout.route() !== 'OnlinePayment';
  const isBusy = () => checkout.cart().loadingOrder;
  const units = () => checkout.cart().prices.items.reduce((sum, { quantity }) => sum + quantity, 0);
  const add = async () => {
    const before = units();
    await Promise.race([checkout.add(), wait(20)]);
    wanted += units() - before;
  };
  const confirm = async () => {
    if (!mayChange() || isBusy()) return;
    await checkout.confirm(0);
    await wait(1);
  };

  const take = async ([what, how]: Step) => {
    switch (what) {
      case 'wait':
        return wait(how);
      case 'weather':
        return checkout.lose(weathers[how]);
      case 'slow job':
        return checkout.slowDown('/orders', how);
      case 'slow charge':
        return checkout.slowDown('/orders/*/payments/oneclick', how);
      case 'order elsewhere':
        return checkout.orderElsewhere();
      case 'guest':
        return checkout.becomeGuest(how);
      case 'clock':
        return checkout.setClockWrong(how);
      case 'full device':
        return checkout.setDeviceFull(true);
      case 'undo':
        return checkout.timer()?.undo();
      case 'question':
        return answer(how === 'yes');
      case 'pay':
        return pay(how);
      case 'restart':
        closeApp();
        checkout.lose(null);
        await checkout.restart();
        return checkout.choose(method);
      case 'price':
        // The price of an order that is paid at the door is only final when the order arrives. The backend may still be
        // making it after the app has given up waiting.
        if (!/cash|credit/.test(method) || (!isBusy() && (totals.size === 0 || checkout.orders() > 0)))
          await checkout.setPrice(how);
        return;
      case 'confirm':
        return confirm();
      case 'add meanwhile':
        return mayChange() ? add() : undefined;
      case 'add':
        return mayChange() && !isBusy() ? add() : undefined;
      case 'tip':
        return mayChange() && !isBusy() ? checkout.setTip(how) : undefined;
      case 'choose':
        if (!mayChange() || isBusy()) return;
        method = how;
        return checkout.choose(how);
    }
  };
  return {
    take: async (step: Step) => {
      await take(step);
      look();
    },
    wait,
    answer,
    pay,
    confirm,
    isBusy,
    units,
    totals,
    saidAt,
    isTold: () => isTold,
    wanted: () => wanted,
    accepted: () => accepted,
    untilBanksHaveEnded: () => wait(Math.max(60, ...late.map(({ seconds }) => seconds + 10))),
  };
};

/** Repairs the connection, and lets the customer continue until the order succeeds. */
const goOnUntilTold = async (checkout: Checkout, customer: ReturnType<typeof liveThrough>) => {
  checkout.lose(null);
  checkout.clearFaults();
  checkout.setDeviceFull(false);
  await customer.answer(false);
  await customer.wait(150);
  for (let tries = 0; tries < 8 && !customer.isTold() && customer.units() > 0; tries += 1) {
    if (customer.isBusy()) return;
    await customer.confirm();
    await customer.wait(14);
    await customer.answer(false);
    await customer.pay({ end: 'paid', isSeen: true, after: 0 });
    await customer.wait(136);
  }
  await customer.untilBanksHaveEnded();
};

/**
 * Plays a story, and returns what is wrong at its end. Exactly one order must exist, paid once and for the total shown,
 * and nothing may be lost.
 */
export const playStory = async (story: Story): Promise<string[]> => {
  const checkout = await atTheCheckout('cash');
  const timers = watchTimersOfApp();
  const customer = liveThrough(checkout, timers.end);
  try {
    for (const step of story) await customer.take(step);
    await goOnUntilTold(checkout, customer);
  } finally {
    timers.unwatch();
  }

  const faults: string[] = [];
  const live = checkout.ownOrders().filter(isLive);
  const wishes = 1 + customer.accepted();
  if (customer.isBusy()) faults.push('the checkout is busy for ever');
  if (!customer.isTold()) faults.push(live.length > 0 ? 'an order is never told' : 'nothing can be ordered');
  if (live.length > wishes) faults.push(`${live.length} orders for ${wishes} wishes`);
  if (checkout.reportedPurchases() > live.length) faults.push('an order is told that doesn’t exist');
  for (const { id, total_price, tip } of live) {
    const paid = checkout.ownPayments().filter(one => one.order_id === id && one.result === 'completed');
    // A saved card is charged some time after the checkout has shown the total.
    const page = paid.find(({ gateway }) => gateway !== 'oneclick');
    const said = page ? [customer.saidAt.get(page.id) ?? 0] : [...customer.totals];
    const charged = total_price + (tip ?? 0);
    if (paid.length > 1) faults.push('an order is paid twice');
    if (!said.some(total => Math.abs(total - charged) < 0.01))
      faults.push(`${said} was said, ${charged} charged`);
  }
  const ordered = live.flatMap(({ items }) => items).reduce((sum, { quantity }) => sum + quantity, 0);
  const isKept = ordered + customer.units() === customer.wanted();
  if (wishes === 1 && live.length === 1 && !isKept) faults.push('dishes are lost');
  return faults;
};
