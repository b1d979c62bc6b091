import { z } from 'zod';
import type { Access, Identity } from './access';
import { check } from './check';
import type { JobQueue, Jobs } from './jobs';
import { type Reply, toReply } from './reply';
import type { Scene } from './scene';

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export type ParamName<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParamName<`/${Rest}`>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;

/** What the server knows about a request before its endpoint runs. */
export interface Visit extends Scene {
  identity: Identity;
  params: Record<string, string>;
  query: Record<string, string>;
  body: unknown;
  headers: Headers;
  /** The address under which the sender reaches this backend, and that of its second port: `http://localhost:4010`. */
  origin: string;
  webOrigin: string;
  /** Adds a remark to the request in the log. */
  mark(text: string): void;
  /** Answers 202 with a job token; `work` runs later, and what it returns or refuses is the job's result. */
  job(queue: JobQueue, work: () => unknown): Reply;
  jobs: Jobs;
}

interface Call<Path extends string, U, Query, Body>
  extends Omit<Visit, 'identity' | 'params' | 'query' | 'body'> {
  user: U;
  /** The ids in the path. */
  params: Record<ParamName<Path>, number>;
  query: Query;
  body: Body;
}

interface Declaration<Path extends string, U, Query extends z.ZodType, Body extends z.ZodType> {
  method: Method;
  /** Below `/{country}/api/v1`; each `:name` is a numeric id. */
  path: Path;
  version?: 'v1' | 'v2';
  access: Access<U>;
  query?: Query;
  body?: Body;
  /** Returns the body of a 200, nothing for a 204, or a `Reply`; throws a refusal. */
  answer(call: Call<Path, U, z.output<Query>, z.output<Body>>): unknown;
}

export interface Endpoint {
  method: Method;
  path: string;
  version: 'v1' | 'v2';
  respond(visit: Visit): Promise<Reply>;
}

const noQuery = z.strictObject({});
const noBody = z.union([z.undefined(), z.null(), z.strictObject({})]);

/** A call of the chain's backend. */
export function endpoint<
  const Path extends string,
  U,
  Query extends z.ZodType = typeof noQuery,
  Body extends z.ZodType = typeof noBody,
>(declaration: Declaration<Path, U, Query, Body>): Endpoint {
  const { method, path, version = 'v1', access, answer } = declaration;
  const query = declaration.query ?? (noQuery as z.ZodType as Query);
  const body = declaration.body ?? (noBody as z.ZodType as Body);
  return {
    method,
    path,
    version,
    async respond({ identity, ...visit }) {
      const user = access(identity, visit.mark);
      const ids = Object.entries(visit.params).map(([name, value]) => [name, Number(value)]);
      const call = {
        ...visit,
        user,
        params: Object.fromEntries(ids) as Record<ParamName<Path>, number>,
        query: check(query, visit.query),
        body: check(body, visit.body),
      };
      return toReply(await answer(call));
    },
  };
}
