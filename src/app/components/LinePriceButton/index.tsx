import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import type { LinePrice } from '@components/useLinePrice';
import { useAppSelector } from '@state/hooks';
import { strings as home } from '@translations/home';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LinePriceButtonProps {
  title: string;
  price: LinePrice;
  /** The number of units to buy. */
  quantity?: number;
  disabled: boolean;
  loading?: boolean;
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
  /** The component that renders the button. */
  Button?: typeof AnimatedPriceButton;
}

/**
 * A button with the price of the product that the customer is putting together. It can't be pressed before the price
 * has loaded; if that fails, a press loads it again.
 */
export const LinePriceButton = (props: LinePriceButtonProps) => {
  const { price, quantity = 1, Button = AnimatedPriceButton } = props;
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  return (
    <Button
      title={price.hasFailed ? home.TRY_AGAIN() : props.title}
      total={price.amount === undefined ? undefined : price.amount * quantity}
      loading={props.loading || price.isLate || isCartBusy}
      disabled={props.disabled && !price.hasFailed}
      onPress={price.hasFailed ? price.retry : props.onPress}
      style={props.style}
    />
  );
};
