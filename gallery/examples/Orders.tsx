import { ActiveOrderCard } from '@screens/ActiveOrders/components/ActiveOrderCard';
import { CanceledOrderCard } from '@screens/ActiveOrders/components/CanceledOrderCard';
import type { Order } from '@services/models/order';
import { paymentSlice } from '@state/payment/slice';
import { store } from '@state/store';
import { sampleCombo, sampleGiftCard, sampleLine } from '../../test/samples';

const pizza = { name: 'Pepperoni', menuableType: 'PizzaVariant', size: 'family', crust: 'traditional' };
const ham = { id: 1, name: 'Jamón', action: 'add' } as const;
const onion = { id: 2, name: 'Cebolla', action: 'remove' } as const;

const order = (more: Partial<Order>): Order => ({
  id: 1,
  status: 'approved',
  createdAt: new Date().toISOString(),
  dispatchMethod: 'kz_delivery',
  paymentMethod: 'webpay',
  items: [
    sampleLine({ ...pizza, ingredients: [{ ...ham, quantity: 2 }, onion] }),
    sampleLine({ name: 'Cola', quantity: 3, pointsSpent: 150 }),
    sampleCombo({ groupProducts: [{ ...pizza, menuableId: 1, offerGroupId: 1, ingredients: [ham] }] }),
  ],
  totalPrice: 24_980,
  delivery: 0,
  tip: 2000,
  ...more,
});

const card = (more: Partial<Order>) => () => <ActiveOrderCard order={order(more)} />;

store.dispatch(paymentSlice.actions.ADD_PROCESSING_ID(2));

export const examples = {
  Received: card({}),
  'On its way': card({
    status: 'in_transit',
    trackingInfo: { queueSize: 1, latitude: -33.43, longitude: -70.61 },
    deliveryLatitude: -33.42,
    deliveryLongitude: -70.6,
  }),
  'To the car, for later': card({
    status: 'prepared',
    dispatchMethod: 'in_store',
    hotspotId: 3,
    forLater: true,
    requestedTime: new Date().toISOString(),
  }),
  'Gift cards alone': card({ items: [sampleGiftCard()] }),
  'Not paid': card({ status: 'payment_failed' }),
  'Its payment is being looked at': card({ id: 2, status: 'pending_online_payment' }),
  Canceled: () => <CanceledOrderCard order={order({ status: 'canceled' })} />,
};
