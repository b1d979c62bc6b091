import { authService } from '@services/auth';

interface Fault {
  method: string;
  /** `*` stands for one part of it. */
  path: string;
  times?: number;
  delay_ms?: number;
  answer?: { status: number; body?: unknown };
  job?: { after_ms: number };
}

/** What tests read or write of an order. */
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
    /** What a country's backend remembers. */
    scene: (country: string) => {
      world: {
        lastId: number;
        orders: { list: KeptOrder[]; payments: KeptPayment[] };
      };
    };
  };
}

/** Stores close for the night, and on some days a level has its food brought for nothing: tests would fail by the hour. */
const wednesdayNoon = () => {
  const noon = new Date();
  const daysAgo = (noon.getDay() + 4) % 7;
  noon.setDate(noon.getDate() - daysAgo);
  noon.setHours(12, 0, 0, 0);
  return noon;
};

/** So many hours after the moment at which the backend starts. */
export const hoursLater = (hours: number) => {
  const time = wednesdayNoon();
  time.setUTCHours(time.getUTCHours() + hours);
  return time;
};

/** The local backend, in this very process. */
export const startBackend = () => {
  // By its name only: the backend's types are those of Node, which the app doesn't have.
  const { createBackend } = jest.requireActual<{
    createBackend: (options: { jobDuration: number }) => LocalBackend;
  }>('../backend/server');
  const { app, backend } = createBackend({ jobDuration: 0 });
  const reset = backend.reset.bind(backend);
  backend.reset = () => {
    reset();
    backend.setClock({ now: wednesdayNoon() });
  };
  backend.reset();
  return { app, backend };
};

/** Lets the local backend answer the app's requests, which `requests` lists. For use inside a test. */
export const answerFromNewBackend = () => {
  const { app, backend } = startBackend();
  const requests: Request[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    requests.push(new Request(String(input), init));
    return app.request(String(input), init);
  });
  return { app, backend, requests };
};

/** Lets the local backend answer the app's requests in all tests of a file. */
export const answerFromBackend = () => {
  // Answers arrive at any time, as on a phone. React would warn about each one that arrives outside `act`.
  beforeAll(() => {
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  });
  return answerFromNewBackend();
};

/** Leaves the device as a customer does who was signed in when the app was closed. */
export const signInBefore = async (email: string) => {
  const answer = await authService.login({ email, password: 'Clave123!' });
  if (!answer.ok) throw new Error(`${email} can’t sign in`);
  await authService.enter(answer.data);
  return answer.data.tokens;
};
