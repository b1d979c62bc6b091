import { byCountry } from '@constants/countries';
import { WEEKDAYS, type Weekday } from '@constants/days';
import { DELIVERY_TYPES, type DeliveryType } from '@constants/delivery';
import { PAYMENT_METHODS, type PaymentMethodKey } from '@constants/payments';
import { now } from '@utils/clock';
import { keysToCamelCase } from '@utils/keyCase';
import { findItemsByKey, sortArrayAscendingly } from '@utils/lists';
import type * as wire from '@wire/stores';
import type { PickupPlaces } from '../models/delivery';
import type { BusinessHours, Store } from '../models/store';
import { formatLocation } from './geocoding';

const { KZ_DELIVERY, IN_STORE } = DELIVERY_TYPES;

/** The payment method that stores of this country call "web online". */
const webOnline = byCountry<PaymentMethodKey>(
  { cl: PAYMENT_METHODS.WEBPAY, es: PAYMENT_METHODS.INGENICO, pt: PAYMENT_METHODS.INGENICO },
  PAYMENT_METHODS.POWERTRANZ,
);

const methodsByKey = new Map<string, PaymentMethodKey>([
  ...Object.values(PAYMENT_METHODS).map(method => [method, method] as const),
  ['web_online', webOnline],
  ['apple_pay', PAYMENT_METHODS.APPLEPAY],
]);

const acceptedMethods = (methods: Readonly<Record<string, boolean | undefined>>) =>
  Object.entries(methods).flatMap(([key, isAccepted]) => {
    const method = methodsByKey.get(key);
    return isAccepted && method ? [method] : [];
  });

/**
 * Returns the kind of business hours for a way of delivery. Stores only have hours for deliveries and pick-ups, and
 * orders to public places count as deliveries.
 */
const hoursTypeOf = (type: DeliveryType | undefined) => {
  if (type === undefined) return undefined;
  return type === IN_STORE ? IN_STORE : KZ_DELIVERY;
};

/** Moves a time to a fixed date, because only its hour and minute have a meaning. */
const onAnyDay = (time: string) => `2000-01-01${new Date(time).toISOString().slice(10)}`;

/** Adds a range to a day's business hours. If it continues another range, the two become one. */
const joined = (ranges: readonly BusinessHours[], { id, openingTime, closingTime }: BusinessHours) => {
  const before = ranges.findIndex(range => range.closingTime === openingTime);
  return before < 0
    ? [...ranges, { id, openingTime, closingTime }]
    : ranges.map((range, index) => (index === before ? { ...range, closingTime } : range));
};

type MayLack = 'business_hours' | 'payment_methods';
type StoreRecord = Omit<wire.Store, MayLack> & Partial<Pick<wire.Store, MayLack>>;

/** Converts a store's record. If a way of delivery is given, the business hours and the open state are those for it. */
export const normalizeStore = (raw: StoreRecord, type?: DeliveryType): Store => {
  const store = keysToCamelCase(raw);
  const hoursType = hoursTypeOf(type);
  const ranges = sortArrayAscendingly(
    (store.businessHours ?? [])
      .filter(({ dispatchMethod }) => hoursType === undefined || dispatchMethod === hoursType)
      .map(({ openingTime, closingTime, ...range }) => ({
        ...range,
        openingTime: onAnyDay(openingTime),
        closingTime: onAnyDay(closingTime),
      })),
    'openingTime',
  );
  const hoursOf = (weekday: Weekday) =>
    findItemsByKey('day', weekday, ranges).reduce<readonly BusinessHours[]>(joined, []);
  const isOpenForType = { [IN_STORE]: store.pickUpOpen, [KZ_DELIVERY]: store.deliveryOpen };
  return {
    ...store,
    open: store.open || (hoursType !== undefined && isOpenForType[hoursType]),
    businessHours: Object.fromEntries(WEEKDAYS.map(day => [day, hoursOf(day)])) as Store['businessHours'],
    paymentMethods: acceptedMethods(raw.payment_methods ?? {}),
    coordinate: formatLocation(store),
    readAt: now().getTime(),
  };
};

/** Converts the public places near an address. Places that no store serves are left out. */
export const normalizeHotspot = (answer: {
  pickup_stores?: wire.Store[];
  public_spaces?: wire.PublicSpace[];
}): PickupPlaces => ({
  pickupStores: (answer.pickup_stores ?? []).map(store => normalizeStore(store, IN_STORE)),
  publicSpaces: (answer.public_spaces ?? [])
    .map(({ stores = [], ...space }) => ({
      ...keysToCamelCase(space),
      stores: stores.map(store => normalizeStore(store, KZ_DELIVERY)),
    }))
    .filter(({ stores }) => stores.length > 0),
});
