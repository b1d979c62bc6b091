import { Icon } from '@components/Icon';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const GLYPHS = { plus: 'add', minus: 'remove' } as const;

interface Props {
  glyph: keyof typeof GLYPHS;
  /** Whether the plus is turned into a cross. */
  turned?: boolean;
  accessibilityLabel: string;
  onPress: () => unknown;
  disabled: boolean;
  filled: boolean;
  /** The style of a button with a border. */
  style?: StyleProp<ViewStyle>;
}

export const StepButton = (props: Props) => {
  const { glyph, turned = false, disabled, filled, style, ...touchable } = props;
  const color = disabled ? colors.dustyGray : colors.oceanGreen;
  return (
    <Touchable
      {...touchable}
      disabled={disabled}
      hitSlop={7}
      style={[
        styles.circle,
        filled
          ? { backgroundColor: disabled ? colors.alto : colors.oceanGreen }
          : [styles.outlined, { borderColor: color }, style],
      ]}
    >
      <Icon
        name={GLYPHS[glyph]}
        size={16}
        color={filled ? colors.white : color}
        style={turned && styles.turned}
      />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  circle: {
    // The button must be above the quantity, which would receive its presses otherwise.
    zIndex: 1,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  outlined: { borderWidth: 1 },
  turned: { transform: [{ rotate: '45deg' }] },
});
