import { Icon } from '@components/Icon';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  onPress: () => unknown;
  /** Whether the customer still has to choose something. */
  invalid?: boolean;
  disabled?: boolean;
  children: ReactNode;
}

/** A row that shows a choice, and opens the screen to change it. */
export const ChoiceRow = ({ onPress, invalid = false, disabled = false, children }: Props) => (
  <Touchable
    onPress={onPress}
    disabled={disabled}
    style={[choiceFrame, invalid && styles.invalid, disabled && styles.disabled]}
  >
    <View style={styles.content}>{children}</View>
    <Icon name="chevron-forward" size={18} color={invalid ? colors.error500 : colors.oceanGreen} />
  </Touchable>
);

/** The frame of the cart's choices and text fields. */
export const { choiceFrame } = StyleSheet.create({
  choiceFrame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: verticalScale(48),
    marginTop: 16,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.separator,
    borderRadius: 4,
  },
});

const styles = StyleSheet.create({
  invalid: { borderColor: colors.error500 },
  disabled: { opacity: 0.5 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
});
