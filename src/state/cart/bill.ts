import type { RootState } from '../rootState';

/** The company that this order's bill is made out to, if one is wanted; undefined while the customer has none. */
export const billCompanySelector = ({ auth, cart }: RootState) =>
  auth.companies.find(({ id }) => id === cart.billCompany) ?? auth.currentUser?.company;
