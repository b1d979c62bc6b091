/*
 * Sets up the routes of the control API, which steer the local backend while the app runs against
 * it. GET and DELETE routes take the country from the query; those with a body go through
 * `readChange`, which also takes it out of the body before a schema checks the rest. Most routes
 * then work on the country's scene or list, while the clock, the reset and opened links concern
 * the whole backend.
 */
import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import { z } from 'zod';
import { pushMessage } from '../../wire/push';
import type { Backend } from '../core/backend';
import { check } from '../core/check';
import { fault } from '../core/faults';
import { found, notFound, refuseField } from '../core/refusal';
import { countryInQuery, readChange } from './country';
import { controlPage } from './page';

/**
 * `now` has three cases: a date-time with an offset sets the time, null asks for real time, and
 * leaving it out says nothing about the time. The speed must be above 0.
 */
const clockChange = z.strictObject({
  now: z.iso
    .datetime({ offset: true })
    .transform(text => new Date(text))
    .nullable()
    .optional(),
  speed: z.number().positive().optional(),
});

const report = z.strictObject({
  service: z.string(),
  name: z.string(),
  data: z.unknown().optional(),
});

/** The switches for people who develop or test the app. */
export function control(backend: Backend) {
  const { clock, faults, log, push } = backend;
  const app = new Hono();

  app.get('/', c => c.html(controlPage(backend, countryInQuery(c), new URL(c.req.url).origin)));

  app.post('/reset', c => {
    backend.reset();
    return c.json({});
  });

  app.get('/clock', c => c.json(clock.state()));
  app.put('/clock', async c => {
    // The country is dropped because all countries share one clock. It still has to be split off,
    // as the strict schema would refuse it.
    const { body } = await readChange(c);
    backend.setClock(check(clockChange, body));
    return c.json(clock.state());
  });

  app.get('/faults', c => c.json(faults.list(countryInQuery(c))));
  app.post('/faults', async c => {
    const { country, body } = await readChange(c);
    faults.add(country, check(fault, body));
    return c.json(faults.list(country));
  });
  app.delete('/faults', c => {
    faults.clear(countryInQuery(c));
    return c.json([]);
  });

  // The id is optional, and digits only: `/data/users/9` changes one record, `/data/settings` has
  // none to choose.
  app.patch('/data/:kind/:id{\\d+}?', async c => {
    const { country, body } = await readChange(c);
    const { kind, id } = c.req.param();
    // Searches the changeables of all areas and takes the first of that kind, so a kind should be
    // declared once.
    const changeable = found(
      backend.areas.flatMap(area => area.changeables ?? []).find(one => one.kind === kind),
      `kind ${kind}`,
    );
    const changed = changeable.change(
      backend.scene(country),
      id === undefined ? undefined : Number(id),
      body,
    );
    return c.json(found(changed, `${kind} ${id}`));
  });

  app.get('/requests', c => c.json(log.list(countryInQuery(c), c.req.query('path'))));

  app.get('/mail', c => {
    // Both sides are lowered, so the case of an address doesn't matter. Without `to`, all mail is
    // returned.
    const to = c.req.query('to')?.toLowerCase();
    const { mail } = backend.scene(countryInQuery(c)).world;
    return c.json(mail.filter(one => to === undefined || one.to.toLowerCase() === to));
  });

  app.post('/push', async c => {
    const { country, body } = await readChange(c);
    const { email, message } = check(z.strictObject({ email: z.string(), message: pushMessage }), body);
    const scene = backend.scene(country);
    // Only the given address is lowered, so this relies on users being stored with lower-case
    // addresses.
    const user = scene.world.people.users.find(one => one.email === email.toLowerCase());
    scene.notify(found(user, `customer ${email}`), message);
    return c.json({});
  });

  app.get('/push', c => {
    const token = c.req.query('device_token') ?? refuseField('device_token: missing');
    return streamSSE(c, async stream => {
      // A line that starts with a colon is a comment in an event stream, which clients ignore.
      // Sending it at once shows that the stream is open.
      await stream.write(': listening\n\n');
      const stop = push.listen(token, ({ type, data }) =>
        stream.writeSSE({ event: type, data: JSON.stringify(data) }),
      );
      // Keeps the callback from returning, which would close the stream, until the client leaves.
      // Only then is the listener removed.
      await new Promise<void>(resolve => stream.onAbort(resolve));
      stop();
    });
  });

  app.post('/link', async c => {
    const { body } = await readChange(c);
    const { url } = check(z.strictObject({ url: z.url() }), body);
    // `openLink` returns a number; 0 means that no app took the link.
    return push.openLink(url) > 0 ? c.json({}) : notFound('No open app listens for links');
  });

  app.get('/remote_config', c => c.json(backend.scene(countryInQuery(c)).world.remoteConfig));

  app.get('/reports', c => c.json(backend.reports.filter(one => one.country === countryInQuery(c))));
  app.post('/reports', async c => {
    const { country, body } = await readChange(c);
    backend.reports.push({ country, time: clock.now().toISOString(), ...check(report, body) });
    return c.json({});
  });

  return app;
}
