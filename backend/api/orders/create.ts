import { type Cart, cart as cartSchema } from '../../../wire/carts';
import type { NewOrder } from '../../../wire/orders';
import { check } from '../../core/check';
import { found, refuseField } from '../../core/refusal';
import type { Scene } from '../../core/scene';
import { newId, type World } from '../../core/world';
import { requireAcceptable } from '../../rules/acceptance';
import { billOf } from '../../rules/bill';
import { orderLines } from '../../rules/orderLines';
import { localTime } from '../../rules/requestedTime';
import { wayOf } from '../../rules/way';
import type { Order } from '../../state/orders';
import type { User } from '../../state/people';
import { quote, termsFor } from '../carts/quote';
import { acceptOrder } from './acceptOrder';

type RequestedOrder = NewOrder['order'];

/** Returns the cart from which an order was made, so that the same rules apply. */
const cartOf = (request: RequestedOrder): Cart =>
  check(cartSchema, {
    store_id: request.store_id,
    dispatch_method: request.dispatch_method,
    coupon: request.coupon?.code,
    gift_card: request.gift_card_code,
    items: [
      ...request.items_attributes,
      ...request.offer_items_attributes,
      ...request.gift_card_items_attributes.map(({ name, amount, message, ...people }) => ({
        name,
        amount,
        message,
        buyer: { name: people.buyer_name, email: people.buyer_email },
        receiver: { name: people.receiver_name, email: people.receiver_email },
      })),
    ],
  });

function publicSpaceOf({ places }: World, { hotspot_id, dispatch_method }: RequestedOrder) {
  if (!hotspot_id) return undefined;
  const space = found(
    places.publicSpaces.find(({ id }) => id === hotspot_id),
    'public space',
  );
  const method = space.ziduruvar ? 'in_store' : 'kz_delivery';
  if (dispatch_method !== method) refuseField(`order.dispatch_method: ${space.name} is served by ${method}`);
  return space;
}

function requireOwnCompany({ people }: World, { company_id }: RequestedOrder, user: User) {
  if (company_id === undefined) return;
  found(
    people.companies.find(({ id, user_id }) => id === company_id && user_id === user.id),
    'company',
  );
}

const coordinate = (value: string | number | null | undefined) => (value == null ? null : Number(value));

/** Prices the cart again, and places the order. The total from the app is only compared with the result. */
export function createOrder(
  scene: Scene & { mark(text: string): void },
  user: User,
  { order: request, requested_time }: NewOrder,
): Order {
  const { world, clock } = scene;
  const now = clock.now();
  const cart = cartOf(request);
  const store = found(
    world.places.stores.find(({ id }) => id === request.store_id),
    'store',
  );
  const space = publicSpaceOf(world, request);
  const way = wayOf(cart, space);
  requireOwnCompany(world, request, user);

  const terms = termsFor(scene, cart, user);
  const priced = quote(scene, cart, user);
  requireAcceptable({
    cart,
    priced,
    terms,
    store,
    way,
    toPublicSpace: space !== undefined,
    paymentMethod: request.payment_method,
    requested: requested_time ? localTime(requested_time) : undefined,
    now,
  });
  const told = world.orders.lastTotals[user.id];
  if (told !== undefined && told !== priced.total) {
    scene.mark(`The order costs ${priced.total}, but the cart was last priced at ${told}`);
  }

  const bill = billOf(cart, priced, terms);
  const isPaidByCode = bill.total_price === 0 && (bill.coupon !== null || bill.gift_card !== null);
  const order: Order = {
    id: newId(world),
    status: 'pending_online_payment',
    way,
    counts_from: now.toISOString(),
    payment_status: isPaidByCode ? 'completed' : 'created',
    external_error: null,
    payment_method: request.payment_method,
    dispatch_method: request.dispatch_method,
    created_at: now.toISOString(),
    requested_time: requested_time ?? null,
    store_id: store.id,
    store_name: store.name,
    hotspot_id: space?.id ?? null,
    user_id: user.id,
    user_name: request.user_name,
    user_phone: request.user_phone,
    user_email: request.user_email,
    user_address: request.user_address ?? null,
    dispatch_note: request.dispatch_note ?? null,
    apartment_details: request.apartment_details ?? null,
    delivery_latitude: coordinate(request.delivery_latitude ?? space?.latitude),
    delivery_longitude: coordinate(request.delivery_longitude ?? space?.longitude),
    ...bill,
    tip: request.tip || null,
    platform: 'app',
    last_retry: null,
    invited_by: terms.coupon?.invitation ? terms.coupon.id : null,
    gift_card_senders: request.gift_card_items_attributes.map(({ buyer_name }) => buyer_name),
    ...orderLines(cart, priced, world.country),
  };
  world.orders.list.unshift(order);
  if (request.payment_method !== 'online' || isPaidByCode) acceptOrder(scene, order);
  return order;
}
