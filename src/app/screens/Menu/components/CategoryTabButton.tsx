import { DesignSystemText } from '@components/DesignSystemText';
import { Touchable } from '@components/Touchable';
import type { LayoutRectangle, ViewStyle } from 'react-native';

interface Props {
  title: string;
  active: boolean;
  disabled: boolean;
  onLayout: (place: LayoutRectangle) => void;
  onPress: () => void;
}

export const CategoryTabButton = ({ title, active, disabled, onLayout, onPress }: Props) => (
  <Touchable
    role="tab"
    aria-selected={active}
    disabled={disabled}
    onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout)}
    onPress={onPress}
    style={tabStyle}
  >
    <DesignSystemText sHeading primary>
      {title}
    </DesignSystemText>
  </Touchable>
);

export const tabStyle: ViewStyle = { height: 44, justifyContent: 'center', paddingHorizontal: 15 };
