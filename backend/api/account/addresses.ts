/*
 * Lets customers list, add, change and delete their addresses, and keeps track of which one is
 * current. The current address is stored as an id on the user, not as a mark on the address, so
 * each change of the list has to keep that id valid. Adding or changing an address makes it
 * current.
 */
import type { z } from 'zod';
import { newAddress, type SavedAddress, savedAddress } from '../../../wire/users';
import { customer } from '../../core/access';
import type { Area } from '../../core/area';
import { endpoint } from '../../core/endpoint';
import { found, refuseField } from '../../core/refusal';
import { newId, type World } from '../../core/world';
import { ownedBy, type User, withoutOwner } from '../../state/people';

/** Adds an address, which then counts as the user's current one. */
export function addAddress(world: World, user: User, address: z.infer<typeof newAddress>): SavedAddress {
  // The stored entry is a separate copy with the owner's id, so the returned address doesn't
  // contain the owner.
  const added = { ...address, id: newId(world) };
  world.people.addresses.push({ ...added, user_id: user.id });
  user.address_id = added.id;
  return added;
}

/**
 * Another user's address counts as not found, just like an unknown id.
 */
const ownAddress = ({ people }: World, user: User, id: number) =>
  found(
    people.addresses.find(address => address.id === id && address.user_id === user.id),
    'address',
  );

export const addressesArea: Area = {
  endpoints: [
    endpoint({
      method: 'GET',
      path: '/addresses',
      access: customer,
      answer: ({ world, user }) => ownedBy(world.people.addresses, user),
    }),
    endpoint({
      method: 'POST',
      path: '/addresses',
      access: customer,
      body: newAddress,
      answer: ({ world, user, body }) => addAddress(world, user, body),
    }),
    endpoint({
      method: 'PATCH',
      path: '/addresses/:id',
      access: customer,
      body: savedAddress,
      answer({ world, user, params, body }) {
        // The ids must agree, because Object.assign below also copies the id of the body and would
        // otherwise renumber the address.
        if (body.id !== params.id) refuseField('id: not the id of the path');
        const address = ownAddress(world, user, params.id);
        Object.assign(address, body);
        user.address_id = address.id;
        return withoutOwner(address);
      },
    }),
    endpoint({
      method: 'DELETE',
      path: '/addresses/:id',
      access: customer,
      answer({ world, user, params }) {
        const gone = ownAddress(world, user, params.id);
        world.people.addresses = world.people.addresses.filter(address => address !== gone);
        // Only deleting the current address clears the id; no other address takes its place.
        if (user.address_id === gone.id) user.address_id = null;
      },
    }),
  ],
};
