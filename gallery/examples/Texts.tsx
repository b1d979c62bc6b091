import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { textVariants } from '@theme/textStyles';
import { View } from 'react-native';
import { DEFAULT_FONTS } from '../../src/app/components/DesignSystemText/styles';

export const examples = {
  'Type scale': () => (
    <View>
      {DEFAULT_FONTS.map(font => (
        <DesignSystemText key={font} {...{ [font]: true }}>
          {font} Ñandú 9.990
        </DesignSystemText>
      ))}
    </View>
  ),
  'Older text': () => (
    <View style={{ backgroundColor: '#cccccc' }}>
      {textVariants.map(flag => (
        <CustomText key={flag} {...{ [flag]: true }}>
          {flag}, ¿añadir una más?
        </CustomText>
      ))}
    </View>
  ),
};
