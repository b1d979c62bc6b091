import type { RootState } from '../rootState';

/**
 * The company that the order's bill is made out to, if the customer wants such a bill. It is missing if the customer has
 * no company, or if the chosen one is gone: the main company never replaces another.
 */
export const billCompanySelector = ({ auth, cart }: RootState) =>
  cart.billCompany === null
    ? auth.currentUser?.company
    : auth.companies.find(({ id }) => id === cart.billCompany);
