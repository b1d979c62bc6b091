import { DesignSystemButton, type DesignSystemButtonProps } from '@components/DesignSystemButton';
import { useAppSelector } from '@state/hooks';
import { StyleSheet } from 'react-native';
import { BUTTON_HEIGHT } from './cardLook';

/** Puts something into the cart. Only the button, not its whole card, is drawn anew when the cart gets busy. */
export const PriceButton = ({ disabled, ...props }: DesignSystemButtonProps) => {
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  return (
    <DesignSystemButton
      primary
      {...props}
      disabled={disabled || isBusy}
      style={[styles.button, !disabled && styles.notPale]}
    />
  );
};

const styles = StyleSheet.create({
  button: { minHeight: BUTTON_HEIGHT },
  /** The bar below tells that the cart is busy. */
  notPale: { opacity: 1 },
});
