/*
 * Shows one ingredient as a tile and turns presses into changes of the pizza's composition. The
 * tile doesn't store the portion: it gets `side` and `quantity` from the parent and sends back a
 * step that makes a new composition from the previous one. Its only state is whether the portion
 * tooltip is open. An ingredient leaves the pizza through the remove badge, not through a second
 * press.
 */
import { pictures } from '@assets';
import { getIngredientImage } from '@components/CustomCheckboxList/components/CustomCheckbox';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import type { ToppingOption } from '@components/PizzaCustomizer/toppingLists';
import { Touchable } from '@components/Touchable';
import { WINDOW_WIDTH } from '@constants/device';
import { type Side, sides } from '@constants/products';
import type { Composition } from '@services/pizza/composition';
import { changePortion, type Portion } from '@services/pizza/portions';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { formatMoney } from '@utils/money';
import { useToggle } from '@utils/useToggle';
import { memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { IngredientQuantityBadge, RemoveIngredientBadge } from './IngredientBadges';
import { PortionTooltip } from './PortionTooltip';

interface Props {
  /**
   * Together with `side` and `quantity` it describes the current tile; the price appears if
   * `delta` isn't zero and `priceModifier` is set.
   */
  ingredient: ToppingOption;
  /** The side that the ingredient is on; absent if it isn't on the pizza. */
  side?: Side;
  quantity?: number;
  /**
   * Blocks presses and hides the remove badge. The tile fades only if the ingredient isn't on the
   * pizza, so a locked choice stays readable.
   */
  disabled: boolean;
  /** Whether the customer can choose the portion. */
  hasPortions: boolean;
  /**
   * Passed on to the tooltip, which offers the two halves only if this is set.
   */
  hasHalves: boolean;
  onChange: (step: (before: Composition) => Composition) => void;
}

/** An ingredient as a round tile. The first press adds it, and the next one asks for its portion. */
export const IngredientCheckbox = memo((props: Props) => {
  const { ingredient, side, quantity = 1, disabled, onChange } = props;
  const { name, delta, priceModifier } = ingredient;
  const [isAsking, toggleTooltip] = useToggle();
  const tile = useRef<View>(null);
  // Without a portion the step removes the ingredient. Passing a function instead of a finished
  // composition means that the change is based on the composition it is applied to, not on the one
  // from this render.
  const change = (portion?: Portion) => onChange(before => changePortion(before, ingredient, portion));

  // Three outcomes: an absent ingredient is added to the whole pizza once, a present one with
  // portions toggles the tooltip, and a present one without portions ignores the press.
  const press = () => {
    if (!side) change({ side: sides.ALL, quantity: 1 });
    else if (props.hasPortions) toggleTooltip();
  };
  // Closes the tooltip before it applies the portion.
  const choose = (portion: Portion) => {
    toggleTooltip();
    change(portion);
  };

  return (
    <View ref={tile} style={styles.tile}>
      <Touchable
        role="checkbox"
        aria-label={name}
        aria-checked={side !== undefined}
        disabled={disabled}
        onPress={press}
        onLongPress={press}
        style={[styles.content, disabled && !side && styles.off]}
      >
        <View style={[styles.disc, side && styles.chosen]}>
          <PictureView
            source={getIngredientImage(ingredient) ?? pictures.ic_image}
            placeholder={pictures.ic_image}
            style={styles.picture}
          />
        </View>
        <CustomText center style={fonts.ingredientCheckboxTitle}>
          {name}
        </CustomText>
        {Boolean(delta) && priceModifier && <CustomText delta>{formatMoney(delta).trim()}</CustomText>}
      </Touchable>
      {side && (
        <View style={styles.amount}>
          <IngredientQuantityBadge side={side} quantity={quantity} />
        </View>
      )}
      {side && !disabled && <RemoveIngredientBadge name={name} onPress={() => change()} />}
      {isAsking && side && (
        <PortionTooltip
          anchor={tile}
          portion={{ side, quantity }}
          hasHalves={props.hasHalves}
          onChoose={choose}
          onClose={toggleTooltip}
        />
      )}
    </View>
  );
});
// The arrow function passed to `memo` has no name of its own, so developer tools need this one.
IngredientCheckbox.displayName = 'IngredientCheckbox';

/**
 * Gives three tiles a row: at a window width of 380 a tile is 100 wide, so three with two gaps of
 * 12 take 324, and a fourth would need 436.
 */
const SIZE = WINDOW_WIDTH / 3.8;

/**
 * The quantity badge overlaps the tile and lets touches through, so a press on it still reaches
 * the tile.
 */
const styles = StyleSheet.create({
  tile: { width: SIZE },
  content: { alignItems: 'center', gap: 2 },
  off: { opacity: 0.4 },
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.separator,
    borderRadius: SIZE / 2,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.oceanGreen },
  picture: { width: SIZE * 0.5, height: SIZE * 0.5 },
  amount: { position: 'absolute', top: 0, right: 0, pointerEvents: 'none' },
});
