import { Collapsible } from '@components/Collapsible';
import { CustomText } from '@components/CustomText';
import { GiftCardDescription } from '@components/GiftCardDescription';
import { GiftCardDiscountLabel } from '@components/GiftCardDiscountLabel';
import { ItemDescription, ItemDetail } from '@components/ItemDetail';
import { Separator } from '@components/Separator';
import { isDelivery } from '@services/delivery/dispatchTypes';
import { isGiftCardLine } from '@services/models/cart';
import type { Order, OrderLine } from '@services/models/order';
import { strings } from '@translations/orders';
import { formatCrustoPoints } from '@translations/points';
import { formatMoney, formatMoneyInText, formatMoneyNoSpace } from '@utils/money';
import { useToggle } from '@utils/useToggle';
import { StyleSheet, View } from 'react-native';
import { SectionHeader } from './SectionHeader';

const Line = ({ line }: { line: OrderLine }) => {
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
        <CustomText>{`x${line.quantity}`}</CustomText>
        <CustomText bold oceanGreen={Boolean(line.pointsSpent)}>
          {line.pointsSpent ? formatCrustoPoints(line.pointsSpent) : formatMoney(line.total)}
        </CustomText>
      </View>
      {isGiftCard && (
        <>
          <GiftCardDiscountLabel price={line.total || line.amount} />
          <GiftCardDescription receiver={line.receiver} />
        </>
      )}
      <ItemDetail line={line} />
    </View>
  );
};

/** What was ordered, and what it costs. */
export const OrderDetail = ({ order }: { order: Order }) => {
  const [isOpen, toggle] = useToggle();
  const { items, delivery, taxes, giftCard, tip, totalPrice } = order;
  const isDelivered = isDelivery(order.dispatchMethod);
  const amounts = [
    isDelivered && strings.DELIVERY_PRICE(delivery ? formatMoney(delivery) : strings.FREE()),
    ...(taxes ?? []).map(({ description, charge }) => `${description}: ${formatMoney(charge)}`),
    Boolean(tip) && `${strings.TIP()}: ${formatMoney(tip)}`,
    Boolean(giftCard?.amount) && strings.GIFT_CARD_DISCOUNT(formatMoneyInText(giftCard?.amount)),
  ].filter(text => typeof text === 'string');

  return (
    <View style={styles.section}>
      <SectionHeader title={strings.DETAIL()} isOpen={isOpen} onToggle={toggle} />
      <Collapsible collapsed={!isOpen}>
        {items.map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines of an order never change
          <View key={index}>
            <Line line={line} />
            <Separator />
          </View>
        ))}
        {amounts.map(text => (
          <CustomText key={text} right style={styles.amount}>
            {text}
          </CustomText>
        ))}
      </Collapsible>
      <CustomText section right>
        {strings.TOTAL(formatMoney(totalPrice))}
      </CustomText>
      <Separator separatorStyle={styles.end} />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { width: '100%', gap: 6 },
  line: { paddingVertical: 10 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
  amount: { paddingTop: 8 },
  end: { height: 2 },
});
