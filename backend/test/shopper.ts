import { z } from 'zod';
import type { OrderRecord } from '../../wire/orders';
import type { Country } from '../../wire/sets';
import { startBackend } from './client';

const lunch = new Date(2024, 4, 3, 13, 10);

export const pepperoni = { menuable_type: 'PizzaVariant', menuable_id: 1203, quantity: 1 };
export const cola = { menuable_type: 'ComplementVariant', menuable_id: 6102, quantity: 1 };

/** Signs in a customer who can order from store 7, on a Friday at lunchtime. */
export async function startShopping(email = 'ana@mail.com', country: Country = 'cl') {
  const started = startBackend();
  const { backend, signIn } = started;
  backend.clock.set({ now: lunch });
  const me = () => {
    const user = backend.scene(country).world.people.users.find(one => one.email === email);
    if (!user) throw new Error(`No customer ${email}`);
    return user;
  };
  const headers = { ...(await signIn(email, { country })), 'x-userid': me().external_id };

  const call = (method: string, path: string, body?: unknown) =>
    started.call(method, path, body, { country, headers });

  /** Waits for a job, and returns its result. */
  async function result(token: string): Promise<{ status: number; body: unknown }> {
    const answer = await started.call('GET', '/orders_job', undefined, {
      country,
      headers: { 'x-job-authorization': token },
    });
    if (answer.status !== 204) return answer;
    await new Promise(resolve => setTimeout(resolve, 1));
    return result(token);
  }

  async function work(method: string, path: string, body?: unknown) {
    const answer = await call(method, path, body);
    return answer.status === 202 ? result(z.object({ token: z.string() }).parse(answer.body).token) : answer;
  }

  const order = (lines: object[], orderFields: object = {}, requested_time?: string) =>
    work('POST', '/orders', {
      order: {
        user_phone: '+56912345678',
        user_email: email,
        user_name: 'Ana',
        user_address: 'Av. Principal 100',
        dispatch_method: 'kz_delivery',
        dispatch_note: null,
        apartment_details: null,
        delivery_latitude: -33.43,
        delivery_longitude: '-70.64',
        store_id: 7,
        hotspot_id: null,
        payment_method: 'cash',
        tip: false,
        items_attributes: lines,
        offer_items_attributes: [],
        gift_card_items_attributes: [],
        ...orderFields,
      },
      requested_time,
    });

  return {
    ...started,
    call,
    work,
    result,
    order,
    /** Places an order, and fails if it is refused. */
    async placeOrder(...wanted: Parameters<typeof order>) {
      const { status, body } = await order(...wanted);
      if (status !== 200) throw new Error(JSON.stringify(body));
      return body as OrderRecord;
    },
    /** Sets the clock to this many seconds after the start of lunch. */
    setClock: (seconds: number) =>
      backend.clock.set({ now: new Date(lunch.getTime() + seconds * 1000), speed: 0.001 }),
    get: async (path: string) => (await call('GET', path)).body,
    me,
  };
}
