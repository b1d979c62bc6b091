import type { CustomTextProps } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { imageCategories, type Side } from '@constants/products';
import type { OptionItem, SelectedCheckboxItem } from '@services/models/option';
import { useToggle } from '@utils/useToggle';
import { memo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createSelectedItem } from '../../selection';
import { CheckboxTile } from './CheckboxTile';
import { IngredientPicture } from './IngredientPicture';
import { describeSide, SideTooltip } from './SideTooltip';
import { getCheckboxSideIcon } from './sides';

export { getCheckboxSideIcon } from './sides';

interface Props<Item extends OptionItem> {
  /** The option or, if it is selected, the list's selected item. */
  item: Item | SelectedCheckboxItem<Item>;
  name?: string;
  /** The surcharge; empty if there is none now but might be one later. */
  delta?: string;
  /** Whether the tile is one of three in a row. */
  inGrid?: boolean;
  selected: boolean;
  disabled: boolean;
  /** Whether presses are ignored without a change of the look. */
  paused?: boolean;
  /** Whether a long press opens the choice of side and portion. */
  enabledTooltip?: boolean;
  enabledTooltipSide?: Side;
  /** Whether a double portion is impossible. */
  isSinglePortion?: boolean;
  multiOption: boolean;
  onPressCheckbox: (item: SelectedCheckboxItem<Item>) => void;
  onPressTooltipOption: (item: SelectedCheckboxItem<Item>) => void;
  style?: StyleProp<ViewStyle>;
  checkboxStyle?: StyleProp<ViewStyle>;
  checkboxTextProps?: CustomTextProps;
}

export const getIngredientImage = ({ icon, pictures = [] }: Pick<OptionItem, 'icon' | 'pictures'>) => {
  const uri = pictures.find(({ category }) => category === imageCategories.ICON)?.url;
  return icon ?? (uri ? { uri } : undefined);
};

/** Returns the option's picture. The first one found is kept. */
const useIngredientPicture = (item: OptionItem) => {
  const [picture, setPicture] = useState(() => getIngredientImage(item));
  const found = picture ?? getIngredientImage(item);
  if (found !== picture) setPicture(found);
  return found;
};

const Tile = <Item extends OptionItem>(props: Props<Item>) => {
  const { item, selected, multiOption, enabledTooltip = false, enabledTooltipSide } = props;
  const picture = useIngredientPicture(item);
  const [isToolTipVisible, toggleTooltip] = useToggle();
  const tile = useRef<View>(null);

  const hasTooltip = enabledTooltip && !item.unavailableForHalves;
  const isDouble = item.quantity === 2;
  const mark = hasTooltip && selected ? getCheckboxSideIcon(item.side, isDouble) : undefined;
  const entry = createSelectedItem<Item>(item, enabledTooltipSide);

  const press = () => {
    if (!isToolTipVisible) props.onPressCheckbox(entry);
  };
  // If there is nothing to choose, a long press does nothing. Otherwise it would count as a short one.
  const longPress = () => {
    if (!hasTooltip || props.isSinglePortion || isToolTipVisible) return;
    toggleTooltip();
    if (!selected) props.onPressCheckbox(entry);
  };

  return (
    <View
      ref={tile}
      style={[styles.tile, props.inGrid ? styles.third : enabledTooltip && styles.withMark, props.style]}
    >
      <CheckboxTile
        role={multiOption ? 'checkbox' : 'radio'}
        title={props.name}
        titleProps={props.checkboxTextProps}
        detail={props.delta}
        upright={props.inGrid}
        selected={selected}
        disabled={props.disabled}
        paused={props.paused}
        onPress={press}
        onLongPress={enabledTooltip ? longPress : undefined}
        delayLongPress={LONG_PRESS}
        // Browsers may treat the end of a long touch as a click on the tooltip, which is there by then.
        onTouchEnd={event => isToolTipVisible && event.preventDefault()}
        style={[enabledTooltip && !props.inGrid && styles.boxWithMark, props.checkboxStyle]}
      >
        {picture !== undefined && <IngredientPicture source={picture} size={20} />}
      </CheckboxTile>
      {mark !== undefined && (
        <View style={[styles.mark, props.inGrid && styles.atCorner]}>
          <PictureView
            source={mark}
            accessibilityLabel={describeSide(item.side, isDouble)}
            style={styles.markPicture}
          />
        </View>
      )}
      {isToolTipVisible && (
        <SideTooltip
          anchor={tile}
          picture={picture}
          side={item.side}
          isDouble={isDouble}
          listSide={enabledTooltipSide}
          onPressOption={side => side !== item.side && props.onPressTooltipOption({ ...entry, side })}
          onPressDouble={() => props.onPressTooltipOption({ ...entry, quantity: isDouble ? 1 : 2 })}
          onClose={toggleTooltip}
        />
      )}
    </View>
  );
};

/** An option's tile. Its list decides whether it is selected. Only tiles whose properties change render again. */
export const CustomCheckbox = memo(Tile) as typeof Tile;

/** The duration of a long press in milliseconds. */
const LONG_PRESS = 200;

const MARK_SIZE = 26;

const styles = StyleSheet.create({
  tile: { maxWidth: '100%' },
  third: { width: '31%' },
  withMark: { paddingTop: MARK_SIZE / 2 },
  boxWithMark: { paddingTop: 15, paddingBottom: 7 },
  mark: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  atCorner: { top: -9, left: 'auto', right: -9 },
  markPicture: { width: MARK_SIZE, height: MARK_SIZE },
});
