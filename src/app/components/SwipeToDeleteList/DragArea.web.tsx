import { useState } from 'react';
import { PanResponder, type PanResponderGestureState, StyleSheet, View } from 'react-native';
import type { DragAreaProps } from './DragArea';
import { DRAG_START } from './dragging';

/** The browser's version uses React Native's own responder, so that the gesture library needn't be downloaded. */
export const DragArea = ({ onDrag, onRelease, style, children }: DragAreaProps) => {
  const [drag] = useState(() => {
    // The responder tells its speed by the millisecond.
    const release = (_: unknown, { dx, vx }: PanResponderGestureState) => onRelease(dx, vx * 1000);
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx }) => Math.abs(dx) > DRAG_START,
      onPanResponderMove: (_, { dx }) => onDrag(dx),
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
      onPanResponderTerminationRequest: () => false,
    });
  });
  return (
    <View {...drag.panHandlers} style={[styles.area, style]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  /** Up and down the browser scrolls, and a mouse that drags selects no text. */
  area: { touchAction: 'pan-y', userSelect: 'none' } as object,
});
