import { CustomText } from '@components/CustomText';
import { OverlayModal } from '@components/OverlayModal';
import { Touchable } from '@components/Touchable';
import type { DeliveryDay } from '@state/delivery/schedule';
import { colors } from '@theme/colors';
import { strings } from '@translations/stores';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

type Slot = DeliveryDay['slots'][number];

interface Props {
  visible: boolean;
  slots: readonly Slot[];
  /** Chosen so far. */
  selected?: Slot;
  onConfirm: (slot: Slot) => void;
  onClose: () => void;
}

const ROW = 46;
const SHOWN_ROWS = 5;

/** The half-hours of a day, of which one counts as soon as it is confirmed. */
export const SlotSheet = ({ visible, slots, selected, onConfirm, onClose }: Props) => {
  const [index, setIndex] = useState(0);
  const list = useRef<ScrollView>(null);
  const start = Math.max(0, selected?.index ?? 0);

  useEffect(() => {
    if (!visible) return;
    setIndex(start);
    const timer = setTimeout(() => list.current?.scrollTo({ y: start * ROW - ROW * 2, animated: false }), 0);
    return () => clearTimeout(timer);
  }, [visible, start]);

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
        <ScrollView ref={list} role="radiogroup" style={styles.list}>
          {slots.map(({ format }, position) => (
            <Touchable
              key={format}
              role="radio"
              aria-checked={position === index}
              onPress={() => setIndex(position)}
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
  list: { height: ROW * SHOWN_ROWS, marginBottom: 16 },
  row: { height: ROW, justifyContent: 'center' },
  chosen: { backgroundColor: colors.basil50 },
});
