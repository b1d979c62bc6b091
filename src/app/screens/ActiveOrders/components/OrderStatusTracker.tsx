import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import type { Order } from '@services/models/order';
import { progressByStatus, STEPS, stepsOf } from '@services/orders/status';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { ProgressLine } from './ProgressLine';

/** How far the order is on its way. */
export const OrderStatusTracker = ({ order }: { order: Order }) => {
  const reached = progressByStatus(order.status) ?? -1;
  return (
    <View style={styles.row}>
      <ProgressLine value={Math.max(0, reached) / (STEPS - 1)} style={styles.line} />
      {stepsOf(order).map(({ title, icons: [on, off] }, index) => (
        <View key={title} style={styles.step}>
          <View style={styles.box}>
            <PictureView source={pictures[index <= reached ? on : off]} style={styles.icon} />
          </View>
          <CustomText center style={[styles.title, index <= reached && styles.reached]}>
            {title}
          </CustomText>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%', marginTop: 12 },
  line: { position: 'absolute', top: 14, left: '12.5%', width: '75%' },
  step: { width: '25%', alignItems: 'center', gap: 4 },
  box: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  icon: { width: 20, height: 20 },
  title: { fontSize: 12, lineHeight: 16 },
  reached: { color: colors.basil500 },
});
