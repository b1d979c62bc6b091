import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import type { PaymentIcon } from '@constants/payments';
import { scale } from '@theme/scaling';
import { StyleSheet } from 'react-native';

/** A payment method's picture. Its name must be beside it. */
export const PaymentMethodIcon = ({ icon }: { icon: PaymentIcon }) => (
  <PictureView source={pictures[icon]} style={styles.icon} />
);

const styles = StyleSheet.create({ icon: { width: scale(35), height: scale(35) } });
