import { newId, type World } from '../core/world';
import type { Account } from './directory';
import { createUser, type User } from './people';

/** Moves a guest's orders and points to another user, and deletes the guest. */
function moveBelongings({ people, orders }: World, from: User, to: User) {
  to.total_points += from.total_points;
  to.total_exp_points += from.total_exp_points;
  for (const order of orders.list) if (order.user_id === from.id) order.user_id = to.id;
  people.users = people.users.filter(user => user !== from);
}

/**
 * The user of an account. It is made at the first call with a token, since only then the e-mail is proven;
 * the guests of that e-mail become the customer, with all orders and points.
 */
export function userOf(world: World, account: Account): User {
  const { people } = world;
  const known = people.users.find(user => user.external_id === account.id);
  if (known) return known;

  const fields = {
    external_id: account.id,
    guest: false,
    email: account.email,
    name: account.name,
    accept_privacy_policies: !account.provider,
    ...account.profile,
  };
  const guests = people.users.filter(user => user.guest && user.email === account.email);
  people.guestTokens = people.guestTokens.filter(token => !guests.some(({ id }) => id === token.user_id));
  const [guest, ...others] = guests;
  if (guest) {
    for (const other of others) moveBelongings(world, other, guest);
    return Object.assign(guest, fields);
  }
  const user = createUser({ id: newId(world), ...fields });
  people.users.push(user);
  return user;
}

/** Whether another customer uses this phone number. Sign-ups count once their e-mail address is confirmed. */
export function isPhoneTaken({ people, directory }: World, phone: string, owner?: User) {
  const byUser = people.users.some(user => !user.guest && user.phone === phone && user !== owner);
  const hasUser = (account: Account) => people.users.some(user => user.external_id === account.id);
  const confirmed = directory.accounts.filter(({ status }) => status === 'CONFIRMED');
  return byUser || confirmed.some(one => one.profile?.phone === phone && !hasUser(one));
}
