/*
 * Turns a stored user into the record that the app receives, replacing the address id with the
 * address itself and adding the active company and the level.
 */
import type { UserRecord } from '../../../wire/users';
import type { World } from '../../core/world';
import { levelOf } from '../../rules/levels';
import { ownedBy, type User } from '../../state/people';

/**
 * Looks only among the user's own addresses, so an id that is unset or belongs to somebody else
 * gives null.
 */
function currentAddress({ people }: World, user: User): UserRecord['address'] {
  const current = ownedBy(people.addresses, user).find(address => address.id === user.address_id);
  if (!current) return null;
  // The app gets the address without its id.
  const { id, ...address } = current;
  return address;
}

export function userRecord(world: World, user: User): UserRecord {
  const { address_id, ...record } = user;
  return {
    ...record,
    address: currentAddress(world, user),
    company: ownedBy(world.people.companies, user).find(company => company.active) ?? null,
    loyalty_level: levelOf(user),
  };
}
