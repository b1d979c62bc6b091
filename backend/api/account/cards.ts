/*
 * Lists, adds and removes the cards of a customer. Each country works with one provider, and
 * requests for another provider end as not found. Adding a card and removing one of oneclick run
 * as jobs: the checks before the job are answered at once, while its result is fetched separately.
 * With powertranz the job stores the card itself, but with oneclick it only records an inscription
 * that links a token to the user.
 */
import { randomBytes } from 'node:crypto';
import { cardForm, type SavedCard } from '../../../wire/users';
import { customer, registered } from '../../core/access';
import type { Area } from '../../core/area';
import { endpoint } from '../../core/endpoint';
import { found, notFound, refuse } from '../../core/refusal';
import { newId, type World } from '../../core/world';
import { countryFacts } from '../../data/countries';
import { describeCard, isAcceptedCard } from '../../rules/cards';
import { ownedBy, type User } from '../../state/people';

/** Adds a card at the end of the list, where the app looks for a new one. */
export function addCard({ people }: World, user: Pick<User, 'id'>, card: SavedCard) {
  people.cards.push({ ...card, user_id: user.id });
  return card;
}

type Provider = 'oneclick' | 'powertranz' | 'ingenico';

/**
 * The payment method webpay has its cards under the name oneclick; the other methods have the same
 * name as their provider.
 */
const providerOf = ({ country }: World): Provider => {
  const { onlineMethod } = countryFacts[country];
  return onlineMethod === 'webpay' ? 'oneclick' : onlineMethod;
};

function onlyWith(provider: Provider, world: World) {
  if (providerOf(world) !== provider) notFound(`${provider}: no cards of this provider in ${world.country}`);
}

/**
 * Checks the provider before the card, so even the user's own card isn't found through the path of
 * a provider that the country doesn't use.
 */
function ownCard(provider: Provider, world: World, user: User, id: number) {
  onlyWith(provider, world);
  return found(
    world.people.cards.find(card => card.id === id && card.user_id === user.id),
    'card',
  );
}

function removeCard({ people }: World, gone: SavedCard) {
  // Compares objects, not ids, so the argument has to be the stored card itself. A copy would
  // remove nothing.
  people.cards = people.cards.filter(card => card !== gone);
}

export const cardsArea: Area = {
  endpoints: [
    endpoint({
      method: 'GET',
      path: '/users/cards',
      access: customer,
      answer: ({ world, user }) => ownedBy(world.people.cards, user),
    }),
    endpoint({
      method: 'POST',
      path: '/users/cards/oneclick/init_inscription',
      access: registered,
      answer({ world, user, origin, job }) {
        onlyWith('oneclick', world);
        return job('users', () => {
          // Twelve random bytes become 24 hexadecimal digits, so the token has 28 characters with
          // its prefix.
          const token = `ins-${randomBytes(12).toString('hex')}`;
          world.people.inscriptions.push({ token, user_id: user.id });
          return { url_webpay: `${origin}/gateway/oneclick/inscription`, token };
        });
      },
    }),
    endpoint({
      method: 'DELETE',
      path: '/users/cards/oneclick/:id',
      access: registered,
      answer({ world, user, params, job }) {
        // Looks the card up outside the job, so that an unknown one is refused in the direct
        // answer.
        const card = ownCard('oneclick', world, user, params.id);
        return job('users', () => removeCard(world, card));
      },
    }),
    endpoint({
      method: 'POST',
      path: '/users/cards/powertranz',
      access: registered,
      body: cardForm,
      answer({ world, user, clock, job, body: { card } }) {
        onlyWith('powertranz', world);
        // The check is part of the job, so a refused card appears as a 422 in the job's result,
        // and nothing is stored.
        return job('users', () =>
          isAcceptedCard(card.card_number, card.expiry_date, clock.now())
            ? addCard(world, user, { id: newId(world), ...describeCard(card.card_number) })
            : refuse(422, 1060, 'POWERTRANZ_REQUEST_FAILED'),
        );
      },
    }),
    ...(['powertranz', 'ingenico'] as const).map(provider =>
      endpoint({
        method: 'DELETE',
        path: `/users/cards/${provider}/:id`,
        access: registered,
        // Unlike with oneclick, the card is removed immediately, without a job.
        answer: ({ world, user, params }) => removeCard(world, ownCard(provider, world, user, params.id)),
      }),
    ),
  ],
};
