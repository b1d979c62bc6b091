/*
 * Manages the companies of a customer and keeps at most one of them active when a company is added
 * or changed. Both requests first check that the country accepts the type of identification
 * number, then store the data, and finally take the active mark from the customer's other
 * companies if the stored one has it.
 */
import { z } from 'zod';
import { type Company, company, newCompany } from '../../../wire/users';
import { customer } from '../../core/access';
import type { Area } from '../../core/area';
import { endpoint } from '../../core/endpoint';
import { found, refuseField } from '../../core/refusal';
import { newId, type World } from '../../core/world';
import { companyNumbers } from '../../data/customers';
import { ownedBy, type User } from '../../state/people';

const ownCompany = ({ people }: World, user: User, id: number) =>
  found(
    people.companies.find(one => one.id === id && one.user_id === user.id),
    'company',
  );

function checkNumber({ country }: World, { identification_type }: z.infer<typeof newCompany>) {
  // A country without an entry gets an empty list, so every type is refused there and the message
  // says '(none here)'.
  const types = companyNumbers[country]?.types ?? [];
  if (!types.includes(identification_type)) {
    refuseField(`company.identification_type: expected one of ${types.join(', ') || '(none here)'}`);
  }
}

/** Makes a company the customer's main one, and no other. */
function makePrincipal({ people }: World, user: User, { id }: Company) {
  // Sets the mark of each of the user's companies, but leaves other users' companies alone. The
  // company has to be in the list already.
  for (const one of people.companies) if (one.user_id === user.id) one.active = one.id === id;
}

export const companiesArea: Area = {
  endpoints: [
    endpoint({
      method: 'GET',
      path: '/users/companies',
      access: customer,
      answer: ({ world, user }) => ownedBy(world.people.companies, user),
    }),
    endpoint({
      method: 'POST',
      path: '/users/companies',
      access: customer,
      body: z.strictObject({ company: newCompany }),
      answer({ world, user, body }) {
        checkNumber(world, body.company);
        // The order matters: a missing active becomes false, while the new id and the owner come
        // last, so the body can't replace them.
        const added = { active: false, ...body.company, id: newId(world), user_id: user.id };
        world.people.companies.push(added);
        if (added.active) makePrincipal(world, user, added);
        return {};
      },
    }),
    endpoint({
      method: 'PATCH',
      path: '/users/companies/:id',
      access: customer,
      body: z.strictObject({ company }),
      answer({ world, user, params, body }) {
        if (body.company.id !== params.id) refuseField('company.id: not the id of the path');
        checkNumber(world, body.company);
        const changed = Object.assign(ownCompany(world, user, params.id), body.company);
        // Marking the main company as inactive doesn't promote another one, so a customer can be
        // left without a main company. The same holds after deleting it.
        if (changed.active) makePrincipal(world, user, changed);
        return {};
      },
    }),
    endpoint({
      method: 'DELETE',
      path: '/users/companies/:id',
      access: customer,
      answer({ world, user, params }) {
        const gone = ownCompany(world, user, params.id);
        world.people.companies = world.people.companies.filter(one => one !== gone);
      },
    }),
  ],
};
