import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import type { PaymentIcon } from '@constants/payments';
import { scale } from '@theme/scaling';

const MEDIUM_SIZE = scale(35);
export const LARGE_SIZE = scale(70);

const common = { width: MEDIUM_SIZE, height: MEDIUM_SIZE };
const large = { width: LARGE_SIZE, height: LARGE_SIZE };
const flat = { width: LARGE_SIZE, height: MEDIUM_SIZE };

const sizes: Readonly<Record<PaymentIcon, { width: number; height: number }>> = {
  cash: common,
  datafono: common,
  card: common,
  payment_card: common,
  mastercard: common,
  visa: common,
  amex: flat,
  discovery: flat,
  redcompra: flat,
  edenred: flat,
  paypal: flat,
  bizum: flat,
  apple_pay: flat,
  webpay: large,
  sodexo: large,
  fpay: { width: scale(45), height: MEDIUM_SIZE },
  addCard: common,
};

/** These say their name. */
const NAMES: readonly PaymentIcon[] = [
  'webpay',
  'sodexo',
  'redcompra',
  'edenred',
  'bizum',
  'fpay',
  'paypal',
  'apple_pay',
];

interface Props {
  icon: PaymentIcon;
  /** It stands beside its name, which is enough once. */
  isNamed?: boolean;
}

/** The picture of a way to pay. */
export const PaymentMethodIcon = ({ icon, isNamed = false }: Props) =>
  isNamed && NAMES.includes(icon) ? null : <PictureView source={pictures[icon]} style={sizes[icon]} />;
