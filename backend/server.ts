/*
 * Assembles the web application from the areas' endpoints, services and pages. A request first
 * passes the middleware, which leaves its findings in the context. For endpoints and services,
 * `visit` then bundles these with the state of the country and the caller's identity, and the
 * handler's answer is turned into a response. Errors thrown on the way end up in one place, where
 * they become refusals.
 */
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { areas } from './api';
import { control } from './control';
import { Backend } from './core/backend';
import { readBody } from './core/body';
import type { Visit } from './core/endpoint';
import { type Env, guard } from './core/guard';
import { checkPlatform, identify } from './core/identify';
import { asRefusal } from './core/refusal';
import { Reply, toResponse } from './core/reply';
import { guardVisits } from './pages/visits';

interface Options {
  webPort?: number;
  /** The duration of jobs in milliseconds. */
  jobDuration?: number;
}

/**
 * A browser withholds a cross-origin call if it carries a custom header that isn't listed here.
 */
const requestHeaders = [
  ...['accept', 'content-type', 'cache-control', 'authorization', 'x-job-authorization'],
  ...['x-platform', 'app-os', 'app-version', 'x-user-email', 'x-userid'],
  ...['x-amz-target', 'x-amz-user-agent', 'amz-sdk-invocation-id', 'amz-sdk-request'],
];

/** Creates the whole backend. `fetch` and `request` also work without a port. */
export function createBackend({ webPort = 4011, jobDuration = 100 }: Options = {}) {
  const backend = new Backend(areas, jobDuration);
  const app = new Hono<Env>({ strict: false });

  const places = ({ req }: Context<Env>) => {
    const { origin, protocol, hostname } = new URL(req.url);
    return { origin, webOrigin: `${protocol}//${hostname}:${webPort}` };
  };

  const visit = (c: Context<Env>): Visit => {
    const { country, entry, fault, body } = c.var;
    const { headers } = c.req.raw;
    const scene = backend.scene(country);
    const mark = (text: string) => entry.marks.push(text);
    return {
      ...scene,
      ...places(c),
      identity: identify(scene.world, headers, mark),
      params: c.req.param(),
      query: c.req.query(),
      body,
      headers,
      mark,
      // The caller gets a token at once with status 202, and the work goes on as a job.
      job: (queue, work) => new Reply(202, { token: backend.jobs.start(queue, work, fault?.job) }),
      jobs: backend.jobs,
    };
  };

  // This comes first, so that preflight requests are answered before the guard sees them.
  app.use(cors({ origin: '*', allowHeaders: requestHeaders, exposeHeaders: ['x-guest-token'], maxAge: 600 }));
  // Must run before the routes, because `visit` reads the country, log entry, fault and body from
  // the context.
  app.use(guard(backend));
  app.use('/gateway/*', guardVisits);
  app.route('/control', control(backend));

  for (const area of areas) {
    for (const { method, path, version, respond } of area.endpoints ?? []) {
      // Ids match digits only: "/orders/:id" becomes "/orders/:id{\d+}", so "/orders/last" isn't
      // taken for an order's id.
      const withIds = path.replace(/:\w+/g, name => `${name}{\\d+}`);
      app.on(method, `/:country/api/${version}${withIds}`, async c => {
        checkPlatform(c.req.raw.headers);
        return toResponse(await respond(visit(c)), places(c).origin);
      });
    }
    for (const { method, path, respond } of area.services ?? []) {
      app.on(method, `/:country${path}`, async c => {
        const answer = await respond(visit(c));
        return answer instanceof Reply ? toResponse(answer, places(c).origin) : answer;
      });
    }
    for (const { method, path, respond } of area.pages ?? []) {
      app.on(method, path, async c => {
        // A page has no country in its path as a rule of the router, so it gets `scene` as a
        // function and names the country itself.
        const answer = await respond({
          ...places(c),
          params: c.req.param(),
          query: c.req.query(),
          form: await readBody(c.req.raw),
          jobs: backend.jobs,
          scene: country => backend.scene(country),
        });
        return answer instanceof Response ? answer : c.html(answer);
      });
    }
  }

  app.notFound(c => {
    const message = `${c.req.method} ${c.req.path}: no such call`;
    c.var.entry?.marks.push(message);
    return toResponse(new Reply(404, { code: 1002, description: 'NOT_FOUND', message }), '');
  });

  app.onError((error, c) => {
    const refusal = asRefusal(error);
    const { status, record } = refusal;
    const { entry } = c.var;
    // The entry may be absent if the error came before it was created.
    if (entry) entry.status = status;
    if (status === 400 || status === 500) entry?.marks.push(String(record.message));
    return toResponse(refusal.toReply(), '');
  });

  return { app, backend };
}
