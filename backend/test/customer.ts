import { z } from 'zod';
import type { Country } from '../../wire/sets';

const job = z.object({ token: z.string() });

/** A customer whose app calls a running backend. */
export function newCustomer(origin: string, country: Country) {
  const headers: Record<string, string> = {
    'x-platform': 'app',
    'app-os': 'android',
    'app-version': '5.9.0',
  };

  async function request(method: string, url: string, body?: unknown, extra: Record<string, string> = {}) {
    const response = await fetch(`${origin}${url}`, {
      method,
      headers: { 'content-type': 'application/json', ...extra },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    const answer: unknown = text ? JSON.parse(text) : undefined;
    if (!response.ok) throw new Error(`${method} ${url}: ${response.status} ${text}`);
    return { status: response.status, answer };
  }

  /** Calls the chain's backend. Two calls have a `version` "v2". */
  async function call<S extends z.ZodType>(
    schema: S,
    method: string,
    path: string,
    body?: unknown,
    version = 'v1',
  ) {
    const { answer } = await request(method, `/${country}/api/${version}${path}`, body, headers);
    return schema.parse(answer);
  }

  async function directory<S extends z.ZodType>(schema: S, operation: string, body: object) {
    const target = { 'x-amz-target': `AWSCognitoIdentityProviderService.${operation}` };
    const input = { ClientId: `crustova-${country}`, ...body };
    return schema.parse((await request('POST', `/${country}/directory/`, input, target)).answer);
  }

  /** Waits for a job, and returns its result. */
  async function result<S extends z.ZodType>(schema: S, token: string): Promise<z.output<S>> {
    const path = `/${country}/api/v1/orders_job`;
    const { status, answer } = await request('GET', path, undefined, {
      ...headers,
      'x-job-authorization': token,
    });
    if (status !== 204) return schema.parse(answer);
    await new Promise(resolve => setTimeout(resolve, 50));
    return result(schema, token);
  }

  return {
    country,
    headers,
    call,
    directory,
    /** Calls one of the outside services. */
    service: async <S extends z.ZodType>(schema: S, path: string) =>
      schema.parse((await request('GET', `/${country}${path}`)).answer),
    result,
    control: async (method: string, path: string, body?: object) =>
      (await request(method, `/control${path}${path.includes('?') ? '&' : '?'}country=${country}`, body))
        .answer,
    /** Starts a job, and waits for its result. */
    async work<S extends z.ZodType>(schema: S, path: string, body?: unknown, version = 'v1') {
      return result(schema, (await call(job, 'POST', path, body, version)).token);
    },
  };
}
