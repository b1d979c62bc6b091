import { PaymentMethodIcon } from '@components/PaymentMethodIcon';
import { PaymentMethodsGrid } from '@components/PaymentMethodsGrid';
import type { PaymentIcon } from '@constants/payments';
import type { PaymentMethod } from '@services/payments/methods';
import { View } from 'react-native';

const icons: readonly PaymentIcon[] = [
  ...(['cash', 'datafono', 'payment_card', 'card', 'visa', 'mastercard', 'addCard'] as const),
  ...(['amex', 'discovery', 'redcompra', 'webpay', 'sodexo', 'edenred'] as const),
  ...(['fpay', 'paypal', 'bizum', 'apple_pay'] as const),
];

const card = (id: number, icon: PaymentIcon, kind: 'Visa' | 'MasterCard'): PaymentMethod => {
  const lastDigits = `${id}${id}${id}${id}`;
  const name = `···· ${lastDigits}`;
  return { key: `oneclick${id}`, name, icon, isOnline: true, card: { id, lastDigits, kind } };
};

const methods: readonly PaymentMethod[] = [
  { key: 'cash', name: 'Efectivo', icon: 'cash', isOnline: false },
  { key: 'credit', name: 'Tarjeta al recibir', icon: 'payment_card', isOnline: false },
  { key: 'webpay', name: 'Webpay', icon: 'webpay', isOnline: true },
  { key: 'sodexo', name: 'Sodexo', icon: 'sodexo', isOnline: true, isDisabled: true },
];

const press = () => undefined;

export const examples = {
  Pictures: () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 }}>
      {icons.map(icon => (
        <PaymentMethodIcon key={icon} icon={icon} />
      ))}
    </View>
  ),
  'Methods, one ruled out by a coupon': () => (
    <PaymentMethodsGrid title="Disponibles" items={methods} onSelect={press} />
  ),
  'Cards that can be deleted': () => (
    <PaymentMethodsGrid
      title="Tus tarjetas inscritas"
      items={[card(4, 'visa', 'Visa'), card(5, 'mastercard', 'MasterCard')]}
      onSelect={press}
      onDeleteCard={press}
    />
  ),
  'No cards': () => <PaymentMethodsGrid title="Tus tarjetas inscritas" items={[]} />,
};
