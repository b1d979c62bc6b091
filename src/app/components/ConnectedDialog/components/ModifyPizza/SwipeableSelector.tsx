/*
 * Shows options in a horizontally scrolling row and reports the pressed one through `onChoose`;
 * the selection itself belongs to the parent. The row measures its own width and that of its
 * content, and the two decide whether arrows are needed. Scroll events then record whether the end
 * has been reached, which sets the arrows' state. Pressing an arrow jumps to the beginning or the
 * end of the row.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import type { ChoiceListProps } from '@components/ProductBuilder/ChoiceList';
import { Touchable } from '@components/Touchable';
import type { OptionItem } from '@services/models/option';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SwipeableSelectorItem } from './SwipeableSelectorItem';

interface ArrowProps {
  source: number;
  /**
   * Also removes the tint from the picture, so the arrow looks inactive.
   */
  disabled: boolean;
  onPress: () => void;
}

/** An arrow that scrolls the row. Screen readers don't need it, because they can swipe. */
const Arrow = ({ source, disabled, onPress }: ArrowProps) => (
  <Touchable aria-hidden tabIndex={-1} disabled={disabled} onPress={onPress} style={styles.arrow}>
    <PictureView source={source} style={[styles.arrowPicture, !disabled && styles.active]} />
  </Touchable>
);

/**
 * An option is disabled only if `isEnabled` returns exactly false; without the function,
 * `disabled` alone decides.
 */
interface Props<Item extends OptionItem> extends ChoiceListProps<Item> {
  /** Whether an option can be selected; by default all can. */
  isEnabled?: (item: Item) => boolean;
}

/** A row of options of which one is selected. Arrows appear if the row is wider than the screen. */
export const SwipeableSelector = <Item extends OptionItem>(props: Props<Item>) => {
  const { title, items, chosenId, paused, onChoose } = props;
  const row = useRef<ScrollView>(null);
  // `room` keeps the largest width measured. Two arrows of 28 each (12 plus twice 8 of padding)
  // shrink a row of 360 to 304. If the content then drops from 500 to 340, comparing with 360
  // removes the arrows, whereas 304 would keep them.
  const [widths, setWidths] = useState({ room: 0, content: 0 });
  // Starts as false because the row starts at its beginning. The scroll handler allows one point
  // of tolerance: with content of 500 and a visible width of 304, an offset of 195 already counts
  // as the end.
  const [isAtEnd, setIsAtEnd] = useState(false);
  // The extra point absorbs fractions in the measurements: content of 360.4 in a room of 360 needs
  // no arrows.
  const hasArrows = widths.content > widths.room + 1;
  // This return has to stay below the hooks, since React requires the same hooks to run on every
  // render, even if the list becomes empty.
  if (items.length === 0) return null;
  return (
    <View style={styles.selector}>
      <CustomText style={fonts.swipeableSelectorTitle}>{title}</CustomText>
      <View style={styles.row}>
        {hasArrows && (
          <Arrow
            source={pictures.ic_left_arrow}
            disabled={!isAtEnd}
            onPress={() => row.current?.scrollTo({ x: 0 })}
          />
        )}
        <ScrollView
          ref={row}
          horizontal
          role="radiogroup"
          aria-label={title}
          bounces={false}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onLayout={({ nativeEvent }) => {
            const room = nativeEvent.layout.width;
            // The width without arrows counts, because the arrows need space themselves.
            setWidths(before => ({ ...before, room: Math.max(before.room, room) }));
          }}
          onContentSizeChange={content => setWidths(before => ({ ...before, content }))}
          onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) =>
            setIsAtEnd(contentOffset.x + layoutMeasurement.width >= contentSize.width - 1)
          }
          contentContainerStyle={styles.tiles}
        >
          {items.map(item => (
            <SwipeableSelectorItem
              key={item.id}
              variant={item}
              isSelected={item.id === chosenId}
              disabled={props.disabled || props.isEnabled?.(item) === false}
              paused={paused}
              onSelectVariant={() => onChoose(item)}
            />
          ))}
        </ScrollView>
        {hasArrows && (
          <Arrow
            source={pictures.ic_right_arrow}
            disabled={isAtEnd}
            onPress={() => row.current?.scrollToEnd()}
          />
        )}
      </View>
    </View>
  );
};

/**
 * The arrows stretch to the row's height, which gives them a taller touch area than their picture.
 */
const styles = StyleSheet.create({
  selector: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center' },
  tiles: { gap: 8 },
  arrow: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 8 },
  arrowPicture: { width: 12, height: 18 },
  active: { tintColor: colors.oceanGreen },
});
