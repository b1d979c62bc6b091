import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { strings } from '@translations/accessibility';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { StepButton } from './StepButton';

interface Props {
  /** The product's name, which tells several steppers on a screen apart. */
  name?: string;
  quantity: number | string;
  onAdd: () => unknown;
  onRemove: () => unknown;
  disabled?: boolean;
  addMoreDisabled?: boolean;
  removeDisabled?: boolean;
  /** Whether to show only a button that removes the whole line. */
  onlyRemove?: boolean;
  /** Whether the buttons are filled, and not bordered. */
  filledButton?: boolean;
  style?: StyleProp<ViewStyle>;
  amountStyle?: StyleProp<TextStyle>;
  /** The style of each bordered button. */
  amountButtonStyle?: StyleProp<ViewStyle>;
}

/** A quantity with buttons to change it. The caller stores it and knows its limits. */
export const QuantityStepper = (props: Props) => {
  const { quantity, onAdd, onRemove, disabled = false, onlyRemove = false, filledButton = false } = props;
  const label = (action: string) => [action, props.name].filter(Boolean).join(', ');
  const look = { filled: filledButton, style: props.amountButtonStyle };
  const remove = { ...look, onPress: onRemove, disabled: disabled || Boolean(props.removeDisabled) };

  return (
    <View style={[styles.row, props.style]}>
      {onlyRemove ? (
        <StepButton {...remove} glyph="plus" turned accessibilityLabel={label(strings.DELETE_ITEM())} />
      ) : (
        <>
          <StepButton {...remove} glyph="minus" accessibilityLabel={label(strings.ONE_LESS())} />
          <LiveRegion>
            <CustomText
              subtitle
              center
              textProps={{ numberOfLines: 1 }}
              style={[styles.amount, props.amountStyle]}
            >
              {quantity}
            </CustomText>
          </LiveRegion>
          <StepButton
            {...look}
            glyph="plus"
            accessibilityLabel={label(strings.ONE_MORE())}
            onPress={onAdd}
            disabled={disabled || Boolean(props.addMoreDisabled)}
          />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  amount: { width: 32 },
});
