import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { RadioButton } from './RadioButton';

interface Props {
  options: readonly { id: string; label: string }[];
  style?: StyleProp<ViewStyle>;
}

/** Options of which one is always selected, at first the first one. */
export const RadioGroup = ({ options, style }: Props) => {
  const [chosen, setChosen] = useState(options[0]?.id);
  return (
    <View role="radiogroup" style={style}>
      {options.map(({ id, label }) => (
        <RadioButton key={id} label={label} value={id === chosen} onPress={() => setChosen(id)} />
      ))}
    </View>
  );
};
