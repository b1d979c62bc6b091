import { Collapsible } from '@components/Collapsible';
import { activeOpacities } from '@components/CustomButton';
import { Touchable } from '@components/Touchable';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { DeleteButton } from './DeleteButton';

/** A press that ends farther from where it began was a drag. */
const LONGEST_CLICK = 10;

/** What a row lends to its content. */
export interface RowControls {
  /** The row is being deleted. */
  disabled: boolean;
  showDeleteButton: () => void;
  hideDeleteButton: () => void;
}

export interface SwipeableRowProps {
  /** This row is the list's open one. */
  swiped: boolean;
  /** The list has an open row. */
  hasSwipedItem: boolean;
  onSwipe: () => void;
  onClearSwipedItem: () => void;
  /** Called once the row has shrunk away. If the item is still there when this ends, the row comes back. */
  onDelete: () => Promise<unknown>;
  onClick?: () => void;
  children: (controls: RowControls) => ReactNode;
  /** The row grows into view, unless false. */
  shouldAnimate?: boolean;
  /** Refuses deletion. */
  shouldDisable?: boolean;
  /** Of the content that slides. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export const SwipeableRow = ({
  swiped,
  hasSwipedItem,
  onSwipe,
  onClearSwipedItem,
  onDelete,
  onClick,
  children,
  shouldAnimate,
  shouldDisable = false,
  style,
  containerStyle,
}: SwipeableRowProps) => {
  const swipeable = useRef<SwipeableMethods>(null);
  const [deleting, setDeleting] = useState(false);
  const pressedAt = useRef(0);
  const open = useCallback(() => swipeable.current?.openRight(), []);
  const close = useCallback(() => swipeable.current?.close(), []);

  useEffect(() => {
    if (!swiped) close();
  }, [swiped, close]);

  const startDeleting = () => {
    if (!shouldDisable) setDeleting(true);
  };

  const finishDeleting = async () => {
    if (!deleting) return;
    try {
      await onDelete();
    } finally {
      close();
      setDeleting(false);
    }
  };

  const press = ({ nativeEvent }: GestureResponderEvent) => {
    // In a browser the mouse also clicks on what it has dragged.
    if (Math.abs(nativeEvent.pageX - pressedAt.current) > LONGEST_CLICK) return;
    if (hasSwipedItem && !swiped) onClearSwipedItem();
    else onClick?.();
  };

  return (
    <Swipeable
      ref={swipeable}
      friction={2}
      rightThreshold={40}
      overshootRight={false}
      renderRightActions={(progress, dragX) => (
        <DeleteButton progress={progress} dragX={dragX} onDelete={startDeleting} onFocus={open} />
      )}
      onSwipeableWillOpen={onSwipe}
      containerStyle={containerStyle}
      childrenContainerStyle={style}
    >
      <Collapsible collapsed={deleting} shouldAnimate={shouldAnimate} collapseCallback={finishDeleting}>
        <Touchable
          // Without an action of its own a row must not hide the controls inside it.
          role={onClick && 'link'}
          accessible={Boolean(onClick)}
          tabIndex={onClick ? 0 : -1}
          activeOpacity={activeOpacities.NONE}
          onPressIn={({ nativeEvent }) => {
            pressedAt.current = nativeEvent.pageX;
          }}
          onPress={press}
        >
          {children({ disabled: deleting, showDeleteButton: open, hideDeleteButton: close })}
        </Touchable>
      </Collapsible>
    </Swipeable>
  );
};
