import { Collapsible } from '@components/Collapsible';
import { CustomText } from '@components/CustomText';
import { Separator } from '@components/Separator';
import { isDelivery } from '@services/delivery/dispatchTypes';
import type { Order } from '@services/models/order';
import { strings } from '@translations/orders';
import { formatMoneyInText } from '@utils/money';
import { useToggle } from '@utils/useToggle';
import { StyleSheet, View } from 'react-native';
import { OrderDetailItem } from './OrderDetailItem';
import { SectionHeader } from './SectionHeader';

/** Lists what was ordered, and its price. */
export const OrderDetail = ({ order }: { order: Order }) => {
  const [isOpen, toggle] = useToggle();
  const { items, delivery, taxes, coupon, giftCard, tip, totalPrice } = order;
  const isDelivered = isDelivery(order.dispatchMethod);
  const amounts = [
    isDelivered && strings.DELIVERY_PRICE(delivery ? formatMoneyInText(delivery) : strings.FREE()),
    ...(taxes ?? []).map(({ description, charge }) => `${description}: ${formatMoneyInText(charge)}`),
    Boolean(tip) && `${strings.TIP()}: ${formatMoneyInText(tip)}`,
    Boolean(coupon?.value) && strings.COUPON_DISCOUNT(formatMoneyInText(coupon?.value)),
    Boolean(giftCard?.amount) && strings.GIFT_CARD_DISCOUNT(formatMoneyInText(giftCard?.amount)),
  ].filter(text => typeof text === 'string');

  return (
    <View style={styles.section}>
      <SectionHeader title={strings.DETAIL()} isOpen={isOpen} onToggle={toggle} />
      <Collapsible collapsed={!isOpen}>
        {items.map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines of an order never change
          <View key={index}>
            <OrderDetailItem line={line} />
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
        {strings.TOTAL(formatMoneyInText(totalPrice))}
      </CustomText>
      <Separator separatorStyle={styles.end} />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { width: '100%', gap: 6 },
  amount: { paddingTop: 8 },
  end: { height: 2 },
});
