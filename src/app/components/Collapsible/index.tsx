import { useLatestCallback } from '@utils/useLatestCallback';
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

interface Props {
  collapsed?: boolean;
  /** Whether content that is open from the start grows into view. */
  shouldAnimate?: boolean;
  /** Called when a movement towards closed ends, also when another one cuts it short. */
  collapseCallback?: () => void;
  /** The same for a movement towards open. */
  expandCallback?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const easing = Easing.bezier(0.15, 0, 0.25, 1);

/**
 * Opens and closes its content by moving its own height. The first layout measures the content out of sight;
 * the movement starts from there, so something closed from the start reports that it has closed, too.
 */
export const Collapsible = ({
  collapsed = false,
  shouldAnimate = true,
  collapseCallback,
  expandCallback,
  style,
  children,
}: Props) => {
  const [expanded] = useState(() => new Animated.Value(0));
  const [measuring, setMeasuring] = useState(true);
  const [animating, setAnimating] = useState(false);
  // Layouts are told late: by then the state of the drawing that they are of is old.
  const isMoving = useRef(false);
  const maxHeight = useRef(0);
  const tellEnd = useLatestCallback((wasClosing: boolean) =>
    (wasClosing ? collapseCallback : expandCallback)?.(),
  );

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (measuring) {
      setMeasuring(false);
      maxHeight.current = height;
      if (!collapsed && !shouldAnimate) expanded.setValue(height);
    } else if (!collapsed && !isMoving.current) {
      expanded.setValue(height);
      maxHeight.current = height;
    }
  };

  // Before the open content is seen at its full height.
  useLayoutEffect(() => {
    if (measuring || maxHeight.current === 0) return;
    isMoving.current = true;
    setAnimating(true);
    const toValue = collapsed ? 0 : maxHeight.current;
    // The height is a layout value, which the native driver can't move.
    Animated.timing(expanded, { toValue, easing, useNativeDriver: false }).start(({ finished }) => {
      tellEnd(collapsed);
      // What was cut short while it opened has yet to be seen closing.
      if (!finished && !collapsed) return;
      isMoving.current = false;
      setAnimating(false);
    });
  }, [collapsed, measuring, expanded, tellEnd]);

  const isMeasuredOutOfSight = measuring && (shouldAnimate || collapsed);
  const isMoved = !measuring && (collapsed || animating);

  return (
    <Animated.View
      onLayout={onLayout}
      aria-hidden={collapsed}
      style={[
        styles.container,
        isMeasuredOutOfSight && styles.measured,
        isMoved && { height: expanded },
        isMoved && !animating && styles.closed,
        style,
      ]}
    >
      {children}
    </Animated.View>
  );
};

/** Browsers keep closed content out of the keyboard's way only if it is invisible. */
const unreachable = { opacity: 0, visibility: 'hidden' };

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  measured: { position: 'absolute', left: 0, right: 0, opacity: 0 },
  closed: unreachable,
});
