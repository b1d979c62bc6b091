import { type ReactNode, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { DRAG_START } from './dragging';

export interface DragAreaProps {
  /** Called with how far the finger has moved to the right since the drag began. Must not change. */
  onDrag: (distance: number) => void;
  /** Called when the finger lets go, also with its speed in points a second. Must not change. */
  onRelease: (distance: number, velocity: number) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Reports sideways drags on its content. The list around it still scrolls up and down. */
export const DragArea = ({ onDrag, onRelease, style, children }: DragAreaProps) => {
  const drag = useMemo(
    () =>
      Gesture.Pan()
        .activeOffsetX([-DRAG_START, DRAG_START])
        .onUpdate(({ translationX }) => onDrag(translationX))
        .onEnd(({ translationX, velocityX }) => onRelease(translationX, velocityX)),
    [onDrag, onRelease],
  );
  return (
    <GestureDetector gesture={drag}>
      <View style={style}>{children}</View>
    </GestureDetector>
  );
};
