import { icons } from '@assets/icons';
import { type StyleProp, Text, type TextStyle } from 'react-native';

export type IconName = keyof typeof icons;

interface Props {
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** An icon from the icon font. Screen readers skip it, so its meaning must also be in a text. */
export const Icon = ({ name, size = 24, color, style }: Props) => (
  <Text
    aria-hidden
    allowFontScaling={false}
    selectable={false}
    style={[{ fontSize: size, color }, style, face]}
  >
    {String.fromCodePoint(icons[name])}
  </Text>
);

const face: TextStyle = { fontFamily: 'CrustoIcons', fontWeight: 'normal', fontStyle: 'normal' };
