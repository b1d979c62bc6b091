import { CustomTextInput } from '@components/CustomTextInput';
import type { SourceModel } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { View } from 'react-native';

interface Props {
  placeholder: string;
  /** What has been chosen. */
  value?: string;
  labelIcon: SourceModel;
  onPress: () => unknown;
}

/** Looks like the form's other fields; what it holds is chosen elsewhere, to where a press leads. */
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
