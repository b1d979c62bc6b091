import { BUILD_COUNTRY } from '@constants/countries';
import { authService } from '@services/auth';

interface Fault {
  method: string;
  /** The path; a `*` stands for one of its parts. */
  path: string;
  times?: number;
  delay_ms?: number;
  answer?: { status: number; body?: unknown };
  job?: { after_ms: number };
}

/** The fields of an order that tests read or write. */
export interface KeptOrder {
  id: number;
  user_id: number;
  status: string;
  payment_status: string;
  payment_method: string;
  created_at: string;
  counts_from: string;
  total_price: number;
  tip: number | null;
  items: { quantity: number }[];
}

export interface KeptPayment {
  id: string;
  gateway: string;
  order_id: number;
  result?: string;
}

interface LocalBackend {
  app: { request: (url: string, init?: RequestInit) => Promise<Response> };
  backend: {
    reset: () => void;
    setClock: (change: { now: Date }) => void;
    faults: { add: (country: string, fault: Fault) => void; clear: (country: string) => void };
    /** Returns a country's records. */
    scene: (country: string) => {
      world: {
        lastId: number;
        orders: { list: KeptOrder[]; payments: KeptPayment[] };
        directory: { secret: string };
        people: { guestTokens: unknown[]; addresses: Readonly<Record<string, unknown>>[] };
      };
    };
  };
}

/**
 * Returns noon of the last Wednesday. Stores close at night, and some levels have free deliveries on certain days, so
 * tests need a fixed time.
 */
const wednesdayNoon = () => {
  const noon = new Date();
  const daysAgo = (noon.getDay() + 4) % 7;
  noon.setDate(noon.getDate() - daysAgo);
  noon.setHours(12, 0, 0, 0);
  return noon;
};

/** Returns the time that is this many hours after the backend's start. */
export const hoursLater = (hours: number) => {
  const time = wednesdayNoon();
  time.setUTCHours(time.getUTCHours() + hours);
  return time;
};

/** Starts the local backend in the test's own process. */
export const startBackend = () => {
  // The module is loaded by its name alone, because its types need those of Node, which the app doesn't have.
  const { createBackend } = jest.requireActual<{
    createBackend: (options: { jobDuration: number }) => LocalBackend;
  }>('../backend/server');
  const { app, backend } = createBackend({ jobDuration: 0 });
  /** Changes fields of a record: `change('stores/7', { open: false })`. */
  const change = async (record: string, fields: object) => {
    const answer = await app.request(`/control/data/${record}?country=${BUILD_COUNTRY}`, {
      method: 'PATCH',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(fields),
    });
    if (!answer.ok) throw new Error(`${record} can’t be changed: ${await answer.text()}`);
  };
  const reset = backend.reset.bind(backend);
  backend.reset = () => {
    reset();
    backend.setClock({ now: wednesdayNoon() });
  };
  backend.reset();
  return { app, backend, change };
};

/** Lets the local backend answer the app's requests, which `requests` lists. For use inside a test. */
export const answerFromNewBackend = () => {
  const { app, backend, change } = startBackend();
  const requests: Request[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    requests.push(new Request(String(input), init));
    return app.request(String(input), init);
  });
  return { app, backend, change, requests };
};

/** Lets the local backend answer the app's requests in all tests of a file. */
export const answerFromBackend = () => {
  // Answers arrive at any time, as on a phone. React would warn about each one that arrives outside `act`.
  beforeAll(() => {
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  });
  return answerFromNewBackend();
};

/** Stores the session of a customer on the device, as if the app had been closed while they were signed in. */
export const signInBefore = async (email: string) => {
  const answer = await authService.login({ email, password: 'Clave123!' });
  if (!answer.ok) throw new Error(`${email} can’t sign in`);
  await authService.enter(answer.data);
  return answer.data.tokens;
};
