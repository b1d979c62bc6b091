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
  /** The option, or what the list holds of it once it is chosen. */
  item: Item | SelectedCheckboxItem<Item>;
  name?: string;
  /** Empty where there is none now, but may be. */
  delta?: string;
  /** One of three equal tiles in a row. */
  inGrid?: boolean;
  selected: boolean;
  disabled: boolean;
  /** Takes no presses, but looks as ever. */
  paused?: boolean;
  /** A long press opens the choice of a side. */
  enabledTooltip?: boolean;
  enabledTooltipSide?: Side;
  /** There can't be more of it. */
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

/** The first picture that is found for the option stays. */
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
  // Where there is nothing to ask it does nothing, instead of what a short one does.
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
        // Browsers may take the end of a long touch for a click on the tooltip, which lies there by then.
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

/** The tile of an option. What it shows as chosen is up to its list. Only tiles that change are drawn again. */
export const CustomCheckbox = memo(Tile) as typeof Tile;

/** In milliseconds. */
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
