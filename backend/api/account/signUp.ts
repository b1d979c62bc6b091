/*
 * Handles three calls by people who aren't signed in as customers yet: signing up, looking up a
 * former account and registering as a guest. Signing up writes an unconfirmed account to the
 * directory and mails a code, but adds no user to the people's list. The lookup reads that same
 * directory, former accounts first. Guests skip the directory: they are put among the people
 * directly and get a token in a response header, which identifies them on a later visit.
 */
import { randomBytes } from 'node:crypto';
import { z } from 'zod';
import { newAddress, newGuest, signUp } from '../../../wire/users';
import { open, recognised } from '../../core/access';
import type { Area } from '../../core/area';
import { endpoint } from '../../core/endpoint';
import { refuse } from '../../core/refusal';
import { Reply } from '../../core/reply';
import { newId } from '../../core/world';
import { isStrongPassword, storePassword } from '../../rules/passwords';
import { poolOf } from '../../state/directory';
import { sendCode } from '../../state/mail';
import { createUser } from '../../state/people';
import { isPhoneTaken } from '../../state/registration';
import { addAddress } from './addresses';
import { userRecord } from './userRecord';

/** Converts "15/05/1990" to "1990-05-15". */
const isoDate = (date: string) => date.split('/').reverse().join('-');

/** The parts of the app's active address that are stored for a guest. */
const guestAddress = z
  .object({ ...newAddress.shape, kind: newAddress.shape.kind.catch('other'), formatted_address: z.string() })
  .transform(({ formatted_address, ...address }) => ({ full_address: formatted_address, ...address }));

export const signUpArea: Area = {
  endpoints: [
    endpoint({
      method: 'POST',
      path: '/users/sign_up',
      access: open,
      body: signUp,
      // The refusals come first, so a refused sign-up leaves no account behind and sends no mail.
      answer({ world, clock, body }) {
        const { email, name, password, phone, birthdate, accepted = false } = body.user;
        const { directory, country } = world;
        if (directory.accounts.some(account => account.email === email)) {
          refuse(422, 1028, 'COGNITO_EMAIL_EXISTS');
        }
        if (isPhoneTaken(world, phone)) refuse(422, 1037, 'PHONE_TAKEN');
        // The name "Error" is refused like a weak password, which gives a way to bring up this
        // refusal on demand.
        if (name === 'Error' || !isStrongPassword(password))
          refuse(422, 1096, 'UserLambdaValidationException');

        // The id is made before the account because the stored password is derived from it as
        // well. Checking the password later needs the same id and the pool of the same country.
        const id = `u-${newId(world)}`;
        const account = {
          id,
          email,
          name,
          status: 'UNCONFIRMED' as const,
          password: storePassword(poolOf(country), id, password),
          profile: { phone, birthdate: birthdate ? isoDate(birthdate) : null, subscription: accepted },
          codes: {},
        };
        directory.accounts.push(account);
        // The lookup below prefers a former account to a new one. If the entry stayed, it would
        // still answer LEGACY instead of UNCONFIRMED after this sign-up.
        directory.legacy = directory.legacy.filter(one => one.email !== email);
        sendCode(world, account, 'sign_up', email, clock.now());
        return {};
      },
    }),
    endpoint({
      method: 'GET',
      path: '/legacy_users/retrieve_data',
      access: open,
      query: z.strictObject({ email: z.string() }),
      // A confirmed account and an unknown address both give undefined, so the answer doesn't tell
      // them apart.
      answer({ world: { directory }, query }) {
        const email = query.email.toLowerCase();
        const legacy = directory.legacy.find(one => one.email === email);
        if (legacy) return { name: legacy.name, cognito_status: 'LEGACY' };
        const account = directory.accounts.find(one => one.email === email);
        return account?.status === 'UNCONFIRMED'
          ? { name: account.name, cognito_status: 'UNCONFIRMED' }
          : undefined;
      },
    }),
    endpoint({
      method: 'POST',
      path: '/users',
      access: recognised,
      body: newGuest,
      answer({ world, user, body }) {
        // The two consents are taken out of the given fields because the user keeps them under
        // other names.
        const { newsletter_subscription, privacy_policies, ...given } = body.user;
        const email = given.email.toLowerCase();
        const { people } = world;
        // A registered customer's address gets an empty answer without a token, and nothing is
        // stored.
        if (people.users.some(known => !known.guest && known.email === email)) return {};

        // Anybody can type an e-mail address. Only the token of an earlier visit proves that it is the same guest.
        const isKnown = user?.guest && user.email === email;
        // The id also goes into the external id: 900 would give `guest-900`. A returning guest
        // keeps both of the former ones.
        const id = newId(world);
        const guest = isKnown
          ? user
          : createUser({ id, external_id: `guest-${id}`, guest: true, email, name: given.name });
        // A returning guest is changed in place, so adding them again would list the same person
        // twice.
        if (!isKnown) people.users.push(guest);
        // The order matters: the lowercase e-mail replaces the one among the given fields. A
        // consent that isn't sent keeps its former value.
        Object.assign(guest, given, {
          email,
          subscription: newsletter_subscription ?? guest.subscription,
          accept_privacy_policies: privacy_policies ?? guest.accept_privacy_policies,
        });
        // An address that doesn't fit is no reason to refuse the guest. It is skipped, and a
        // returning guest's former address stays.
        const address = guestAddress.safeParse(body.address);
        if (address.success) {
          // The former addresses go first, so that a guest ends up with just the latest one.
          people.addresses = people.addresses.filter(one => one.user_id !== guest.id);
          addAddress(world, guest, address.data);
        }

        // The 24 random bytes become 32 characters that need no escaping in a header. Each
        // successful call adds a new token and leaves the earlier ones in the list.
        const token = `guest-${randomBytes(24).toString('base64url')}`;
        people.guestTokens.push({ token, user_id: guest.id });
        return new Reply(200, userRecord(world, guest), { 'x-guest-token': token });
      },
    }),
  ],
};
