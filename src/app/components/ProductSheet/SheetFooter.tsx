import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { QuantityStepper } from '@components/QuantityStepper';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface SheetFooterProps {
  title: string;
  /** The price of one; absent until the customer has chosen what to buy. */
  price?: number;
  /** Whether the price is loading, or the cart is busy. */
  isBusy: boolean;
  disabled: boolean;
  onPress: () => unknown;
  quantity?: number;
  /** Changes the quantity; absent where the customer can't choose it. */
  onChangeQuantity?: (quantity: number) => void;
}

/** The bottom of a product's sheet: how many, and what they cost. */
export const SheetFooter = (props: SheetFooterProps) => {
  const { price, quantity = 1, isBusy, onChangeQuantity } = props;
  const isPriceKnown = price !== undefined;
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: 12 + bottom }]}>
      {onChangeQuantity && (
        <QuantityStepper
          quantity={quantity}
          onAdd={() => onChangeQuantity(quantity + 1)}
          onRemove={() => onChangeQuantity(quantity - 1)}
          removeDisabled={quantity <= 1}
        />
      )}
      <AnimatedPriceButton
        title={props.title}
        total={isPriceKnown ? price * quantity : undefined}
        // The spinner for a new price comes a moment later. For the first one it would take away a button just pressed.
        hidePrice={isBusy && !isPriceKnown}
        loading={isBusy && isPriceKnown}
        disabled={props.disabled}
        onPress={props.onPress}
        style={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    // Where large letters leave no room for it beside the number, the button stands below.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
    backgroundColor: colors.white,
  },
  button: { flexGrow: 1, maxWidth: '100%' },
});
