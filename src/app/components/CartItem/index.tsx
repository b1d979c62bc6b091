/*
 * Draws one row of the cart, whose content depends on the kind of line. Gift cards get their
 * receiver and a discount label, while other lines get an upselling row unless they consist of
 * halves. The state shared with the rest of the cart is `pricesLoading` in the store, and changes
 * leave the row as dispatched actions, so the row itself keeps no state. Quantity is either plain
 * text or `CartItemControls`, which receives all the props, including those of the swipeable row.
 */
import { CustomText } from '@components/CustomText';
import { GiftCardDescription } from '@components/GiftCardDescription';
import { GiftCardDiscountLabel } from '@components/GiftCardDiscountLabel';
import { openGiftCard } from '@components/GiftCardForm/ModifyGiftCard';
import { ItemDescription, ItemDetail } from '@components/ItemDetail';
import { openPizzaLine } from '@components/productSheets';
import type { RowContentProps } from '@components/SwipeToDeleteList';
import { Touchable } from '@components/Touchable';
import { isPizza } from '@constants/products';
import { type CartLine, isGiftCardLine, isOfferLine } from '@services/models/cart';
import { modifyLine } from '@state/cart/modifyLine';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { strings } from '@translations/home';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CartItemControls } from './CartItemControls';
import { CartItemPrice } from './CartItemPrice';
import { nameOfLine } from './nameOfLine';
import { UpsellingRow } from './UpsellingRow';

interface Props extends RowContentProps<CartLine> {
  /** Shows the quantity as a text that can't be changed. */
  withoutAmountButtons?: boolean;
}

/** A line of the cart, which can be changed. */
export const CartItem = memo((props: Props) => {
  const { item, withoutAmountButtons = false } = props;
  const dispatch = useAppDispatch();
  // While prices are loading the modify button is disabled, so a press can't start another change
  // of the line until they are there.
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const name = nameOfLine(item);
  const isGiftCard = isGiftCardLine(item);
  // A line that is none of the three has no modify button. Its price still stands at the right,
  // because the bottom row aligns its content to the end.
  const isMadeToOrder = isGiftCard || isOfferLine(item) || isPizza(item.menuableType);
  // Gift cards open their own form. For other lines `openPizzaLine` is passed on without being
  // called here, so `modifyLine` receives the way to open a pizza's sheet as an argument.
  const modify = () =>
    isGiftCard ? dispatch(openGiftCard(item)) : dispatch(modifyLine(item, openPizzaLine));

  return (
    <View style={styles.row}>
      <View style={styles.top}>
        <View style={styles.texts}>
          <CustomText bold>{name}</CustomText>
          <ItemDescription line={item} />
        </View>
        {withoutAmountButtons ? (
          <CustomText>{`x${item.quantity}`}</CustomText>
        ) : (
          <CartItemControls {...props} />
        )}
      </View>
      {isGiftCard && <GiftCardDescription receiver={item.receiver} />}
      {!isGiftCard && !('halves' in item && item.halves) && <UpsellingRow line={item} />}
      <ItemDetail line={item} />
      <View style={styles.bottom}>
        {isMadeToOrder && (
          <Touchable
            aria-label={`${strings.MODIFY()}, ${name}`}
            onPress={modify}
            disabled={isBusy}
            hitSlop={10}
            style={styles.modify}
          >
            <CustomText link>{strings.MODIFY()}</CustomText>
          </Touchable>
        )}
        {isGiftCard && <GiftCardDiscountLabel price={item.total} />}
        <CartItemPrice line={item} />
      </View>
    </View>
  );
});
CartItem.displayName = 'CartItem';

/**
 * The automatic right margin of `modify` takes up the free space of the bottom row, which keeps
 * the button at the left and the label and price at the right.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: 12, paddingHorizontal: 16, backgroundColor: colors.white },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  texts: { flex: 1, gap: 2 },
  bottom: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
    marginTop: 8,
  },
  modify: { marginRight: 'auto' },
});
