import { byCountry } from '@constants/countries';

/** The customers' name for the quick order, which they can repeat with a single press. */
export const QUICK_ORDER_NAME = byCountry(
  { cr: 'Quick Order', gt: 'Quick Order', pa: 'Quick Order' },
  'Pedido rápido',
);
