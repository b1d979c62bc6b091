import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import type { PaymentMethod } from '@services/payments/methods';
import { scale } from '@theme/scaling';
import { StyleSheet } from 'react-native';

/** These say their name. */
const NAMES: readonly PaymentMethod['icon'][] = [
  'webpay',
  'sodexo',
  'redcompra',
  'edenred',
  'bizum',
  'fpay',
  'paypal',
  'apple_pay',
];

/** What shows a name needs room for it. */
const WIDE: readonly PaymentMethod['icon'][] = [...NAMES, 'discovery', 'amex'];

interface Props extends Pick<PaymentMethod, 'icon'> {
  /** It stands beside its name, which is enough once. */
  isNamed?: boolean;
}

/** The picture of a way to pay. */
export const PaymentMethodIcon = ({ icon, isNamed = false }: Props) =>
  isNamed && NAMES.includes(icon) ? null : (
    <PictureView
      source={pictures[icon]}
      style={[styles.icon, WIDE.includes(icon) && styles.wide, icon === 'addCard' && styles.low]}
    />
  );

const styles = StyleSheet.create({
  icon: { width: scale(35), height: scale(35) },
  wide: { width: scale(70) },
  low: { height: scale(16) },
});
