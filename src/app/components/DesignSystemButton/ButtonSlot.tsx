import { DesignSystemText } from '@components/DesignSystemText';
import { Icon, type IconName } from '@components/Icon';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

interface Props {
  iconName?: IconName;
  /** Shown when there is no icon. */
  content?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** For the icon or text. */
  textStyle?: StyleProp<TextStyle>;
}

/** One of a button's three places. An empty one takes no room. */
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
