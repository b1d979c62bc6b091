import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import type { PaymentMethod } from '@services/payments/methods';
import { StyleSheet } from 'react-native';

/** What shows its own name needs room for it. */
const WIDE: readonly PaymentMethod['icon'][] = [
  'webpay',
  'sodexo',
  'redcompra',
  'edenred',
  'discovery',
  'amex',
  'paypal',
  'bizum',
  'apple_pay',
  'fpay',
];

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

interface Props extends Pick<PaymentMethod, 'icon'> {
  /** It stands beside its name, which is enough once. */
  isNamed?: boolean;
}

/** The picture of a way to pay. */
export const PaymentMethodIcon = ({ icon, isNamed = false }: Props) =>
  isNamed && NAMES.includes(icon) ? null : (
    <PictureView source={pictures[icon]} style={WIDE.includes(icon) ? styles.wide : styles.icon} />
  );

const styles = StyleSheet.create({ icon: { width: 32, height: 32 }, wide: { width: 90, height: 40 } });
