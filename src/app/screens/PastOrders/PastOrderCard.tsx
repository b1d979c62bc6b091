import { Card } from '@components/Card';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { GiftCardDescription } from '@components/GiftCardDescription';
import { ItemDescription } from '@components/ItemDetail';
import { OrderedItemDetail } from '@components/ItemDetail/OrderedItemDetail';
import { PictureView } from '@components/PictureView';
import { ProductPicture } from '@components/ProductPicture';
import { Separator } from '@components/Separator';
import { orderStatus } from '@constants/orders';
import { sizeImage } from '@constants/products';
import { isGiftCardLine } from '@services/models/cart';
import type { Order, OrderLine } from '@services/models/order';
import { groupOrderItems } from '@services/orders/lines';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { defineAsQuickOrder } from '@state/order/pastOrders';
import { repeatOrder } from '@state/order/repeatOrder';
import { colors } from '@theme/colors';
import { GIFTCARD_IMAGE } from '@theme/giftCardImage';
import { strings } from '@translations/orders';
import { calendarText } from '@utils/dates';
import { formatMoneyInText, formatMoneyNoSpace } from '@utils/money';
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

const PastOrderItem = ({ line }: { line: OrderLine }) => {
  const isGiftCard = isGiftCardLine(line);
  return (
    <View style={styles.item}>
      {isGiftCard ? (
        <PictureView source={GIFTCARD_IMAGE} style={styles.picture} />
      ) : (
        <ProductPicture pictures={line.pictures} size={sizeImage.SMALL} style={styles.picture} />
      )}
      <View style={styles.texts}>
        <CustomText bold textProps={{ numberOfLines: 2 }}>
          {isGiftCard ? strings.GIFT_CARD_ITEM_TITLE(formatMoneyNoSpace(line.amount)) : line.name}
        </CustomText>
        <ItemDescription line={line} />
        {isGiftCard && <GiftCardDescription receiver={line.receiver} hideDispatchDescription />}
        <OrderedItemDetail line={line} />
      </View>
      <CustomText>{`x${line.quantity}`}</CustomText>
    </View>
  );
};

/** A completed order, which can be ordered again. */
export const PastOrderCard = memo(({ order }: { order: Order }) => {
  const dispatch = useAppDispatch();
  const quickOrderId = useAppSelector(({ auth }) => auth.currentUser?.quickOrderId);
  const loadingId = useAppSelector(state => state.order.quickOrderLoadingId);
  const lines = useMemo(() => groupOrderItems(order.items), [order]);
  const isQuick = order.id === quickOrderId && loadingId === null;
  return (
    <Card style={styles.card}>
      <Separator text={order.createdAt && calendarText(order.createdAt)} />
      {order.status === orderStatus.CANCELED && (
        <CustomText bold style={styles.canceled}>
          {strings.ORDER_CANCELED()}
        </CustomText>
      )}
      {lines.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines of an order never change
        <PastOrderItem key={index} line={line} />
      ))}
      <CustomText subtitle right>
        {strings.TOTAL(formatMoneyInText(order.totalPrice))}
      </CustomText>
      <Separator />
      <View style={styles.buttons}>
        <DesignSystemButton
          link
          title={isQuick ? strings.QUICK_ORDER() : strings.DEFINE_AS_QUICK_ORDER()}
          disabled={isQuick || loadingId !== null}
          loading={loadingId === order.id}
          onPress={() => dispatch(defineAsQuickOrder(order))}
          style={[styles.button, isQuick && styles.chosen]}
          textStyle={isQuick && styles.chosenTitle}
        />
        <DesignSystemButton
          link
          title={strings.REPEAT_ORDER()}
          onPress={() => dispatch(repeatOrder(order.items))}
          style={styles.button}
        />
      </View>
    </Card>
  );
});
PastOrderCard.displayName = 'PastOrderCard';

const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: 12, padding: 16 },
  canceled: { color: colors.error600 },
  item: { flexDirection: 'row', gap: 12 },
  picture: { width: 64, height: 42, borderRadius: 4 },
  texts: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  button: { flexShrink: 1, minHeight: 44 },
  /** This button is disabled but must remain readable. */
  chosen: { opacity: 1 },
  chosenTitle: { color: colors.doveGray },
});
