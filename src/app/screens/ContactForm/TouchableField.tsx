import { CustomTextInput } from '@components/CustomTextInput';
import type { SourceModel } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { View } from 'react-native';

interface Props {
  placeholder: string;
  /** The selected value. */
  value?: string;
  labelIcon: SourceModel;
  onPress: () => unknown;
}

/** A row that looks like a text field, and opens a screen to choose its value. */
export const TouchableField = ({ placeholder, value = '', labelIcon, onPress }: Props) => (
  <Touchable accessibilityLabel={value ? `${placeholder}: ${value}` : placeholder} onPress={onPress}>
    <View pointerEvents="none" aria-hidden>
      <CustomTextInput
        value={value}
        placeholder={placeholder}
        labelIcon={labelIcon}
        underline
        editable={false}
        tabIndex={-1}
      />
    </View>
  </Touchable>
);
