import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { QuantityStepper } from '@components/QuantityStepper';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  title: string;
  /** The price of one unit; absent until the customer has chosen a variant. */
  price?: number;
  /** Whether the price is loading, or the cart can't be changed at the moment. */
  isBusy: boolean;
  disabled: boolean;
  onPress: () => unknown;
  quantity?: number;
  /** Changes the quantity; if absent, only one unit can be bought. */
  onChangeQuantity?: (quantity: number) => void;
}

/** The bottom of a product's sheet, with the quantity and the price. */
export const SheetFooter = (props: Props) => {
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
        // For a new price the spinner appears after a delay. At the first price it would replace a button that was just
        // pressed.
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
    // With large fonts the button is placed below the quantity.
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
  button: { flexGrow: 1 },
});
