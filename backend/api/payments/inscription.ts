import { z } from 'zod';
import { type Page, type PageVisit, page } from '../../core/page';
import { found } from '../../core/refusal';
import { newId } from '../../core/world';
import { cardInscriptionPage } from '../../pages/cardInscription';
import { describeCard } from '../../rules/cards';
import { addCard } from '../account/cards';

const form = z.discriminatedUnion('end', [
  z.object({ end: z.literal('saved'), card_number: z.string().regex(/^\d{12,19}$/) }),
  z.object({ end: z.enum(['invalid', 'given_up']) }),
]);

/** Finds the customer whom this token belongs to. Only Chile saves cards in this way. */
function visitOf({ scene }: Pick<PageVisit, 'scene'>, token: string) {
  const { world } = scene('cl');
  const inscription = found(
    world.people.inscriptions.find(one => one.token === token),
    'inscription',
  );
  const user = found(
    world.people.users.find(({ id }) => id === inscription.user_id),
    'customer',
  );
  return { world, user, inscription };
}

/** The answer of each button to the app. The app only explains a message that contains "invalid". */
const answers = {
  saved: { error: 'false' },
  invalid: { error: 'true', message: 'invalid card' },
  given_up: { error: 'true', message: 'cancelled' },
};

/**
 * The pages on which a customer saves a card. The app hides every page with "inscription" in its address, so the form
 * has another one.
 */
export const inscriptionPages: readonly Page[] = [
  page({
    method: 'GET',
    path: '/gateway/oneclick/inscription',
    answer({ query, origin, ...call }) {
      const { inscription } = visitOf(call, query.TBK_TOKEN ?? '');
      return Response.redirect(`${origin}/gateway/oneclick/card/${inscription.token}`, 303);
    },
  }),
  page({
    method: 'GET',
    path: '/gateway/oneclick/card/:inscription',
    answer: ({ params, ...call }) =>
      cardInscriptionPage({
        name: visitOf(call, params.inscription).user.name,
        action: `/gateway/oneclick/card/${params.inscription}/end`,
      }),
  }),
  page({
    method: 'POST',
    path: '/gateway/oneclick/card/:inscription/end',
    form,
    answer({ params, form: sent, webOrigin, ...call }) {
      const { world, user, inscription } = visitOf(call, params.inscription);
      world.people.inscriptions = world.people.inscriptions.filter(one => one !== inscription);
      if (sent.end === 'saved') addCard(world, user, { id: newId(world), ...describeCard(sent.card_number) });
      const query = new URLSearchParams(answers[sent.end]).toString().replaceAll('+', '%20');
      return Response.redirect(`${webOrigin}/oneclick?${query}`, 303);
    },
  }),
];
