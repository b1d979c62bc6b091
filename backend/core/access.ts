import type { User } from '../state/people';
import { refuse } from './refusal';

/** The sender of a request, as its headers prove it. */
export interface Identity {
  /** The user to whom the token belongs. */
  user: User | undefined;
  /** Whether the request also names its user in X-USERID. */
  named: boolean;
  /** What is wrong with the headers. Calls that are open to everybody only log it. */
  problem: string | undefined;
}

export type Access<U> = (identity: Identity, mark: (text: string) => void) => U;

/** Open to everybody. No token is needed, and the user is only known if X-USERID names one. */
export const open: Access<User | undefined> = ({ user, named, problem }, mark) => {
  if (problem) mark(problem);
  return named && !problem ? user : undefined;
};

/** Open to everybody. If there is a token, its user is known. */
export const recognised: Access<User | undefined> = ({ user }) => user;

/** Open to registered customers and guests only. */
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
