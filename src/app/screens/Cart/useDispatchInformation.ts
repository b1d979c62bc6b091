import { openingText } from '@components/ClosedStoreNotice/openingText';
import { DIGITAL_DISPATCH_TIME } from '@constants/delivery';
import { isPickUp, isPointDeliveryType, isZiduruvar } from '@services/delivery/dispatchTypes';
import { onlyGiftCardsInCart } from '@state/cart/totals';
import { isClosed } from '@state/delivery/dispatchRules';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/cart';
import { dispatchTitle } from '@translations/dispatchTitle';
import { dateToShowFormat } from '@translations/schedules';
import { strings as stores } from '@translations/stores';

interface DispatchInformation {
  title: string;
  /** The delivery address, or the place where the customer collects the order. */
  place?: string;
  note?: string;
  /** The store from which the order comes. */
  origin?: string;
  time?: string;
  isDigital?: boolean;
}

const minutes = (time: number | null | undefined) =>
  time === null || time === undefined ? undefined : strings.APROX_TIME(time);

/** Returns how, where and when the order arrives. */
export const useDispatchInformation = (): DispatchInformation => {
  const { deliveryType, selectedStore, selectedPointDelivery, deliveryTime } = useAppSelector(
    ({ delivery }) => delivery,
  );
  const address = useAppSelector(({ auth }) => auth.activeAddress);
  const isDigital = useAppSelector(onlyGiftCardsInCart);

  if (isDigital) {
    return {
      title: strings.DIGITAL(),
      place: strings.DIGITAL_INSTRUCTIONS_V2(),
      time: minutes(DIGITAL_DISPATCH_TIME),
      isDigital,
    };
  }
  const title = dispatchTitle(deliveryType);
  if (isPickUp(deliveryType)) {
    return {
      title,
      place: selectedStore && strings.STORE_NAME(selectedStore.name),
      origin: selectedStore?.textAddress,
      time:
        selectedStore && isClosed(selectedStore, deliveryType)
          ? openingText(selectedStore)
          : minutes(selectedStore?.pickUpWaitTime),
    } as DispatchInformation;
  }
  const origin = selectedStore ? strings.FROM_STORE(selectedStore.name) : undefined;
  if (isPointDeliveryType(deliveryType)) {
    const time = isZiduruvar(deliveryType) ? minutes(selectedStore?.pickUpWaitTime) : undefined;
    return { title, place: selectedPointDelivery?.store.name, origin, time };
  }
  // While the store is closed, a time must be chosen.
  const soon = isClosed(selectedStore, deliveryType)
    ? stores.CHOOSE_TIME()
    : minutes(selectedStore?.deliveryWaitTime);
  return {
    title: deliveryTime ? strings.SCHEDULED_DELIVERY() : title,
    place: [address.textAddress, address.apartmentDetails].filter(Boolean).join(' / '),
    note: address.dispatchNote,
    origin,
    time: deliveryTime
      ? `${dateToShowFormat(deliveryTime.scheduledDeliveryDay.date)}, ${deliveryTime.scheduledDeliveryTime.format}`
      : soon,
  };
};
