import { byCountry } from '@constants/countries';

/** What customers read for the one past order that they can repeat with a single press. */
export const QUICK_ORDER_NAME = byCountry(
  { cr: 'Quick Order', gt: 'Quick Order', pa: 'Quick Order' },
  'Pedido rápido',
);
