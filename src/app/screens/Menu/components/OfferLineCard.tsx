/*
 * Shows one combo of the cart as a box with its parts, a link to change it, its amount and its
 * total, and lets the customer swipe it away. The swipe list is used for a single row:
 * OfferLineCard wraps the line in an array and Content draws it. Both read pricesLoading from the
 * store, so changing and deleting are blocked while the cart is priced. Heights come from
 * lineHeight, so the box and the list around it must keep using the same function.
 */
import { LineAmount } from '@components/CartItem/LineAmount';
import { CustomText } from '@components/CustomText';
import { type RowContentProps, SwipeToDeleteList } from '@components/SwipeToDeleteList';
import { Touchable } from '@components/Touchable';
import { partsOf } from '@services/cart/lineTexts';
import { cartItemKeyExtractor } from '@services/cart/sameLine';
import type { OfferLine } from '@services/models/cart';
import { cartActions } from '@state/cart/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { openOfferLine } from '@state/offer/open';
import { colors } from '@theme/colors';
import { strings as pizzas } from '@translations/pizzas';
import { formatMoney } from '@utils/money';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { heights, lineHeight } from '../rows';

/**
 * Kept outside the component so that each render passes the same object. One line is the limit
 * because the text style has a fixed height.
 */
const oneLine = { numberOfLines: 1 };

const Content = memo((props: RowContentProps<OfferLine>) => {
  const { item: line } = props;
  const dispatch = useAppDispatch();
  // indexOf compares by identity, so the line must be the very object held in cart.prices.items;
  // an equal copy would give -1.
  const cartIndex = useAppSelector(({ cart }) => cart.prices.items.indexOf(line));
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  // The list is lineHeight(line) high and the box is shorter by heights.gap, which leaves that gap
  // free below the box.
  return (
    <View style={[styles.box, { height: lineHeight(line) - heights.gap }]}>
      {partsOf(line).map((part, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a combo can hold the same product twice
        <View key={index}>
          <CustomText bold textProps={oneLine} style={styles.text}>
            {part.title}
          </CustomText>
          {part.text !== '' && (
            <CustomText secondary textProps={oneLine} style={styles.text}>
              {part.text}
            </CustomText>
          )}
        </View>
      ))}
      <View style={styles.bottom}>
        <Touchable onPress={() => dispatch(openOfferLine(line, cartIndex))} disabled={isBusy} hitSlop={10}>
          <CustomText link>{pizzas.MODIFY()}</CustomText>
        </Touchable>
        <LineAmount {...props} />
        <CustomText bold style={styles.total}>
          {formatMoney(line.total)}
        </CustomText>
      </View>
    </View>
  );
});
Content.displayName = 'OfferLineContent';

/** A combo of the cart, below the offer that it is of. */
export const OfferLineCard = ({ line }: { line: OfferLine }) => {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  return (
    <SwipeToDeleteList
      data={[line]}
      keyExtractor={cartItemKeyExtractor}
      renderItem={Content}
      disabled={isBusy}
      onDeleteItem={item => dispatch(cartActions.removeAllCartItem(item))}
      shouldAnimate={false}
      scrollEnabled={false}
      style={{ height: lineHeight(line) }}
    />
  );
};

/**
 * The auto margins push the bottom row to the box's lower edge and the total to the right end of
 * that row.
 */
const styles = StyleSheet.create({
  box: {
    padding: 12,
    borderWidth: 1,
    borderColor: colors.success500,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  text: { height: heights.text },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 'auto' },
  total: { marginLeft: 'auto', color: colors.seaGreen },
});
