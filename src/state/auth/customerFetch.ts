import type { FetchAction } from '../core/actions';

let signOuts = 0;

export const countSignOut = () => {
  signOuts += 1;
};

/** For a request about the present customer: its answer is dropped when they have signed out meanwhile. */
export const ofCustomer = <Body, Argument>(
  action: FetchAction<Body, Argument>,
): FetchAction<Body, Argument> => {
  const signOutsBefore = signOuts;
  return { ...action, isOvertaken: () => signOuts !== signOutsBefore || action.isOvertaken?.() === true };
};
