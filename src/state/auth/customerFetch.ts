import type { FetchAction } from '../core/actions';

let changes = 0;

/** Says that from now on somebody else uses the app, or nobody. */
export const countCustomerChange = () => {
  changes += 1;
};

/** For a request about the present customer: its answer is dropped when they have gone meanwhile. */
export const ofCustomer = <Body, Argument>(
  action: FetchAction<Body, Argument>,
): FetchAction<Body, Argument> => {
  const changesBefore = changes;
  return { ...action, isOvertaken: () => changes !== changesBefore || action.isOvertaken?.() === true };
};
