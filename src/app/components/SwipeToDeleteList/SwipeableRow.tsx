import { Collapsible } from '@components/Collapsible';
import { activeOpacities } from '@components/CustomButton';
import { Touchable } from '@components/Touchable';
import { type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { DeleteButton } from './DeleteButton';
import { DragArea } from './DragArea';
import { useSliding } from './useSliding';

/** A press that ends farther from where it began was a drag. */
const LONGEST_CLICK = 10;

/** What a row lends to its content. */
export interface RowControls {
  /** Whether the row is being deleted. */
  disabled: boolean;
  showDeleteButton: () => void;
  hideDeleteButton: () => void;
}

export interface SwipeableRowProps {
  /** The item's name, for screen readers. */
  name: string;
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
  /** The style of the content that slides. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export const SwipeableRow = ({
  name,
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
  const [deleting, setDeleting] = useState(false);
  const pressedAt = useRef(0);
  const { dragX, drag, release } = useSliding(swiped, opens => (opens ? onSwipe() : onClearSwipedItem()));

  const startDeleting = () => {
    if (!shouldDisable) setDeleting(true);
  };

  const finishDeleting = async () => {
    if (!deleting) return;
    try {
      await onDelete();
    } finally {
      setDeleting(false);
    }
  };

  const press = ({ nativeEvent }: GestureResponderEvent) => {
    // In a browser the mouse also clicks on what it has dragged.
    if (Math.abs(nativeEvent.pageX - pressedAt.current) > LONGEST_CLICK) return;
    if (hasSwipedItem) onClearSwipedItem();
    else onClick?.();
  };

  return (
    <DragArea onDrag={drag} onRelease={release} style={[styles.row, containerStyle]}>
      <Animated.View style={[styles.content, { transform: [{ translateX: dragX }] }, style]}>
        <Collapsible collapsed={deleting} shouldAnimate={shouldAnimate} collapseCallback={finishDeleting}>
          <Touchable
            // Without an action of its own a row must not hide the controls inside it.
            role={onClick && 'button'}
            accessible={Boolean(onClick)}
            tabIndex={onClick ? 0 : -1}
            activeOpacity={activeOpacities.NONE}
            onPressIn={({ nativeEvent }) => {
              pressedAt.current = nativeEvent.pageX;
            }}
            onPress={press}
          >
            {children({
              disabled: deleting,
              showDeleteButton: onSwipe,
              hideDeleteButton: onClearSwipedItem,
            })}
          </Touchable>
        </Collapsible>
      </Animated.View>
      <DeleteButton
        name={name}
        dragX={dragX}
        onDelete={startDeleting}
        onFocus={onSwipe}
        onBlur={onClearSwipedItem}
      />
    </DragArea>
  );
};

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // The button lies below, but is read after it.
  content: { zIndex: 1 },
});
