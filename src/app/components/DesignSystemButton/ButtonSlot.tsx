import { DesignSystemText } from '@components/DesignSystemText';
import { Icon, type IconName } from '@components/Icon';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

interface Props {
  iconName?: IconName;
  /** The content if there is no icon. */
  content?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The style of the icon or text. */
  textStyle?: StyleProp<TextStyle>;
}

/** One of the button's three positions. An empty one takes up no space. */
export const ButtonSlot = ({ iconName, content, style, textStyle }: Props) => {
  if (iconName) {
    return (
      <View style={style}>
        <Icon name={iconName} style={textStyle} />
      </View>
    );
  }
  if (!content) return null;
  return (
    <View style={style}>
      {typeof content === 'string' ? (
        <DesignSystemText style={textStyle}>{content}</DesignSystemText>
      ) : (
        content
      )}
    </View>
  );
};
