/*
 * Lets customers read and change their own data, and declares what the control page may change of
 * a user. The helpers at the top each make one kind of change directly on the stored user and
 * refuse by throwing. The update call runs them first, then sets the plain fields and answers with
 * the fresh record. Newsletter choices have a second way in, which finds people by e-mail and
 * needs no sign-in.
 */
import { z } from 'zod';
import { newsletterChoice, userUpdate } from '../../../wire/users';
import { customer, open, registered } from '../../core/access';
import { type Area, changeable } from '../../core/area';
import { endpoint } from '../../core/endpoint';
import { found, refuse } from '../../core/refusal';
import type { World } from '../../core/world';
import { isPassword } from '../../rules/passwords';
import { poolOf } from '../../state/directory';
import { ownedBy, type User } from '../../state/people';
import { isPhoneTaken } from '../../state/registration';
import { userRecord } from './userRecord';

const COUPONS_PER_PAGE = 10;

/** Checks the password before a change. Guests have none, and neither have customers who sign in through a provider. */
function confirmPassword({ country, directory }: World, user: User, password = '') {
  // Accounts and users are separate lists, linked by the account's id, which the user holds as
  // `external_id`.
  const account = directory.accounts.find(one => one.id === user.external_id);
  // Without an account or a stored password there is nothing to compare, so the change goes ahead.
  if (!account?.password || isPassword(poolOf(country), account.id, password, account.password)) return;
  refuse(422, 1006, 'NOT_AUTHORIZED', { message: 'Wrong password' });
}

function changePhone(world: World, user: User, phone: string, password?: string) {
  // Sending the current number again is no change, so it neither needs the password nor can be
  // refused.
  if (phone === user.phone) return;
  confirmPassword(world, user, password);
  // Guests may share a number with somebody else. For customers the user is passed along with the
  // number, since the check concerns a change and not a new sign-up.
  if (!user.guest && isPhoneTaken(world, phone, user)) {
    refuse(422, 1037, 'PHONE_TAKEN', { message: 'PHONE_TAKEN' });
  }
  user.phone = phone;
}

/**
 * The order must belong to this user. An order of another customer is treated just like one that
 * doesn't exist.
 */
function chooseQuickOrder({ orders }: World, user: User, id: number) {
  const order = orders.list.find(one => one.id === id && one.user_id === user.id);
  user.quick_order_id = found(order, 'order').id;
}

function changeNewsletter(user: User, accepted: boolean, now: Date) {
  // The date marks the step from unsubscribed to subscribed. Accepting again keeps the first date,
  // and unsubscribing leaves it in place.
  if (accepted && !user.subscription) user.subscription_at = now.toISOString();
  user.subscription = accepted;
}

/** What the control page may change of a user. */
const userChanges = z.object({
  name: z.string(),
  phone: z.string().nullable(),
  birthdate: z.iso.date().nullable(),
  subscription: z.boolean(),
  accept_poll: z.boolean(),
  accept_privacy_policies: z.boolean(),
  total_points: z.number(),
  total_exp_points: z.number(),
  invitation_code: z.string(),
  used_code: z.int(),
  quick_order_id: z.int().nullable(),
});

export const usersArea: Area = {
  endpoints: [
    endpoint({
      method: 'GET',
      path: '/users/me',
      access: customer,
      answer: ({ world, user }) => userRecord(world, user),
    }),
    endpoint({
      method: 'PATCH',
      path: '/users/update_me',
      access: customer,
      body: userUpdate,
      // Fields that are left out stay as they are. The two steps that can refuse, the quick order
      // and the phone, come before the others.
      answer({ world, user, clock, body }) {
        const { phone, password, quick_order_id, subscription_attributes, name, birthdate, accept_poll } =
          body.user;
        if (quick_order_id !== undefined) chooseQuickOrder(world, user, quick_order_id);
        if (phone !== undefined) changePhone(world, user, phone, password);
        const accepted = subscription_attributes?.accepted;
        if (accepted !== undefined) changeNewsletter(user, accepted, clock.now());
        // Here null counts as left out too, so these three fields can be replaced but not cleared.
        user.name = name ?? user.name;
        user.birthdate = birthdate ?? user.birthdate;
        user.accept_poll = accept_poll ?? user.accept_poll;
        return userRecord(world, user);
      },
    }),
    endpoint({
      method: 'POST',
      path: '/users/subscribe_to_newsletter',
      access: open,
      body: newsletterChoice,
      answer({ world, clock, body: { subscription } }) {
        const email = subscription.email.toLowerCase();
        // Several users can share an address, such as guests from separate visits, so the choice
        // applies to each of them. An unknown address gets the same empty answer.
        for (const user of world.people.users.filter(one => one.email === email)) {
          changeNewsletter(user, subscription.accepted, clock.now());
        }
        return {};
      },
    }),
    endpoint({
      method: 'GET',
      path: '/users/used_coupons',
      access: registered,
      query: z.strictObject({ page: z.coerce.number().int().positive() }),
      answer({ world, user, query }) {
        const coupons = ownedBy(world.people.usedCoupons, user);
        // Pages count from 1. With 25 coupons, page 2 ends at 20, shows the coupons 10 to 19
        // counted from zero, and names page 3 as the next. Page 3 ends at 30, shows the last five
        // and has no next page. A page beyond the end is an empty list.
        const end = query.page * COUPONS_PER_PAGE;
        return {
          page: coupons.slice(end - COUPONS_PER_PAGE, end),
          next_page: end < coupons.length ? query.page + 1 : null,
        };
      },
    }),
  ],
  changeables: [
    changeable('users', userChanges, ({ world }, id) => world.people.users.find(user => user.id === id)),
  ],
};
