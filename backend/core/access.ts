import type { User } from '../state/people';
import { refuse } from './refusal';

/** Who sends a request, as its headers prove it. */
export interface Identity {
  /** The owner of the token. */
  user: User | undefined;
  /** Whether the request names its user by X-USERID too. */
  named: boolean;
  /** What is wrong with the headers; a call for everybody only marks it in the log. */
  problem: string | undefined;
}

export type Access<U> = (identity: Identity, mark: (text: string) => void) => U;

/** For everybody: no token is asked for, and the user counts only where X-USERID names it. */
export const open: Access<User | undefined> = ({ user, named, problem }, mark) => {
  if (problem) mark(problem);
  return named && !problem ? user : undefined;
};

/** For everybody, and told whose token comes along, if one does. */
export const recognised: Access<User | undefined> = ({ user }) => user;

/** For registered customers and guests. */
export const customer: Access<User> = ({ user, problem }) => {
  if (user && !problem) return user;
  if (user) return refuse(403, 1006, 'NOT_AUTHORIZED', { message: problem });
  return refuse(401, 1021, 'INVALID_TOKEN', { message: problem ?? 'Authorization: missing' });
};

export const registered: Access<User> = (identity, mark) => {
  const user = customer(identity, mark);
  return user.guest
    ? refuse(403, 1006, 'NOT_AUTHORIZED', {
        message: 'Guests have no access: a registered customer is needed',
      })
    : user;
};
