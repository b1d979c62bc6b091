import { DesignSystemButton, type DesignSystemButtonProps } from '@components/DesignSystemButton';
import { useAppDispatch } from '@state/hooks';
import { BUTTON_HEIGHT } from '@theme/cardLook';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { LongPricingContext } from './LongPricing';

/**
 * Puts something into the cart. While the cart is priced a press does nothing; only when that takes long does the button
 * show it, so that the whole menu isn't drawn anew for each pricing.
 */
export const PriceButton = ({ disabled = false, onPress, ...props }: DesignSystemButtonProps) => {
  const dispatch = useAppDispatch();
  const isLong = useContext(LongPricingContext);
  return (
    <DesignSystemButton
      primary
      {...props}
      off={isLong || disabled}
      onPress={event =>
        dispatch((_, getState) => (getState().cart.pricesLoading ? undefined : onPress?.(event)))
      }
      style={styles.button}
    />
  );
};

const styles = StyleSheet.create({ button: { minHeight: BUTTON_HEIGHT } });
