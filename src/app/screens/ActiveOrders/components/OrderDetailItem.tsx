import { CustomText } from '@components/CustomText';
import { GiftCardDescription } from '@components/GiftCardDescription';
import { GiftCardDiscountLabel } from '@components/GiftCardDiscountLabel';
import { ItemDescription } from '@components/ItemDetail';
import { OrderedItemDetail } from '@components/ItemDetail/OrderedItemDetail';
import { isGiftCardLine } from '@services/models/cart';
import type { OrderLine } from '@services/models/order';
import { strings } from '@translations/orders';
import { formatCount, formatDelta, formatMoney, formatMoneyNoSpace } from '@utils/money';
import { StyleSheet, View } from 'react-native';

/** A line of an active order. */
export const OrderDetailItem = ({ line }: { line: OrderLine }) => {
  const { quantity, pointsSpent, total } = line;
  const extras = total > 0 ? ` ${formatDelta(total)}` : '';
  const isGiftCard = isGiftCardLine(line);
  return (
    <View style={styles.line}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <CustomText bold>
            {isGiftCard ? strings.GIFT_CARD_ITEM_TITLE(formatMoneyNoSpace(line.amount)) : line.name}
          </CustomText>
          <ItemDescription line={line} />
        </View>
        <CustomText>{quantity}</CustomText>
        <CustomText bold oceanGreen={Boolean(pointsSpent)}>
          {pointsSpent ? `★${formatCount(pointsSpent)}${extras}` : formatMoney(total)}
        </CustomText>
      </View>
      {isGiftCard && (
        <>
          <GiftCardDiscountLabel price={total || line.amount} />
          <GiftCardDescription receiver={line.receiver} />
        </>
      )}
      <OrderedItemDetail line={line} />
    </View>
  );
};

const styles = StyleSheet.create({
  line: { paddingVertical: 10 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
});
