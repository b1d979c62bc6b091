/*
 * Lets the customer pick a slot by turning a wheel, whose middle row is the current choice.
 * Scrolling, pressing a row, keys and screen reader actions all end in the same `index`, and each
 * path limits it to the existing rows. Scrolling reports its offset through `onTurn`, while the
 * other ways go through `choose`, which also moves the wheel. Nothing reaches the caller until the
 * customer confirms.
 */
import { CustomText } from '@components/CustomText';
import { OverlayModal } from '@components/OverlayModal';
import { Touchable } from '@components/Touchable';
import type { DeliveryDay } from '@state/delivery/schedule';
import { colors } from '@theme/colors';
import { strings } from '@translations/stores';
import { useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';

type Slot = DeliveryDay['slots'][number];

interface Props {
  visible: boolean;
  slots: readonly Slot[];
  /** The slot that was selected before. */
  selected?: Slot;
  /**
   * Runs just before `onClose`, so the caller needn't close the sheet itself.
   */
  onConfirm: (slot: Slot) => void;
  onClose: () => void;
}

/**
 * The height of a row, which is also the distance between two stops of the wheel. Offsets and
 * indices are converted with it, so the rows must have exactly this height.
 */
const ROW = 46;
const SHOWN_ROWS = 5;

/**
 * Row 2, for example, is in the middle at offset 92. The jump isn't animated, because `onTurn`
 * would otherwise select each row on the way.
 */
const turnTo = (wheel: ScrollView | null, position: number) =>
  wheel?.scrollTo({ y: position * ROW, animated: false });

/**
 * The rows to move for a key or an accessibility action. The infinite steps reach the ends because
 * `nearest` limits them: from row 1 of 3, End gives infinity and then 2.
 */
const STEPS: Partial<Record<string, number>> = {
  ArrowDown: 1,
  ArrowUp: -1,
  PageDown: SHOWN_ROWS,
  PageUp: -SHOWN_ROWS,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
  increment: 1,
  decrement: -1,
};

/**
 * A wheel with the half-hours of a day. The one in the middle is selected when the customer confirms it. Keyboards and
 * screen readers treat it as a single control, because focusing a row would turn the wheel.
 */
export const SlotSheet = ({ visible, slots, selected, onConfirm, onClose }: Props) => {
  const [index, setIndex] = useState(0);
  const wheel = useRef<ScrollView>(null);
  // The selected slot's index may have changed, because earlier slots have passed.
  const start = Math.max(
    0,
    slots.findIndex(({ format }) => format === selected?.format),
  );

  // Each opening starts again at the earlier choice, or at the first row, and forgets a turn that
  // wasn't confirmed. The scroll waits for a timer so that the wheel can appear first, since
  // `turnTo` does nothing without it. Closing cancels the timer.
  useEffect(() => {
    if (!visible) return;
    setIndex(start);
    const timer = setTimeout(() => turnTo(wheel.current, start), 0);
    return () => clearTimeout(timer);
  }, [visible, start]);

  // The lower limit is applied last, so an empty list gives 0 and not -1.
  const nearest = (position: number) => Math.max(0, Math.min(position, slots.length - 1));

  // Rounds to the row closest to the middle: offset 70 is 1.52 rows and selects row 2. The limits
  // matter where a wheel bounces past its ends.
  const onTurn = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIndex(nearest(Math.round(nativeEvent.contentOffset.y / ROW)));

  const choose = (position: number) => {
    setIndex(nearest(position));
    turnTo(wheel.current, nearest(position));
  };

  // Used only on the web. The wrapper takes the focus, while the scroll view and the rows have a
  // `tabIndex` of -1, so Tab stops here once.
  const turnedByKeys = {
    tabIndex: 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const step = STEPS[event.key];
      // Other keys, such as Tab, keep what the browser does with them.
      if (!step) return;
      event.preventDefault();
      choose(index + step);
    },
  } as const;

  // Undefined if there are no slots, which disables the confirm button and makes the wheel say
  // that there are no times.
  const slot = slots[index];
  const confirm = () => {
    if (slot) onConfirm(slot);
    onClose();
  };

  return (
    <OverlayModal visible={visible} aria-label={strings.CHOOSE_TIME()} containerStyle={styles.ground}>
      <View style={styles.panel}>
        <View style={styles.buttons}>
          <Touchable onPress={onClose} hitSlop={10}>
            <CustomText link>{strings.CANCEL()}</CustomText>
          </Touchable>
          <Touchable onPress={confirm} disabled={!slot} hitSlop={10}>
            <CustomText link>{strings.CONFIRM()}</CustomText>
          </Touchable>
        </View>
        <View
          accessible
          role="slider"
          aria-label={strings.CHOOSE_TIME()}
          aria-valuemin={0}
          aria-valuemax={slots.length - 1}
          aria-valuenow={index}
          aria-valuetext={slot?.format ?? strings.NO_TIMES()}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => choose(index + (STEPS[nativeEvent.actionName] ?? 0))}
          {...(Platform.OS === 'web' && turnedByKeys)}
        >
          <ScrollView
            ref={wheel}
            tabIndex={-1}
            snapToInterval={ROW}
            decelerationRate="fast"
            scrollEventThrottle={16}
            onScroll={onTurn}
            onMomentumScrollEnd={onTurn}
            showsVerticalScrollIndicator={false}
            style={styles.wheel}
            contentContainerStyle={styles.rows}
          >
            {slots.map(({ format }, position) => (
              <Touchable
                key={format}
                tabIndex={-1}
                onPress={() => choose(position)}
                style={[styles.row, position === index && styles.chosen]}
              >
                <CustomText center bold={position === index}>
                  {format}
                </CustomText>
              </Touchable>
            ))}
            {slots.length === 0 && (
              <View style={styles.row}>
                <CustomText center>{strings.NO_TIMES()}</CustomText>
              </View>
            )}
          </ScrollView>
        </View>
      </View>
    </OverlayModal>
  );
};

const styles = StyleSheet.create({
  ground: { justifyContent: 'flex-end' },
  panel: { width: '100%', borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: colors.white },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  wheel: { height: ROW * SHOWN_ROWS, marginBottom: 16 },
  /** The padding lets the first and the last row reach the middle. */
  rows: { paddingVertical: (ROW * (SHOWN_ROWS - 1)) / 2 },
  row: { height: ROW, justifyContent: 'center' },
  chosen: { backgroundColor: colors.basil50 },
});
