import type { Order } from '@services/models/order';
import { isOrderStatusDone, orderStatusInfo, progressByStatus, stepsOf } from '@services/orders/status';
import { StyleSheet, View } from 'react-native';
import { OrderStatusStep, STEP_SIZE } from './OrderStatusStep';
import { ProgressLine } from './ProgressLine';

/** Shows an order's progress. */
export const OrderStatusTracker = ({ order }: { order: Order }) => (
  <View style={styles.row}>
    <ProgressLine value={progressByStatus(order.status) ?? 0} style={styles.line} />
    {stepsOf(order).map((step, index) => (
      <OrderStatusStep
        key={step}
        status={step}
        isDone={isOrderStatusDone(step, order.status)}
        isPresent={index === orderStatusInfo(order.status)?.index}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%', marginTop: 12 },
  line: { position: 'absolute', top: STEP_SIZE / 2 - 1, left: '12.5%', width: '75%' },
});
