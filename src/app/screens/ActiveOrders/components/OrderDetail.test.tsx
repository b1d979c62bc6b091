import '../../../loadTranslations';
import { normalizeOrder } from '@services/orders/normalize';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { OrderRecord } from '@wire/orders';
import { Provider } from 'react-redux';
import { startApp } from '../../../../../test/app';
import { OrderDetail } from './OrderDetail';

const pizza = { id: 1, menuable_type: 'PizzaVariant', menuable_id: 1203, name: 'Pepperoni', quantity: 3 };

const order = {
  ...{ id: 9001, status: 'cooking', payment_method: 'webpay_payment', dispatch_method: 'kz_delivery' },
  ...{ items: [{ ...pizza, price: 38_710 }], offer_items: [], gift_card_items: [] },
  ...{ taxes: [{ description: 'IVA', value: 10, charge: 3484 }], delivery: 1500, tip: 1936 },
} as unknown as OrderRecord;

test.each<[string, Partial<OrderRecord>]>([
  [
    'a coupon',
    { coupon: { code: 'PROMO10', kind: 'percentage', value: 3871, category: false, discount: '10' } },
  ],
  ['a gift card', { gift_card: { code: 'GF123', amount: 3871 } }],
])('what an order with %s is made up of adds up to its total', (_, paidWith) => {
  render(
    <Provider store={startApp()}>
      <OrderDetail order={normalizeOrder({ ...order, ...paidWith, total_price: 39_823 })} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button'));
  const amounts = screen.getAllByText(/\$/).map(({ props }) => {
    const [, sign, digits = ''] = /(-?)\$\s([\d.]+)$/.exec([props.children].flat().join('')) ?? [];
    return Number(`${sign}${digits.replaceAll('.', '')}`);
  });
  expect(amounts.slice(0, -1).reduce((sum, amount) => sum + amount, 0)).toBe(amounts.at(-1));
});
