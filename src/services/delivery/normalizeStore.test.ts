import type { DeliveryType } from '@constants/delivery';
import type * as wire from '@wire/stores';
import { normalizeHotspot, normalizeStore } from './normalizeStore';

type Range = [id: number, method: 'kz_delivery' | 'in_store', opens: string, closes: string];

const at = (time: string, year = 2000) => `${year}-01-01T${time}:00.000Z`;

const store = (ranges: readonly Range[] = [], more: Partial<wire.Store> = {}): wire.Store => ({
  id: 7,
  name: 'Tienda Centro',
  text_address: 'Av. Principal 100',
  latitude: '-33.4372',
  longitude: '-70.6506',
  phone: '',
  country: 'cl',
  menu_id: 3,
  zendesk_id: 'tienda_centro',
  open: false,
  delivery_open: false,
  pick_up_open: true,
  delivery_wait_time: 35,
  pick_up_wait_time: 20,
  future_orders_enabled: true,
  order_method: 'both',
  external_delivery: false,
  external_delivery_company: 'pedidos_ya',
  payment_methods: {},
  business_hours: ranges.map(([id, dispatch_method, opens, closes]) => ({
    id,
    day: 'monday',
    dispatch_method,
    // Only the time of day counts, so the date is arbitrary.
    opening_time: at(opens, 2010 - id),
    closing_time: at(closes, 2020),
  })),
  ...more,
});

const mixed: Range[] = [
  [1, 'kz_delivery', '09:00', '12:00'],
  [2, 'in_store', '12:00', '16:00'],
];
const pieces: Range[] = [
  [3, 'kz_delivery', '12:00', '14:00'],
  [2, 'kz_delivery', '10:00', '12:00'],
  [1, 'kz_delivery', '08:00', '10:00'],
  [4, 'kz_delivery', '13:00', '18:00'],
];

test.each<[string, Range[], DeliveryType | undefined, [number, string, string][]]>([
  ['deliveries', mixed, 'kz_delivery', [[1, '09:00', '12:00']]],
  ['car pick-ups, as for deliveries', mixed, 'ziduruvar', [[1, '09:00', '12:00']]],
  ['pick-ups', mixed, 'in_store', [[2, '12:00', '16:00']]],
  ['everything', mixed, undefined, [[1, '09:00', '16:00']]],
  [
    'pieces that touch, but not for those that overlap',
    pieces,
    undefined,
    [
      [1, '08:00', '14:00'],
      [4, '13:00', '18:00'],
    ],
  ],
])('joins the hours for %s', (_, ranges, type, hours) => {
  const { monday, sunday } = normalizeStore(store(ranges), type).businessHours;
  expect(monday).toEqual(
    hours.map(([id, opens, closes]) => ({ id, openingTime: at(opens), closingTime: at(closes) })),
  );
  expect(sunday).toEqual([]);
});

test('tells whoever fetches the food when that can be done', () => {
  const { pickupStores } = normalizeHotspot({ pickup_stores: [store(mixed)] });
  expect(pickupStores[0]?.businessHours.monday).toMatchObject([{ id: 2 }]);
});

test('has no hours and no ways to pay where the backend names none', () => {
  const { business_hours: _, payment_methods: __, ...bare } = store();
  const { businessHours, paymentMethods } = normalizeStore(bare, 'in_store');
  expect(Object.values(businessHours)).toEqual(Array(7).fill([]));
  expect(paymentMethods).toEqual([]);
});

test('is open if it takes orders of the wanted kind', () => {
  const types = ['in_store', 'kz_delivery', 'hotspot', undefined] as const;
  expect(types.map(type => normalizeStore(store(), type).open)).toEqual([true, false, false, false]);
});

test('names the ways to pay as the app does, and leaves out what the app doesn’t know', () => {
  const methods = { cash: true, web_online: true, paypal: false, apple_pay: true, barter: true };
  const { paymentMethods } = normalizeStore(store([], { payment_methods: methods }));
  expect(paymentMethods).toEqual(['cash', 'webpay', 'applePay']);
});
