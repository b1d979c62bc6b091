import type { Country } from '../../wire/sets';
import { ordersOf } from '../data/orders';
import { peopleOf } from '../data/people';
import { remoteConfigOf } from '../data/remoteConfig';
import { settingsOf } from '../data/settings';
import { createCatalogue } from '../state/catalogue';
import { createCodes } from '../state/codes';
import { createDirectory } from '../state/directory';
import { createHelp } from '../state/help';
import { createMail } from '../state/mail';
import { createStores } from '../state/stores';

export const LAST_SAMPLE_ID = 100_000;

/** Creates everything that a country's backend stores. It is plain data, so that it can be saved. */
export function createWorld(country: Country, now: Date) {
  return {
    country,
    /** The id last given to a new record. */
    lastId: LAST_SAMPLE_ID,
    settings: settingsOf(country),
    remoteConfig: remoteConfigOf(country),
    people: peopleOf(country, now),
    directory: createDirectory(country),
    mail: createMail(),
    help: createHelp(),
    catalogue: createCatalogue(country),
    places: createStores(country),
    codes: createCodes(country, now),
    orders: ordersOf(country, now),
  };
}

export type World = ReturnType<typeof createWorld>;

export function newId(world: World) {
  world.lastId += 1;
  return world.lastId;
}
