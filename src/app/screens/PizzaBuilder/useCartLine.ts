import { type CartLine, isProductLine, type NewProductLine } from '@services/models/cart';
import { addItemToCart } from '@state/cart/fromMenu';
import { replacePizzaFromCart } from '@state/cart/returnToCart';
import { useAppDispatch, useAppSelector } from '@state/hooks';

/** The pizza of the cart that is changed, if there is one, and where a finished pizza goes. */
export const useCartLine = (cartIndex = -1) => {
  const dispatch = useAppDispatch();
  const found: CartLine | undefined = useAppSelector(({ cart }) => cart.prices.items[cartIndex]);
  const line = found && isProductLine(found) ? found : undefined;
  const submit = (made: NewProductLine) =>
    dispatch(line ? replacePizzaFromCart(made, cartIndex) : addItemToCart(made));
  return { line, submit };
};
