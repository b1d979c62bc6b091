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

/** Tells of drags to the side. Up and down, whatever it lies in still scrolls. */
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
