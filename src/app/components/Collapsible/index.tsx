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
  /** Whether content that is open at first slides in. */
  shouldAnimate?: boolean;
  /** Runs when a closing animation ends or is interrupted. */
  collapseCallback?: () => void;
  /** Runs when an opening animation ends or is interrupted. */
  expandCallback?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const easing = Easing.bezier(0.15, 0, 0.25, 1);

/**
 * Shows or hides its content with an animation of the height. The content is measured out of sight first, so
 * `collapseCallback` also runs if it is closed from the start.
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
  // This is a ref because layout events arrive late, when the state of their rendering is outdated.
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

  // This must happen before the open content is visible at its full height.
  useLayoutEffect(() => {
    if (measuring || maxHeight.current === 0) return;
    isMoving.current = true;
    setAnimating(true);
    const toValue = collapsed ? 0 : maxHeight.current;
    // The native driver can't animate a height.
    Animated.timing(expanded, { toValue, easing, useNativeDriver: false }).start(({ finished }) => {
      tellEnd(collapsed);
      // An animation that was interrupted while opening is followed by the closing one, which reports the end.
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

/** Browsers only keep the keyboard's focus out of closed content if it is invisible. */
const unreachable = { opacity: 0, visibility: 'hidden' };

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  measured: { position: 'absolute', left: 0, right: 0, opacity: 0 },
  closed: unreachable,
});
