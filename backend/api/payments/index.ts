import type { Area } from '../../core/area';
import { cardPayments } from './cards';
import { inscriptionPages } from './inscription';
import { gatewayPages } from './pages';
import { plainPayments } from './plain';
import { walletReturns } from './wallet';

export const paymentsArea: Area = {
  endpoints: [...plainPayments, ...cardPayments, ...walletReturns],
  pages: [...inscriptionPages, ...gatewayPages],
};
