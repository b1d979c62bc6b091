/*
 * Draws a choice as a bordered row with a title, an optional detail and a large circle at the
 * right. The selection comes from the caller and changes the border, the text colour and the
 * circle together, while a disabled row fades and takes no presses.
 */
import { CustomText } from '@components/CustomText';
import { RadioSign } from '@components/RadioSign';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

interface Props {
  title: string;
  /** A text at the right, such as the price. */
  detail?: string;
  selected: boolean;
  disabled?: boolean;
  /**
   * Pass the same function between renders where possible, because `memo` compares props by
   * identity and a new function draws the row again.
   */
  onPress: () => void;
}

/** An option in a row of its own. */
export const RadioOption = memo((props: Props) => {
  const { title, detail, selected, disabled = false, onPress } = props;
  // This is `false` for an unselected row, which style arrays ignore, so the texts keep their own
  // colours.
  const color = selected && { color: colors.seaGreen };
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, selected && styles.chosen, disabled && styles.disabled]}
    >
      <CustomText tundora style={[styles.title, color]}>
        {title}
      </CustomText>
      {Boolean(detail) && (
        <CustomText delta doveGray style={color}>
          {detail}
        </CustomText>
      )}
      <RadioSign selected={selected} size={30} style={[styles.sign, selected && styles.selected]} />
    </Touchable>
  );
});
// The component inside `memo` is an arrow function without a name, so developer tools need this
// one.
RadioOption.displayName = 'RadioOption';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: colors.dustyGray,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  // The negative margin compensates for the thicker border.
  chosen: { margin: -1, borderWidth: 2, borderColor: colors.oceanGreen },
  disabled: { opacity: 0.4 },
  title: { flex: 1 },
  sign: { borderWidth: 3, borderColor: colors.dustyGray },
  selected: { borderColor: colors.oceanGreen },
});
