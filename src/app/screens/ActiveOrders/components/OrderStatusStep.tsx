import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { orderStatusIcon, orderStatusText } from '@services/orders/status';
import { colors } from '@theme/colors';
import type { OrderStatus } from '@wire/orders';
import { StyleSheet, View } from 'react-native';

interface Props {
  status: OrderStatus;
  /** Whether the order has reached this step. */
  isDone: boolean;
  /** Whether this is the order's current step. */
  isPresent: boolean;
}

export const STEP_SIZE = 42;

/** A step of an order's progress. */
export const OrderStatusStep = ({ status, isDone, isPresent }: Props) => {
  const icon = orderStatusIcon(status, isDone);
  return (
    <View style={styles.step}>
      <View style={[styles.box, isPresent && styles.ring]}>
        {icon && <PictureView source={pictures[icon]} style={styles.icon} />}
      </View>
      <CustomText center style={[styles.title, isDone && styles.done]}>
        {orderStatusText(status)}
      </CustomText>
    </View>
  );
};

const styles = StyleSheet.create({
  step: { width: '25%', alignItems: 'center', gap: 4 },
  box: {
    width: STEP_SIZE,
    height: STEP_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  ring: { borderWidth: 2, borderRadius: STEP_SIZE / 2, borderColor: colors.success500 },
  icon: { width: 28, height: 28 },
  title: { fontSize: 12, lineHeight: 16 },
  done: { color: colors.basil500 },
});
