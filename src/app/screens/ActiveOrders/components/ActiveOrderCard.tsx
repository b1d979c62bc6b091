import { pictures } from '@assets';
import { Card } from '@components/Card';
import { PictureView } from '@components/PictureView';
import { orderStatus } from '@constants/orders';
import type { Order } from '@services/models/order';
import { buysGiftCardsOnly, orderScene } from '@services/orders/status';
import { useAppSelector } from '@state/hooks';
import { verticalScale } from '@theme/scaling';
import { StyleSheet } from 'react-native';
import { GiftCardSent } from './GiftCardSent';
import { OrderDetail } from './OrderDetail';
import { OrderStatusText } from './OrderStatusText';
import { OrderStatusTracker } from './OrderStatusTracker';
import { PaymentRetryPanel } from './PaymentRetryPanel';
import { StoreDataPanel } from './StoreDataPanel';
import { TrackingMap } from './TrackingMap';

/** The card of an active order. */
export const ActiveOrderCard = ({ order }: { order: Order }) => {
  const store = useAppSelector(state => state.order.stores.find(({ id }) => id === order.storeId));
  const { status, trackingInfo } = order;
  if (status === orderStatus.PAYMENT_FAILED || status === orderStatus.PENDING_ONLINE_PAYMENT) {
    return (
      <Card style={styles.card}>
        <PaymentRetryPanel order={order} />
      </Card>
    );
  }
  return (
    <Card style={styles.card}>
      {buysGiftCardsOnly(order) ? (
        <GiftCardSent />
      ) : (
        <>
          <OrderStatusTracker order={order} />
          <OrderStatusText order={order} store={store} />
          {status === orderStatus.DELIVERY && trackingInfo?.latitude && trackingInfo.longitude ? (
            <TrackingMap order={order} tracking={trackingInfo} store={store} />
          ) : (
            <PictureView source={pictures[orderScene(status)]} style={styles.picture} />
          )}
        </>
      )}
      <OrderDetail order={order} />
      {store && <StoreDataPanel store={store} />}
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, marginBottom: 12, padding: 16 },
  picture: { width: verticalScale(160), height: verticalScale(128) },
});
