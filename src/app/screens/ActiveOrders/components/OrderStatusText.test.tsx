import '../../../loadTranslations';
import { normalizeOrder } from '@services/orders/normalize';
import { render, screen } from '@testing-library/react-native';
import type { OrderRecord, OrderStatus } from '@wire/orders';
import { OrderStatusText } from './OrderStatusText';

test.each<[OrderStatus, string]>([
  ['created', 'Tu pedido ha sido programado.'],
  ['ready', 'Tu pedido está listo para ser retirado.'],
])('a scheduled order that is %s says so', (status, text) => {
  const order = normalizeOrder({ id: 1, status, for_later: true } as OrderRecord);
  render(<OrderStatusText order={order} />);
  expect(screen.getByText(text)).toBeTruthy();
});
