import { DELIVERY_TYPES, type DeliveryType, EXTERNAL_DELIVERY_TYPES } from '@constants/delivery';
import { isPointDeliveryType } from '@services/delivery/dispatchTypes';
import type { DispatchChoice, DispatchSection, PickupPlaces } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import { getCurrentTime } from '@utils/dates';
import { getAllStoreClosingTime, getAllStoreOpeningTime } from '@utils/openingHours';

const { KZ_DELIVERY, IN_STORE, HOTSPOT, ZIDURUVAR } = DELIVERY_TYPES;

/** Whether the store takes deliveries for later. */
export const showFutureOrder = (store: Store | null | undefined): boolean =>
  store?.futureOrdersEnabled === true && (store.orderMethod === 'both' || store.orderMethod === KZ_DELIVERY);

/** Whether it doesn't open again today. */
export const isClosedForToday = (store: Store) =>
  (getAllStoreClosingTime(store) ?? []).every(time => time < getCurrentTime());

/** When a closed store opens: later today, or else first thing on the next day that it opens at all. */
export const nextOpening = (store: Store, weekday: number): { time: string; days: number } | undefined => {
  const now = getCurrentTime();
  const today = getAllStoreOpeningTime(store, weekday)?.find(time => time > now);
  if (today) return { time: today, days: 0 };
  for (let days = 1; days <= 7; days += 1) {
    const time = getAllStoreOpeningTime(store, (weekday + days) % 7)?.[0];
    if (time) return { time, days };
  }
  return undefined;
};

/** Who brings the food, where it isn't the store itself. */
export const getExternalDelivery = (type: DeliveryType | '', store: Store | null | undefined) => {
  const company = store?.externalDeliveryCompany;
  const { DEELIVERS, PEDIDOS_YA, TWO_GO } = EXTERNAL_DELIVERY_TYPES;
  return {
    isDeeliver: company === DEELIVERS,
    isPedidosYa: company === PEDIDOS_YA,
    isTwoGo: company === TWO_GO,
    isLastMille:
      type === KZ_DELIVERY &&
      store?.externalDelivery === true &&
      Object.values(EXTERNAL_DELIVERY_TYPES).some(partner => partner === company),
  };
};

/** The ways to an address: by delivery, if a store comes there, and by fetching it nearby. */
export const dispatchSections = (
  deliveryStore: Store | null,
  { pickupStores, publicSpaces }: PickupPlaces,
): DispatchSection[] => {
  const delivery: DispatchChoice[] = deliveryStore ? [{ store: deliveryStore, type: KZ_DELIVERY }] : [];
  const pickUp: DispatchChoice[] = [
    ...pickupStores.map(store => ({ store, type: IN_STORE })),
    ...publicSpaces.map(store => ({ store, type: store.ziduruvar ? ZIDURUVAR : HOTSPOT })),
  ];
  const sections: DispatchSection[] = [
    { title: KZ_DELIVERY, items: delivery },
    { title: IN_STORE, items: pickUp },
  ];
  return sections.filter(({ items }) => items.length > 0);
};

const canDeliver = (store: Store) => (showFutureOrder(store) ? !isClosedForToday(store) : store.open);

/** Without the delivery of a store that takes none any more today. */
export const openSections = (sections: readonly DispatchSection[]): DispatchSection[] =>
  sections.filter(
    ({ title, items: [first] }) =>
      title !== KZ_DELIVERY || (first?.type === KZ_DELIVERY && canDeliver(first.store)),
  );

/** The store that makes the food. */
export const servingStore = (choice: DispatchChoice): Store | undefined =>
  'stores' in choice.store ? choice.store.stores[0] : choice.store;

/** A store and a public place may have the same id. */
export const isSameChoice = (one: DispatchChoice | null, other: DispatchChoice) =>
  one?.type === other.type && one.store.id === other.store.id;

/** Whether a choice made earlier is still on offer near its address. */
export const isStillOffered = (
  type: DeliveryType | '',
  storeId: number,
  pointId: number | undefined,
  { pickupStores, publicSpaces }: PickupPlaces,
): boolean =>
  isPointDeliveryType(type)
    ? publicSpaces.some(({ id }) => id === pointId)
    : pickupStores.some(({ id }) => id === storeId);
