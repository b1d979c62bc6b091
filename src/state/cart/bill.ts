import type { RootState } from '../rootState';

/**
 * The company that the order's bill is made out to, if the customer wants such a bill; undefined if the customer has no
 * company.
 */
export const billCompanySelector = ({ auth, cart }: RootState) =>
  auth.companies.find(({ id }) => id === cart.billCompany) ?? auth.currentUser?.company;
