/*
 * Answers where a customer can order: the stores by distance, the store that delivers to an
 * address, one store by id, and the pick-up places around a position. Records come from
 * `world.places`; `nearest` narrows them by position and, where a reach is passed, by distance.
 * `storeAt` then turns a record into the answer for the moment of the backend's own clock, so a
 * changed clock reaches these answers too. The same records can be edited through the `stores`
 * changeable at the end.
 */
import { z } from 'zod';
import { type DispatchMethod, paymentMethods } from '../../wire/sets';
import { addressedPosition, type PublicSpace, position, type Store, storeQuery } from '../../wire/stores';
import { open } from '../core/access';
import { type Area, changeable } from '../core/area';
import { endpoint } from '../core/endpoint';
import { found, refuse } from '../core/refusal';
import type { StoreRecord } from '../data/stores';
import { nearest } from '../rules/distance';
import { storeAt } from '../rules/stores';

/** The maximum distance of a delivery in kilometres. */
const DELIVERY_REACH = 2.5;
/**
 * Also in kilometres. It limits both the stores and the public spaces of `/pickup_places/near_me`.
 */
const PICK_UP_REACH = 12;

/**
 * Takes the method first so that the result fits straight into `filter`. Only a missing entry in
 * `hours` rules a store out; an entry that is present but holds no hours still counts.
 */
const serves = (method: DispatchMethod) => (store: StoreRecord) => store.hours[method] !== undefined;

/** Returns a store with the hours of one dispatch method. The app doesn't filter them itself. */
function storeServing(method: DispatchMethod, record: StoreRecord, now: Date): Store {
  // The method goes in twice: `storeAt` gets it for its own answer, and the filter then drops the
  // hours of the other methods.
  const store = storeAt(record, now, method);
  return { ...store, business_hours: store.business_hours.filter(one => one.dispatch_method === method) };
}

/**
 * Waiting times are whole numbers from 0 up. `payment_methods` may name just some of the methods,
 * but a key outside `paymentMethods` is refused.
 */
const changeableStore = z.object({
  name: z.string(),
  phone: z.string(),
  open: z.boolean().optional(),
  delivery_open: z.boolean().optional(),
  pick_up_open: z.boolean().optional(),
  delivery_wait_time: z.int().nonnegative(),
  pick_up_wait_time: z.int().nonnegative(),
  future_orders_enabled: z.boolean(),
  order_method: z.enum(['both', 'neither', 'kz_delivery', 'in_store']),
  external_delivery: z.boolean(),
  external_delivery_company: z.enum(['deelivers', 'pidepaya', 'pedidos_ya', 'two_go']),
  payment_methods: z.partialRecord(z.enum(paymentMethods), z.boolean()),
});

export const storesArea: Area = {
  endpoints: [
    endpoint({
      method: 'GET',
      path: '/stores',
      access: open,
      query: position,
      answer: ({ world, clock, query }) => ({
        page: nearest(world.places.stores, query).map(store => storeAt(store, clock.now())),
      }),
    }),
    endpoint({
      method: 'GET',
      path: '/stores/delivery',
      access: open,
      query: addressedPosition,
      answer({ world, clock, query }) {
        // The filter has to run before the first result is taken; otherwise a closer store without
        // delivery hours would hide one that delivers. A store 3 km away is beyond the reach of
        // 2.5, and with nothing left `store` is undefined and the 422 follows.
        const [store] = nearest(world.places.stores.filter(serves('kz_delivery')), query, DELIVERY_REACH);
        return store
          ? storeServing('kz_delivery', store, clock.now())
          : refuse(422, 1005, 'EXCLUSION_DELIVERY_ZONE', { message: 'No store delivers there' });
      },
    }),
    endpoint({
      method: 'GET',
      path: '/stores/:id',
      access: open,
      query: storeQuery,
      answer({ world, clock, params, query }) {
        const store = found(
          world.places.stores.find(({ id }) => id === params.id),
          'store',
        );
        // The method comes from the query, and the hours of the other methods stay in the answer,
        // unlike with `storeServing`.
        return storeAt(store, clock.now(), query.dispatch_method);
      },
    }),
    endpoint({
      method: 'GET',
      path: '/pickup_places/near_me',
      access: open,
      query: position,
      answer({ world, clock, query }) {
        const { stores, publicSpaces } = world.places;
        // `store_ids` is taken out of the record here so that the spread below doesn't send it;
        // `stores` takes its place.
        const spaces = nearest(publicSpaces, query, PICK_UP_REACH).map(
          ({ store_ids, ...space }): PublicSpace => {
            const type = space.ziduruvar ? 'ziduruvar' : 'hotspot';
            // Keeps the order of `store_ids` and skips ids without a store: with [3, 99] and no
            // store 99, one store is listed. A space without `store_ids` gets `stores` undefined,
            // not an empty list.
            return {
              ...space,
              stores: store_ids?.flatMap(wanted =>
                stores.filter(({ id }) => id === wanted).map(store => storeAt(store, clock.now(), type)),
              ),
            };
          },
        );
        return {
          pickup_stores: nearest(stores.filter(serves('in_store')), query, PICK_UP_REACH).map(store =>
            storeServing('in_store', store, clock.now()),
          ),
          public_spaces: spaces,
        };
      },
    }),
  ],
  changeables: [
    changeable('stores', changeableStore, ({ world }, id) =>
      world.places.stores.find(store => store.id === id),
    ),
  ],
};
