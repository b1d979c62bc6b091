/*
 * Wraps the handling of each call that belongs to a country. It takes a matching fault, logs the
 * call and reads its body, then either plays the fault or lets the handler run, and at last notes
 * the status. Later handlers get the country, log entry, fault and body from the context
 * variables.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import { type Country, countries } from '../../wire/sets';
import type { Backend } from './backend';
import { readBody } from './body';
import type { Fault } from './faults';
import { type LogEntry, safeHeaders, withoutSecrets } from './log';
import { Reply, toResponse } from './reply';

export interface Env {
  Bindings: Partial<HttpBindings>;
  Variables: {
    country: Country;
    entry: LogEntry;
    fault: Fault | undefined;
    body: unknown;
  };
}

/** The call's path as faults and log know it: without country and version. */
function callPath(pathname: string, headers: Headers) {
  // `/xx/api/v1/orders/7` becomes `/orders/7`.
  const path = pathname.replace(/^\/\w+(\/api\/v\d)?/, '');
  // Calls with this header are told apart by its last dotted part: `Some.Name` gives
  // `/directory/Name`.
  const operation = headers.get('x-amz-target')?.split('.').at(-1);
  return operation ? `/directory/${operation}` : path;
}

function newEntry({ req }: Context<Env>, country: Country): LogEntry {
  return {
    country,
    time: new Date().toISOString(),
    method: req.method,
    path: callPath(req.path, req.raw.headers),
    query: req.query(),
    headers: safeHeaders(req.header()),
    body: undefined,
    status: null,
    marks: [],
  };
}

/** Runs before each call of a country. It logs the call, and applies requested faults. */
export const guard = (backend: Backend) =>
  createMiddleware<Env>(async (c, next) => {
    const country = countries.find(one => c.req.path.startsWith(`/${one}/`));
    if (!country) return next();

    const entry = newEntry(c, country);
    const fault = backend.faults.take(country, entry.method, entry.path);
    // The log holds this same object, so the body, marks and status set later appear in it. Adding
    // it before the body is read also keeps calls whose body is refused.
    backend.log.add(entry);
    c.set('country', country);
    c.set('entry', entry);
    c.set('fault', fault);
    // A request's body stream can be read only once, so handlers must use the variable.
    const body = await readBody(c.req.raw);
    c.set('body', body);
    entry.body = body instanceof Uint8Array ? `${body.length} bytes` : withoutSecrets(body);

    if (fault?.delay_ms) await wait(fault.delay_ms);
    // This promise never settles, so the entry's status stays null.
    if (fault?.hang) await new Promise(() => {});
    if (fault?.drop) {
      c.env.outgoing?.destroy();
      c.res = new Response(null, { status: 502 });
      return;
    }
    // A prepared answer skips the handler, so the call itself changes no records.
    if (fault?.answer) c.res = toResponse(new Reply(fault.answer.status, fault.answer.body), '');
    else {
      backend.tick(country);
      await next();
    }
    entry.status = c.res.status;
  });
