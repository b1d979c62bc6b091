/*
 * Connects a quantity stepper to the cart. Each press adds or removes one unit through the store,
 * while removing the last unit only reveals the row's delete button.
 */
import { QuantityStepper } from '@components/QuantityStepper';
import type { RowContentProps } from '@components/SwipeToDeleteList';
import { offerTypes } from '@constants/products';
import { type CartLine, isGiftCardLine } from '@services/models/cart';
import { cartActions } from '@state/cart/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { unconfirmedPointsSelector } from '@state/loyalties/balance';
import { nameOfLine } from './nameOfLine';

/** Shows the quantity of a cart line, with buttons to change it. Only the row's delete button removes the last unit. */
export const CartItemControls = ({
  item,
  disabled,
  isPromoFromPromoSelling,
  showDeleteButton,
  hideDeleteButton,
}: RowContentProps<CartLine>) => {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const pointsLeft = useAppSelector(unconfirmedPointsSelector);
  const { quantity, pointsSpent = 0, appliedPromos = [] } = item;
  // The cart actions get a copy with quantity 1, so that a press on a line of three changes it by
  // one and not by three.
  const one = { ...item, quantity: 1 };

  const add = () => {
    hideDeleteButton();
    return dispatch(cartActions.addCartItem(one));
  };
  // Any real change hides the delete button again, so it doesn't stay open from an earlier press.
  const remove = () => {
    if (quantity <= 1) return showDeleteButton();
    hideDeleteButton();
    return dispatch(cartActions.removeCartItem(one));
  };

  // A line of 3 units for 300 points costs 100 each, so adding is blocked when fewer than 100
  // points are left.
  return (
    <QuantityStepper
      name={nameOfLine(item)}
      quantity={quantity}
      onlyRemove={isGiftCardLine(item)}
      onAdd={add}
      onRemove={remove}
      disabled={disabled || isBusy || isPromoFromPromoSelling}
      addMoreDisabled={
        pointsSpent / quantity > pointsLeft || appliedPromos.some(({ type }) => type === offerTypes.RULE)
      }
    />
  );
};
