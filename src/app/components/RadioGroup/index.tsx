import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  options: readonly { id: string; label: string }[];
  style?: StyleProp<ViewStyle>;
}

/** Options of which one always holds, at first the first one. */
export const RadioGroup = ({ options, style }: Props) => {
  const [chosen, setChosen] = useState(options[0]?.id);
  return (
    <View role="radiogroup" style={style}>
      {options.map(({ id, label }) => (
        <Touchable
          key={id}
          role="radio"
          aria-checked={id === chosen}
          onPress={() => setChosen(id)}
          style={styles.option}
        >
          <View style={styles.circle}>{id === chosen && <View style={styles.dot} />}</View>
          <CustomText doveGray>{label}</CustomText>
        </Touchable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  circle: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.oceanGreen,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.oceanGreen },
});
