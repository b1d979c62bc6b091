import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { orderStatus } from '@constants/orders';
import { isPickUp } from '@services/delivery/dispatchTypes';
import type { Order } from '@services/models/order';
import type { Store } from '@services/models/store';
import { orderStatusInfo, orderText } from '@services/orders/status';
import { strings } from '@translations/orders';
import { laterOrderText } from '@translations/schedules';
import { getRequestedTime } from '@utils/dates';
import { StyleSheet } from 'react-native';

const MINUTE = 60_000;

/** Returns the earliest and the latest time at which an order without a scheduled time arrives. */
const getDispatchTime = (createdAt: string, minutes: number, margin = 10) => {
  const from = new Date(createdAt).getTime() + minutes * MINUTE;
  const { timeWindowStart, timeWindowEnd } = getRequestedTime(from, margin);
  return [timeWindowStart, timeWindowEnd] as const;
};

const timeOf = (order: Order, store: Store | undefined) => {
  if (order.status === orderStatus.READY) return null;
  const isFetched = isPickUp(order.dispatchMethod);
  if (order.forLater && order.requestedTime) return laterOrderText(order.requestedTime, isFetched);
  const minutes = isFetched ? store?.pickUpWaitTime : store?.deliveryWaitTime;
  if (!order.createdAt || typeof minutes !== 'number') return null;
  const text = isFetched ? strings.PICKUP_DISPATCH_TIME : strings.DELIVERY_DISPATCH_TIME;
  return text(...getDispatchTime(order.createdAt, minutes));
};

/**
 * Tells where the order is, and when it arrives. A scheduled order shows its agreed time, and a cancelled one shows
 * nothing.
 */
export const OrderStatusText = ({ order, store }: { order: Order; store?: Store }) => {
  const info = orderStatusInfo(order.status);
  if (!info) return null;
  const waits = order.forLater && info.index === 0;
  const text = orderText(waits ? orderStatus.SCHEDULE : order.status);
  const time = timeOf(order, store);
  return (
    <LiveRegion style={styles.texts}>
      {text !== '' && (
        <CustomText bold center>
          {text}
        </CustomText>
      )}
      {time !== null && <CustomText center>{time}</CustomText>}
    </LiveRegion>
  );
};

const styles = StyleSheet.create({ texts: { gap: 12 } });
