import { isOnline } from '@platform/connection';
import { writeQuery } from '@utils/urls';
import { Platform } from 'react-native';
import { fetchInTime } from './fetchInTime';
import { type ApiResponse, type Failure, problemOf, withBody } from './response';

export interface Request {
  method: string;
  /** The address in front of the path. A step can change it for a single request. */
  baseUrl: string;
  path: string;
  headers: Record<string, string>;
}

type Query = Readonly<Record<string, string | number | boolean | null | undefined>>;

interface Options {
  headers?: Readonly<Record<string, string>>;
  /** The limit for this request, in milliseconds. */
  timeout?: number;
  /**
   * Whether a successful answer may lack a body (`optional`), or its body doesn't matter (`unread`). By default a
   * missing body is a failure.
   */
  answer?: 'optional' | 'unread';
}

interface ClientOptions {
  baseUrl: string;
  /** The limit for each request, in milliseconds. */
  timeout: number;
  headers?: Readonly<Record<string, string>>;
}

type Step = (request: Request) => void;

/** Sends a request, perhaps more than once, and returns the answer that counts. */
type Sender = <Answer extends ApiResponse>(request: Request, send: () => Promise<Answer>) => Promise<Answer>;

type Monitor = (response: ApiResponse) => void;

const addressOf = ({ baseUrl, path }: Request, query?: Query) => {
  const address = `${baseUrl.replace(/\/$/, '')}/${path.replace(/^\//, '')}`;
  return [address, writeQuery(query)].filter(Boolean).join('?');
};

/** Parses the body of an answer. An empty one is valid. */
const read = (text: string): { data?: unknown; isReadable: boolean } => {
  if (text.trim() === '') return { isReadable: true };
  try {
    return { data: JSON.parse(text), isReadable: true };
  } catch {
    return { data: text, isReadable: false };
  }
};

/** Converts a body to JSON. Files are sent unchanged. */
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
 * Turns the browser's cache off. With it, a browser delays a request while an older one to the same address is
 * unanswered. Phones have no such cache, and the option would change the address there.
 */
const withoutCache: RequestInit = Platform.OS === 'web' ? { cache: 'no-store' } : {};

/** Converts an answer. The fields of its body aren't checked here: whoever reads them must do so. */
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
 * Creates the client of one backend. Its calls never throw, and return bodies unconverted. Each request first runs the
 * steps in turn, and is then handed to the sender, if there is one; its answer runs the monitors.
 */
export const createClient = ({ baseUrl, timeout, headers = {} }: ClientOptions) => {
  const defaultHeaders: Record<string, string> = { ...headers };
  const steps: Step[] = [];
  const monitors: Monitor[] = [];
  let sender: Sender = (_, send) => send();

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
    for (const step of steps) step(request);
    const response = await sender(request, () => exchange<Body>(request, body, query, options));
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
    /** Sets a header for all later requests. */
    setHeader: (name: string, value: string) => {
      defaultHeaders[name] = value;
    },
    /** Removes a header or, if a value is given, only the header with that value. */
    removeHeader: (name: string, value = defaultHeaders[name]) => {
      if (defaultHeaders[name] === value) delete defaultHeaders[name];
    },
    addStep: (step: Step) => steps.push(step),
    addMonitor: (monitor: Monitor) => monitors.push(monitor),
    setSender: (next: Sender) => {
      sender = next;
    },
  };
};
