import { isOnline } from '@platform/connection';
import { writeQuery } from '@utils/urls';
import { Platform } from 'react-native';
import { fetchInTime } from './fetchInTime';
import { type ApiResponse, type Failure, problemOf, withBody } from './response';

export interface Request {
  method: string;
  /** The address that the path is joined to; a step may choose another for this one request. */
  baseUrl: string;
  path: string;
  headers: Record<string, string>;
}

type Query = Readonly<Record<string, string | number | boolean | null | undefined>>;

interface Options {
  headers?: Readonly<Record<string, string>>;
  /** For this request, in milliseconds. */
  timeout?: number;
  /** A success needs the body that was asked for, unless it may come without one, or nobody reads it. */
  answer?: 'optional' | 'unread';
}

interface ClientOptions {
  baseUrl: string;
  /** In milliseconds. */
  timeout: number;
  headers?: Readonly<Record<string, string>>;
}

type Step = (request: Request) => void | Promise<void>;
type Monitor = (response: ApiResponse) => void;

const addressOf = ({ baseUrl, path }: Request, query?: Query) => {
  const address = `${baseUrl.replace(/\/$/, '')}/${path.replace(/^\//, '')}`;
  return [address, writeQuery(query)].filter(Boolean).join('?');
};

/** The body, and whether it is JSON, or nothing at all. */
const read = (text: string): { data?: unknown; isReadable: boolean } => {
  if (text.trim() === '') return { isReadable: true };
  try {
    return { data: JSON.parse(text), isReadable: true };
  } catch {
    return { data: text, isReadable: false };
  }
};

/** A file goes as it is. */
const bodyOf = (body: unknown) =>
  body === undefined || body instanceof Uint8Array ? (body as BodyInit | undefined) : JSON.stringify(body);

const headersOf = (response: Response) => {
  const headers: Record<string, string> = {};
  response.headers.forEach((value, name) => {
    headers[name.toLowerCase()] = value;
  });
  return headers;
};

/**
 * Browsers hold a request back as long as an older one to the same address hangs, for the sake of their cache. Phones
 * have none, and there this would change the address.
 */
const withoutCache: RequestInit = Platform.OS === 'web' ? { cache: 'no-store' } : {};

/** That a body has the fields that were asked for is taken on trust; whoever reads them finds out. */
const answered = async <Body>(response: Response, wanted: Options['answer']): Promise<ApiResponse<Body>> => {
  const answer = { status: response.status, headers: headersOf(response) };
  if (response.ok && wanted === 'unread') return { ok: true, ...answer, data: undefined as Body };
  const { data, isReadable } = read(await response.text());
  if (!response.ok) return { ok: false, ...answer, data, problem: problemOf(response.status, data) };
  if (!isReadable) return { ok: false, ...answer, data, problem: 'UNREADABLE_ANSWER' };
  const success = { ok: true, ...answer, data: data as Body } as const;
  return wanted === 'optional' ? success : withBody<Body>(success);
};

const unanswered = async (): Promise<Failure> => ({
  ok: false,
  problem: (await isOnline()) ? 'CONNECTION_ERROR' : 'NETWORK_ERROR',
});

/**
 * The calls of one backend. Each resolves whatever happens, with bodies and answers unconverted. Before a
 * request its steps run, one after the other; after its answer, the monitors.
 */
export const createClient = ({ baseUrl, timeout, headers = {} }: ClientOptions) => {
  const defaultHeaders: Record<string, string> = { ...headers };
  const steps: Step[] = [];
  const monitors: Monitor[] = [];

  const exchange = async <Body>(
    request: Request,
    body: unknown,
    query?: Query,
    options: Options = {},
  ): Promise<ApiResponse<Body>> => {
    const { method, headers } = request;
    try {
      const answer = await fetchInTime(
        options.timeout ?? timeout,
        addressOf(request, query),
        { ...withoutCache, method, headers, body: bodyOf(body) },
        response => answered<Body>(response, options.answer),
      );
      return answer ?? { ok: false, problem: 'TIMEOUT_ERROR' };
    } catch {
      return unanswered();
    }
  };

  const send = async <Body>(
    method: string,
    path: string,
    { body, query, options }: { body?: unknown; query?: Query; options?: Options },
  ) => {
    const json: Record<string, string> = body === undefined ? {} : { 'Content-Type': 'application/json' };
    const request = {
      method,
      baseUrl,
      path,
      headers: { Accept: 'application/json', ...json, ...defaultHeaders, ...options?.headers },
    };
    for (const step of steps) {
      const ready = step(request);
      // Whoever signs out right after the call is still there when the session is checked.
      if (ready) await ready;
    }
    const response = await exchange<Body>(request, body, query, options);
    for (const monitor of monitors) monitor(response);
    return response;
  };

  return {
    get: <Body = unknown>(path: string, query?: Query, options?: Options) =>
      send<Body>('GET', path, { query, options }),
    delete: <Body = unknown>(path: string, query?: Query, options?: Options) =>
      send<Body>('DELETE', path, { query, options }),
    post: <Body = unknown>(path: string, body?: unknown, options?: Options) =>
      send<Body>('POST', path, { body, options }),
    put: <Body = unknown>(path: string, body?: unknown, options?: Options) =>
      send<Body>('PUT', path, { body, options }),
    patch: <Body = unknown>(path: string, body?: unknown, options?: Options) =>
      send<Body>('PATCH', path, { body, options }),
    /** For every later request, until it is removed. */
    setHeader: (name: string, value: string) => {
      defaultHeaders[name] = value;
    },
    removeHeader: (name: string) => {
      delete defaultHeaders[name];
    },
    addStep: (step: Step) => steps.push(step),
    addMonitor: (monitor: Monitor) => monitors.push(monitor),
  };
};
