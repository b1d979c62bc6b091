/*
 * Offers the portions of an ingredient in a bubble attached to its tile, as a group of radio
 * buttons. The fixed options are first filtered by whether halves are possible, then compared with
 * the current portion to mark the chosen one. A press reports the side and quantity to the parent,
 * which is also responsible for closing the bubble.
 */
import { pictures } from '@assets';
import { CheckboxTile } from '@components/CustomCheckboxList/components/CustomCheckbox/CheckboxTile';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { TooltipBubble } from '@components/TooltipBubble';
import { sides } from '@constants/products';
import type { Portion } from '@services/pizza/portions';
import { colors } from '@theme/colors';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

/**
 * A portion with what is needed to show it. The title is a function, so its text is looked up at
 * render time and not when the module loads.
 */
interface Option extends Portion {
  title: () => string;
  picture: number;
}

const { ALL, LEFT, RIGHT } = sides;

/**
 * The order is the order on screen. Without halves, the filter leaves the second and fourth
 * entries, single and double on the whole pizza. Titles must differ from one another because they
 * serve as React keys.
 */
const OPTIONS: readonly Option[] = [
  { side: LEFT, quantity: 1, title: () => strings.HALF(1), picture: pictures.size_option_left },
  { side: ALL, quantity: 1, title: () => strings.ALL(), picture: pictures.size_option_all },
  { side: RIGHT, quantity: 1, title: () => strings.HALF(2), picture: pictures.size_option_right },
  { side: ALL, quantity: 2, title: () => strings.DOUBLE(), picture: pictures.size_option_all },
];

interface OptionProps {
  option: Option;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The double option reuses the picture of the whole pizza with "x2" drawn over it. That text is
 * hidden from screen readers, as the title already names the option.
 */
const IngredientTooltipOption = ({ option, isChosen, onPress }: OptionProps) => (
  <CheckboxTile
    role="radio"
    title={option.title()}
    selected={isChosen}
    onPress={onPress}
    style={styles.option}
  >
    <View>
      <PictureView source={option.picture} style={[styles.picture, isChosen && styles.chosen]} />
      {option.quantity > 1 && (
        <CustomText bold center textProps={{ 'aria-hidden': true }} style={styles.double}>
          x2
        </CustomText>
      )}
    </View>
  </CheckboxTile>
);

interface Props {
  anchor: RefObject<View | null>;
  /**
   * Side and quantity must both match for an option to be marked: a whole pizza with quantity 2
   * marks the double option and not the single one.
   */
  portion: Portion;
  /** Whether the ingredient can be on one half only. */
  hasHalves: boolean;
  onChoose: (portion: Portion) => void;
  onClose: () => void;
}

/** Asks for an ingredient's portion. */
export const PortionTooltip = ({ anchor, portion, hasHalves, onChoose, onClose }: Props) => (
  <TooltipBubble anchor={anchor} onClose={onClose}>
    <View role="radiogroup" style={styles.options}>
      {OPTIONS.filter(({ side }) => side === ALL || hasHalves).map(option => {
        // Only these two fields are handed on, so the title and picture don't end up in the
        // composition.
        const { side, quantity } = option;
        return (
          <IngredientTooltipOption
            key={option.title()}
            option={option}
            isChosen={side === portion.side && quantity === portion.quantity}
            onPress={() => onChoose({ side, quantity })}
          />
        );
      })}
    </View>
  </TooltipBubble>
);

/**
 * The line height of the "x2" equals the picture's height of 18, which centres the text on it
 * vertically.
 */
const styles = StyleSheet.create({
  options: { flexDirection: 'row', gap: 6 },
  option: { flexBasis: 0, paddingHorizontal: 4 },
  picture: { width: 18, height: 18 },
  double: { position: 'absolute', width: '100%', fontSize: 10, lineHeight: 18 },
  chosen: { tintColor: colors.oceanGreen },
});
