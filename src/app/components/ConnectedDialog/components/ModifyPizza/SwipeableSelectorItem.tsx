/*
 * Draws one option of a selector row as a rounded radio button with its name and, if it isn't
 * zero, its price difference. The selected option can't be pressed again but keeps its full
 * opacity; an option that is disabled and not selected fades.
 */
import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import { IS_SMALL_DEVICE, WINDOW_WIDTH } from '@constants/device';
import type { OptionItem } from '@services/models/option';
import { colors } from '@theme/colors';
import { formatDelta, formatMoney } from '@utils/money';
import { StyleSheet } from 'react-native';

/**
 * Negative amounts go through `formatMoney`, zero and positive ones through `formatDelta`. An
 * absent delta counts as 0, though the component shows no amount for either.
 */
const amountOf = (delta = 0) => (delta < 0 ? formatMoney(delta) : formatDelta(delta));

interface Props {
  variant: OptionItem;
  isSelected: boolean;
  disabled: boolean;
  /**
   * Blocks presses without fading the tile, unlike `disabled`.
   */
  paused: boolean;
  onSelectVariant: () => void;
}

export const SwipeableSelectorItem = (props: Props) => {
  const { variant, isSelected, disabled } = props;
  const { name, delta, priceModifier } = variant;
  const color = isSelected && styles.selectedText;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      disabled={disabled || isSelected || props.paused}
      onPress={props.onSelectVariant}
      style={[styles.tile, isSelected && styles.selected, disabled && !isSelected && styles.disabled]}
    >
      <CustomText center style={[styles.name, color]}>
        {priceModifier ? `+ ${name}` : name}
      </CustomText>
      {Boolean(delta) && (
        <CustomText delta center style={color}>
          {amountOf(delta)}
        </CustomText>
      )}
    </Touchable>
  );
};

/**
 * The minimum width follows the window: 108 at a width of 400, or 105.6 on a small device of 320.
 * A longer name widens the tile.
 */
const styles = StyleSheet.create({
  tile: {
    justifyContent: 'center',
    minWidth: WINDOW_WIDTH * (IS_SMALL_DEVICE ? 0.33 : 0.27),
    minHeight: 44,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 30,
  },
  selected: { borderColor: colors.oceanGreen },
  disabled: { opacity: 0.3 },
  name: { fontSize: 13, lineHeight: 18 },
  selectedText: { color: colors.seaGreen },
});
