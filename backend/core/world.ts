import { peopleOf } from '../data/people';
import { settingsOf } from '../data/settings';
import type { Country } from '../schemas/sets';
import { createDirectory } from '../state/directory';
import { createMail } from '../state/mail';

/** All that one country's backend remembers: plain data, so that it can be saved as it stands. */
export function createWorld(country: Country, now: Date) {
  return {
    country,
    /** The id last given to a new record. Sample data stay below. */
    lastId: 100_000,
    settings: settingsOf(country),
    people: peopleOf(country, now),
    directory: createDirectory(country),
    mail: createMail(),
  };
}

export type World = ReturnType<typeof createWorld>;

export function newId(world: World) {
  world.lastId += 1;
  return world.lastId;
}
