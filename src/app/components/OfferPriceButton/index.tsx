/*
 * Connects a price button to the offer in the store: it shows the offer's price, and after a
 * failed calculation it offers to calculate again.
 */
import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { calculateOfferPrice } from '@state/offer/build';
import { offerPriceSelector } from '@state/offer/selectors';
import { strings as home } from '@translations/home';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props {
  title: string;
  disabled: boolean;
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Leads on in an offer that is put together, once it is known what it costs so far. */
export const OfferPriceButton = ({ title, disabled, onPress, style }: Props) => {
  const dispatch = useAppDispatch();
  const price = useAppSelector(offerPriceSelector);
  const { priceLoading, priceError } = useAppSelector(({ offer }) => offer);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  // A failure changes the title and the press, and also enables the button whatever disabled and
  // the cart say, because the customer couldn't retry otherwise.
  const hasFailed = priceError !== null;
  return (
    <AnimatedPriceButton
      title={hasFailed ? home.TRY_AGAIN() : title}
      total={price}
      loading={priceLoading}
      disabled={!hasFailed && (disabled || isCartBusy)}
      onPress={hasFailed ? () => dispatch(calculateOfferPrice()) : onPress}
      style={style}
    />
  );
};
