import { CustomText, type CustomTextProps } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { Separator } from '@components/Separator';
import { type InputProps, withFormField } from '@components/withFormField';
import { sides } from '@constants/products';
import type { OptionItem, SelectedCheckboxItem } from '@services/models/option';
import { useAppSelector } from '@state/hooks';
import { shouldShowOrderBuilder } from '@state/settings/switches';
import { formatDelta } from '@utils/money';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomCheckbox } from './components/CustomCheckbox';
import { type EnabledItems, getSelectedItem, isItemDelta, isItemDisabled } from './selection';
import { type SelectionProps, useSelection } from './useSelection';

export interface CustomCheckboxListProps<Item extends OptionItem> extends SelectionProps<Item> {
  items: readonly Item[];
  /** The options that can be selected; by default all. */
  enabledItems?: EnabledItems;
  /** Whether a long press on an option opens the choice of side and portion. */
  enabledTooltip?: boolean;
  /** Whether presses are ignored without a change of the look. */
  paused?: boolean;
  /** Whether no more options can be selected. */
  isFull?: boolean;
  /** Whether there are three equal tiles in a row, whose size doesn't depend on prices. */
  inGrid?: boolean;
  /** The title above the options. */
  title?: string;
  invalid?: boolean;
  /** The error message, which is shown while `invalid` is set. */
  error?: string;
  /** The style of the row of options. */
  itemListStyle?: StyleProp<ViewStyle>;
  /** The style around each option. */
  checkboxContainerStyle?: StyleProp<ViewStyle>;
  checkboxStyle?: StyleProp<ViewStyle>;
  checkboxTextProps?: CustomTextProps;
}

const shouldShowDelta = ({ delta, offerGroupId, option, priceModifier, base }: OptionItem) =>
  (Boolean(delta) && (offerGroupId ?? option) !== undefined) || isItemDelta(delta, priceModifier, base);

/** A list of options as tiles in rows. It stores the selection itself unless it receives one. */
export const CustomCheckboxList = <Item extends OptionItem>(props: CustomCheckboxListProps<Item>) => {
  const { multiOption = false, enabledTooltipSide } = props;
  const hidesDisabled = useAppSelector(shouldShowOrderBuilder);
  // The kitchen makes no double portions on a half.
  const isHalf = enabledTooltipSide !== undefined && enabledTooltipSide !== sides.ALL;
  const noDelta = props.inGrid ? '' : undefined;
  const { selection, handlePressCheckbox, handlePressTooltipOption } = useSelection(props);

  const renderItem = (item: Item) => {
    const selected = getSelectedItem(selection, item, enabledTooltipSide);
    const isDisabled =
      isItemDisabled(props.enabledItems, item) ||
      Boolean(selected?.preselected) ||
      (Boolean(props.disabled) && !item.isDefaultIngredient);
    const isForWholesOnly = isHalf && multiOption && item.unavailableForHalves;
    if (isForWholesOnly || (isDisabled && hidesDisabled)) return null;

    return (
      <CustomCheckbox
        key={item.id}
        item={selected ?? item}
        name={!multiOption && item.priceModifier ? `${item.name}*` : item.name}
        delta={shouldShowDelta(item) ? formatDelta(item.delta) : noDelta}
        inGrid={props.inGrid}
        selected={selected !== undefined && !isDisabled}
        disabled={isDisabled || (Boolean(props.isFull) && !selected)}
        paused={props.paused}
        multiOption={multiOption}
        enabledTooltip={props.enabledTooltip}
        enabledTooltipSide={enabledTooltipSide}
        isSinglePortion={item.isDefaultIngredient && isHalf}
        onPressCheckbox={handlePressCheckbox}
        onPressTooltipOption={handlePressTooltipOption}
        style={props.checkboxContainerStyle}
        checkboxStyle={props.checkboxStyle}
        checkboxTextProps={props.checkboxTextProps}
      />
    );
  };

  return (
    <View>
      {Boolean(props.title) && <Separator text={props.title} style={styles.title} />}
      <View
        role={multiOption ? 'group' : 'radiogroup'}
        aria-label={props.title}
        style={[styles.items, props.inGrid && styles.grid, props.itemListStyle]}
      >
        {props.items.map(renderItem)}
      </View>
      <LiveRegion>{props.invalid && <CustomText error>{props.error}</CustomText>}</LiveRegion>
    </View>
  );
};

type Chosen = readonly SelectedCheckboxItem[];
type FieldProps = Omit<CustomCheckboxListProps<OptionItem>, 'selected' | 'onChange'> & InputProps<Chosen>;

/** The list for forms. The field's value is the selection. */
export const CheckboxListField = withFormField<Chosen, FieldProps>(({ value = [], onChange, ...props }) => (
  <CustomCheckboxList
    {...props}
    selected={value}
    onChange={(_calculatePrice, selectedItems) => onChange?.(selectedItems)}
  />
));

const styles = StyleSheet.create({
  title: { width: '100%', marginBottom: 10 },
  items: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 10 },
  grid: { columnGap: '3.4%' },
});
