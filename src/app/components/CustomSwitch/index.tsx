import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { type InputProps, withFormField } from '@components/withFormField';
import { colors } from '@theme/colors';
import { type ReactNode, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, Switch, View, type ViewStyle } from 'react-native';

interface Props extends InputProps<boolean> {
  disabled?: boolean;
  /** The visible label, which screen readers read as well. */
  title: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** The visible label, if it is more than a text. */
  children?: ReactNode;
}

/** A switch with a label. It changes at once when it is pressed, and follows `value` after that. */
export const CustomSwitch = (props: Props) => {
  const { value = false, onChange, disabled = false, invalid = false, title, children } = props;
  const [position, setPosition] = useState(value);
  const [lastValue, setLastValue] = useState(value);

  if (value !== lastValue) {
    setLastValue(value);
    setPosition(value);
  }

  const toggle = (next: boolean) => {
    setPosition(next);
    onChange?.(next);
  };

  return (
    <View style={props.containerStyle}>
      <View style={styles.row}>
        <View {...browserLabel}>
          <View style={styles.touchArea} />
          <Switch
            {...browserLook}
            value={position}
            onValueChange={toggle}
            disabled={disabled}
            accessibilityLabel={[title, invalid && props.error].filter(Boolean).join(', ')}
            trackColor={{ true: colors.basil500, false: colors.grey100 }}
            style={Platform.OS === 'web' && disabled && styles.disabled}
          />
        </View>
        <View aria-hidden={!children} style={styles.label}>
          {children ?? <CustomText>{title}</CustomText>}
        </View>
      </View>
      <LiveRegion>{invalid && <CustomText error>{props.error}</CustomText>}</LiveRegion>
    </View>
  );
};

/** The switch for forms. */
export const SwitchField = withFormField<boolean, Props>(CustomSwitch);

/** The browser's colours. Phones have their own, and dim a disabled switch. */
const browserLook: object = Platform.OS === 'web' ? { activeThumbColor: colors.white } : {};

/** Browsers draw a small switch. Inside a label, a press next to it counts as well. */
const browserLabel: object = Platform.OS === 'web' ? { role: 'label' } : {};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  touchArea: { position: 'absolute', top: -12, right: -12, bottom: -12, left: -12 },
  label: { flex: 1 },
  disabled: { opacity: 0.5 },
});
