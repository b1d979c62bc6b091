/*
 * Draws one tab and reports its layout and presses together with its own identifier. The bar can
 * therefore give the same two functions to all tabs, and `memo` can skip those whose props haven't
 * changed.
 */
import { DesignSystemText } from '@components/DesignSystemText';
import { Touchable } from '@components/Touchable';
import { memo } from 'react';
import type { LayoutRectangle, ViewStyle } from 'react-native';

interface Props {
  identifier: string;
  title: string;
  active: boolean;
  disabled: boolean;
  onLayout: (identifier: string, place: LayoutRectangle) => void;
  onPress: (identifier: string) => void;
}

export const CategoryTabButton = memo((props: Props) => {
  const { identifier, title, active, disabled, onLayout, onPress } = props;
  return (
    <Touchable
      role="tab"
      aria-selected={active}
      disabled={disabled}
      onLayout={({ nativeEvent }) => onLayout(identifier, nativeEvent.layout)}
      onPress={() => onPress(identifier)}
      style={tabStyle}
    >
      <DesignSystemText sHeading primary>
        {title}
      </DesignSystemText>
    </Touchable>
  );
});
CategoryTabButton.displayName = 'CategoryTabButton';

/**
 * The bar's white titles use this style as well. Both rows must have equal boxes, or the white
 * letters in the pill would no longer lie exactly above the green ones.
 */
export const tabStyle: ViewStyle = { height: 44, justifyContent: 'center', paddingHorizontal: 15 };
