import { z } from 'zod';
import { check } from './check';
import type { Method, ParamName, Visit } from './endpoint';
import { Refusal } from './refusal';
import { Reply, toReply } from './reply';

interface ServiceCall<Path extends string, Query, Body>
  extends Omit<Visit, 'identity' | 'params' | 'query' | 'body'> {
  params: Record<ParamName<Path>, string>;
  query: Query;
  body: Body;
}

interface Declaration<Path extends string, Query extends z.ZodType, Body extends z.ZodType> {
  method: Method;
  /** Below `/{country}`. */
  path: Path;
  query?: Query;
  /** A form arrives as a record, `application/octet` as a `Uint8Array`. */
  body?: Body;
  /** How this service words a refusal; without it the chain's error record goes out. */
  problem?(message: string): unknown;
  /** Returns the body of a 200, a `Reply`, or a whole `Response`. */
  answer(call: ServiceCall<Path, z.output<Query>, z.output<Body>>): unknown;
}

export interface Service {
  method: Method;
  path: string;
  respond(visit: Visit): Promise<Reply | Response>;
}

/** A call of somebody else's service, which gets none of the chain's headers. */
export function service<
  const Path extends string,
  Query extends z.ZodType = z.ZodUnknown,
  Body extends z.ZodType = z.ZodUnknown,
>({ method, path, answer, problem, ...schemas }: Declaration<Path, Query, Body>): Service {
  const query = schemas.query ?? (z.unknown() as z.ZodType as Query);
  const body = schemas.body ?? (z.unknown() as z.ZodType as Body);
  return {
    method,
    path,
    async respond({ identity, ...visit }) {
      try {
        const answered = await answer({
          ...visit,
          params: visit.params as Record<ParamName<Path>, string>,
          query: check(query, visit.query),
          body: check(body, visit.body),
        });
        return answered instanceof Response ? answered : toReply(answered);
      } catch (error) {
        if (!problem || !(error instanceof Refusal)) throw error;
        if (error.status === 400) visit.mark(String(error.record.message));
        return new Reply(error.status, problem(String(error.record.message)));
      }
    },
  };
}
