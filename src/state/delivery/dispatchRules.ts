import {
  anyAddressIsValid,
  DELIVERY_TYPES,
  type DeliveryType,
  EXTERNAL_DELIVERY_TYPES,
  isDispatchNotesRequired,
} from '@constants/delivery';
import { ORDER_METHOD } from '@constants/orders';
import { createSelector } from '@reduxjs/toolkit';
import { isDelivery, isPickUp, isPointDeliveryType } from '@services/delivery/dispatchTypes';
import { isRefusal } from '@services/http/response';
import type { DispatchChoice, DispatchSection, PickupPlaces } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import { clockTimeOf, getCurrentTime, isToday } from '@utils/dates';
import { getAllStoreClosingTime, getAllStoreOpeningTime } from '@utils/openingHours';
import type { RootState } from '../rootState';

const { KZ_DELIVERY, IN_STORE, HOTSPOT, ZIDURUVAR } = DELIVERY_TYPES;

/** Whether the store takes scheduled deliveries. */
export const showFutureOrder = (store: Store | null | undefined): boolean =>
  store?.futureOrdersEnabled === true &&
  (store.orderMethod === ORDER_METHOD.BOTH || store.orderMethod === ORDER_METHOD.KZ_DELIVERY);

/**
 * Whether the store's hours have begun since its record was loaded. A store that is closed during its hours reports
 * itself when it opens.
 */
const hasOpened = (store: Store) => {
  const readAt = isToday(store.readAt) ? clockTimeOf(store.readAt) : '';
  const time = getCurrentTime();
  const closings = getAllStoreClosingTime(store) ?? [];
  return getAllStoreOpeningTime(store)?.some(
    (opening, index) => readAt < opening && opening <= time && time < (closings[index] ?? ''),
  );
};

/** Whether a store takes no orders for this way of delivery at the moment. */
export const isClosed = (store: Store | null, type: DeliveryType | '') =>
  store !== null && (isPickUp(type) ? store.pickUpOpen : store.open) === false && !hasOpened(store);

/** Whether the store doesn't open again today. */
export const isClosedForToday = (store: Store) =>
  (getAllStoreClosingTime(store) ?? []).every(time => time < getCurrentTime());

/** Finds the time at which a closed store opens: later today, or on the next day with business hours. */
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

/** Whether the chosen store is closed and the order has no scheduled time yet. */
export const isTimeMissing = ({ delivery }: RootState): boolean => {
  const { selectedStore, deliveryType, deliveryTime } = delivery;
  const isAtStoresHours = isPickUp(deliveryType) || isDelivery(deliveryType);
  return deliveryTime === null && isAtStoresHours && isClosed(selectedStore, deliveryType);
};

/** Tells whether a delivery partner brings the order, and which one. */
export const getExternalDelivery = (type: DeliveryType | '', store: Store | null | undefined) => {
  const company = store?.externalDeliveryCompany;
  const { DEELIVERS, PEDIDOS_YA, TWO_GO } = EXTERNAL_DELIVERY_TYPES;
  return {
    isDeeliver: company === DEELIVERS,
    isPedidosYa: company === PEDIDOS_YA,
    isTwoGo: company === TWO_GO,
    isLastMille:
      isDelivery(type) &&
      store?.externalDelivery === true &&
      Object.values(EXTERNAL_DELIVERY_TYPES).some(partner => partner === company),
  };
};

/** Returns the error of a failed search. A refusal isn't one: it means that nothing was found. */
const failureOf = (error: unknown) => (error && !isRefusal(error) ? error : undefined);

/** Lists the choices for customers who collect their order. */
export const pickUpChoices = ({ pickupStores, publicSpaces }: PickupPlaces): DispatchChoice[] => [
  ...pickupStores.map(store => ({ store, type: IN_STORE })),
  ...publicSpaces.map(store => ({ store, type: store.ziduruvar ? ZIDURUVAR : HOTSPOT })),
];

/** Lists the ways of delivery for an address: a courier if a store delivers there, and pick-up nearby. */
export const dispatchMethodsSelector = createSelector(
  ({ delivery }: RootState) => delivery.deliveryStore,
  ({ delivery }: RootState) => delivery.deliveryStoreError,
  ({ delivery }: RootState) => delivery.pointDeliveryStores,
  ({ delivery }: RootState) => delivery.pointDeliveryStoresError,
  (deliveryStore, deliveryStoreError, pointDeliveryStores, pointDeliveryStoresError) => {
    const delivery: DispatchChoice[] = deliveryStore ? [{ store: deliveryStore, type: KZ_DELIVERY }] : [];
    const sections: DispatchSection[] = [
      { title: KZ_DELIVERY, items: delivery, failure: failureOf(deliveryStoreError) },
      {
        title: IN_STORE,
        items: pickUpChoices(pointDeliveryStores),
        failure: failureOf(pointDeliveryStoresError),
      },
    ];
    return sections.filter(({ items, failure }) => items.length > 0 || failure);
  },
);

const canDeliver = (store: Store) =>
  showFutureOrder(store) ? !isClosedForToday(store) : !isClosed(store, KZ_DELIVERY);

/** Removes deliveries from a store that takes none any more today. */
export const getOpenDispatchMethods = (sections: readonly DispatchSection[]): DispatchSection[] =>
  sections.filter(
    ({ title, items: [first], failure }) =>
      title !== KZ_DELIVERY || failure || (first?.type === KZ_DELIVERY && canDeliver(first.store)),
  );

/** Returns the store that prepares the order. */
export const servingStore = (choice: DispatchChoice): Store | undefined =>
  'stores' in choice.store ? choice.store.stores[0] : choice.store;

interface ChoiceKey {
  type: string;
  store: { id: number };
}

/** Whether both choices are the same. The type matters, because a store and a public place can have the same id. */
export const isSameChoice = (one: ChoiceKey | null, other: ChoiceKey) =>
  one?.type === other.type && one.store.id === other.store.id;

/** Returns the choice that the customer has confirmed before. */
export const settledChoice = ({
  deliveryType,
  selectedPointDelivery,
  selectedStore,
}: {
  deliveryType: DeliveryType | '';
  selectedPointDelivery: ChoiceKey | null;
  selectedStore: Store | null;
}): ChoiceKey | null => {
  if (isPointDeliveryType(deliveryType)) return selectedPointDelivery;
  return selectedStore && { type: deliveryType, store: selectedStore };
};

/** What the customer has selected: a certain choice, or only a tab. */
export type RequestedDispatch = ChoiceKey | { type: DispatchSection['title']; store: null };

interface Shown {
  section: DispatchSection;
  /** The selected choice; null if the choices couldn't be loaded. */
  choice: DispatchChoice | null;
}

/**
 * Returns the tab and the choice to show. If the customer's choice isn't available, the one closest to the address in
 * the same tab is shown. The other tab is only shown if this one doesn't exist for the address, and not if it failed to
 * load.
 */
export const shownChoice = (
  sections: readonly DispatchSection[],
  wish: RequestedDispatch | null,
): Shown | null => {
  const tab = wish && isDelivery(wish.type) ? KZ_DELIVERY : IN_STORE;
  const section = (wish && sections.find(({ title }) => title === tab)) ?? sections[0];
  if (!section) return null;
  const choice = wish?.store && section.items.find(item => isSameChoice(wish, item));
  return { section, choice: choice || section.items[0] || null };
};

/** Whether the courier can find the door: the address ends with a number, or the customer has saved it. */
export const isUserAddress = (addresses: readonly { textAddress: string }[], textAddress = '') => {
  const text = textAddress.trim();
  if (text === '') return false;
  return (
    anyAddressIsValid || addresses.some(saved => saved.textAddress.trim() === text) || /(^|\s)\d+$/.test(text)
  );
};

/** Whether the delivery still lacks some data, so that it can't be confirmed. */
export const isDispatchDisabled = (
  choice: DispatchChoice | null,
  isWholeAddress: boolean,
  dispatchNote: string,
) => {
  if (!choice || !servingStore(choice)) return true;
  if (!isDelivery(choice.type)) return false;
  return !isWholeAddress || (isDispatchNotesRequired && dispatchNote.trim() === '');
};
