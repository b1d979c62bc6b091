/*
 * Shows the last order as a summary that unfolds into its lines, with two buttons that repeat it.
 * The order's items are grouped once for display, and the groups give both the count in the title
 * and the rows. The buttons don't use the groups: they hand the order's own items to repeatOrder.
 * Whether the list is open is local state, while the buttons follow the cart's pricesLoading.
 */
import { Card } from '@components/Card';
import { Collapsible } from '@components/Collapsible';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { Icon } from '@components/Icon';
import { Touchable } from '@components/Touchable';
import { isGiftCardLine } from '@services/models/cart';
import type { Order, OrderLine } from '@services/models/order';
import { groupOrderItems } from '@services/orders/lines';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { repeatOrder } from '@state/order/repeatOrder';
import { colors } from '@theme/colors';
import { strings } from '@translations/orders';
import { calendarText } from '@utils/dates';
import { formatMoneyInText, formatMoneyNoSpace } from '@utils/money';
import { memo, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * A gift card is titled by its amount, any other line by its name. A quantity that is missing or 0
 * is shown as x1.
 */
const RepeatOrderItemRow = ({ line }: { line: OrderLine }) => (
  <View style={styles.line}>
    <View style={styles.lineTexts}>
      <DesignSystemText xxsBodyBold textProps={{ numberOfLines: 2 }}>
        {isGiftCardLine(line) ? strings.GIFT_CARD_ITEM_TITLE(formatMoneyNoSpace(line.amount)) : line.name}
      </DesignSystemText>
      {Boolean(line.description) && <DesignSystemText xxsBody>{line.description}</DesignSystemText>}
    </View>
    <DesignSystemText xxsBodyBold>{`x${line.quantity || 1}`}</DesignSystemText>
  </View>
);

/** The customer's last order, which can be repeated with one press. */
export const RepeatLastOrderCard = memo(({ order }: { order: Order }) => {
  const dispatch = useAppDispatch();
  // Both buttons are blocked while the cart is priced, so an order can't be repeated into a cart
  // whose prices are still being worked out. Unfolding the lines stays possible.
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  // Closed at first, and closed again whenever the card is mounted anew.
  const [isOpen, setIsOpen] = useState(false);
  // Grouped again only when the order object is replaced, not when the card opens or closes. An
  // order changed in place would keep its old lines.
  const lines = useMemo(() => groupOrderItems(order.items), [order]);
  // The count is that of the grouped lines, not of the order's items or their quantities. The text
  // serves both as the visible title and as the label for screen readers.
  const title = strings.REPEAT_ORDER_TITLE(lines.length, formatMoneyInText(order.totalPrice));
  return (
    <Card style={styles.card}>
      <DesignSystemText sHeading primary>
        {strings.LAST_ORDER()}
      </DesignSystemText>
      <View style={styles.box}>
        <Touchable
          accessibilityLabel={title}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.toggle}
        >
          {Boolean(order.createdAt) && (
            <DesignSystemText xxsBodyBold style={styles.date}>
              {calendarText(order.createdAt ?? '')}
            </DesignSystemText>
          )}
          <DesignSystemText xxsBodyBold style={styles.title}>
            {title}
          </DesignSystemText>
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color={colors.basil500} />
        </Touchable>
        <Collapsible collapsed={!isOpen}>
          <View style={styles.lines}>
            {lines.map((line, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the lines of an order never change
              <RepeatOrderItemRow key={index} line={line} />
            ))}
          </View>
        </Collapsible>
      </View>
      <View style={styles.buttons}>
        <DesignSystemButton
          secondary
          title={strings.ADD_TO_CART()}
          disabled={isBusy}
          onPress={() => dispatch(repeatOrder(order.items, true))}
          style={styles.button}
        />
        <DesignSystemButton
          primary
          title={strings.BUY_NOW()}
          disabled={isBusy}
          onPress={() => dispatch(repeatOrder(order.items))}
          style={styles.button}
        />
      </View>
    </Card>
  );
});
// memo gets an arrow function without a name, so the name shown in developer tools is set by hand.
RepeatLastOrderCard.displayName = 'RepeatLastOrderCard';

/**
 * The date needs overflow hidden because iOS doesn't round the background of a text without it.
 * The title takes the free width, which keeps the chevron at the right edge. With flexGrow the two
 * buttons share a row evenly spread, or fill a row each once they wrap.
 */
const styles = StyleSheet.create({
  card: { gap: 16, marginVertical: 8, padding: 16, borderWidth: 1, borderColor: colors.lightGray },
  box: { borderWidth: 1, borderRadius: 4, borderColor: colors.lightGray },
  toggle: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8 },
  date: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: colors.success50,
    color: colors.success700,
  },
  title: { flex: 1, color: colors.basil500 },
  lines: { gap: 10, padding: 10, borderTopWidth: 1, borderColor: colors.lightGray },
  line: { flexDirection: 'row', gap: 8 },
  lineTexts: { flex: 1 },
  /** If both buttons don't fit in one row, they are placed in two. */
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  button: { flexGrow: 1, minHeight: 44, paddingHorizontal: 4 },
});
