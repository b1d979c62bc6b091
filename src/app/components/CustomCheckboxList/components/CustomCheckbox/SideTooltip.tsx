/*
 * Shows a bubble at an ingredient's tile, with one radio tile for each side and a checkbox tile
 * for the double portion. It keeps no state: the chosen side and portion come in as properties,
 * presses go out through the callbacks, and the new choice shows once the owner passes it back.
 * The same option table also provides the words that describe a chosen side elsewhere.
 */
import { pictures } from '@assets';
import { PictureView, type SourceModel } from '@components/PictureView';
import { TooltipBubble } from '@components/TooltipBubble';
import { type Side, sides } from '@constants/products';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckboxTile } from './CheckboxTile';
import { IngredientPicture } from './IngredientPicture';
import { getDisabledTooltipOptions } from './sides';
import { strings } from './strings';

/**
 * The title is a function, so its text is looked up at each use and not once when the module
 * loads.
 */
interface SideOption {
  side: Side;
  title: () => string;
  drawing: number;
  /** The picture for the selected state. */
  drawingOn: number;
}

const { side_all, side_all_on, side_left, side_left_on, side_right, side_right_on } = pictures;

/**
 * The order here is the order on the screen. The halves are numbered, so left reads "Mitad 1" in
 * Spanish and right "Mitad 2".
 */
const OPTIONS: readonly SideOption[] = [
  { side: sides.ALL, title: () => strings.ALL(), drawing: side_all, drawingOn: side_all_on },
  { side: sides.LEFT, title: () => strings.HALF(1), drawing: side_left, drawingOn: side_left_on },
  { side: sides.RIGHT, title: () => strings.HALF(2), drawing: side_right, drawingOn: side_right_on },
];

/**
 * Shared by the tile and the description, so a double portion on the left reads "Mitad 1 x2".
 * Without a side, only "x2" remains.
 */
const DOUBLE_OPTION = { title: 'x2' };

/** Describes where an ingredient is, and whether the portion is double. */
export const describeSide = (side: Side | undefined, isDouble: boolean) =>
  [OPTIONS.find(option => option.side === side)?.title(), isDouble && DOUBLE_OPTION.title]
    .filter(Boolean)
    .join(' ');

interface Props {
  anchor: RefObject<View | null>;
  picture?: SourceModel;
  side?: Side;
  isDouble: boolean;
  listSide?: Side;
  /**
   * Also called for the side that is already chosen; the owner has to ignore that case.
   */
  onPressOption: (side: Side) => void;
  onPressDouble: () => void;
  onClose: () => void;
}

/**
 * CheckboxTile applies both styles after its own, so the green background and the white title win
 * over its look for selected tiles. `styles` is defined further down, which works because this
 * runs only during rendering.
 */
const look = (isChosen: boolean) => ({
  titleProps: { style: [styles.title, isChosen && styles.chosenTitle] },
  style: [styles.option, isChosen && styles.chosen],
});

/** Lets the customer choose the side and the portion of an ingredient. */
export const SideTooltip = (props: Props) => {
  const { anchor, picture, side, isDouble, listSide, onPressOption, onPressDouble, onClose } = props;
  // A list for the right half disables left and whole; without a list side, nothing is disabled.
  const disabledOptions = getDisabledTooltipOptions(listSide);
  return (
    <TooltipBubble anchor={anchor} onClose={onClose}>
      <View style={styles.row}>
        {picture !== undefined && <IngredientPicture source={picture} size={35} />}
        {OPTIONS.map(option => {
          const isDisabled = disabledOptions.includes(option.side);
          // A disabled side is not marked even if it is the current one, for example left in a
          // list for the right half.
          const isChosen = option.side === side && !isDisabled;
          return (
            <CheckboxTile
              key={option.side}
              role="radio"
              upright
              title={option.title()}
              selected={isChosen}
              disabled={isDisabled}
              onPress={() => onPressOption(option.side)}
              {...look(isChosen)}
            >
              <PictureView source={isChosen ? option.drawingOn : option.drawing} style={styles.drawing} />
            </CheckboxTile>
          );
        })}
        <View style={styles.line} />
        <CheckboxTile
          role="checkbox"
          upright
          title={DOUBLE_OPTION.title}
          selected={isDouble}
          onPress={onPressDouble}
          {...look(isDouble)}
        />
      </View>
    </TooltipBubble>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  option: { maxWidth: 90, minWidth: 36, paddingHorizontal: 6 },
  chosen: { backgroundColor: colors.seaGreen },
  title: { ...fonts.orderBuilderTooltipOption, textTransform: 'uppercase' },
  chosenTitle: { color: colors.white },
  drawing: { width: 16, height: 16 },
  line: { width: 1, height: 30, backgroundColor: colors.dustyGray },
});
