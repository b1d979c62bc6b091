/*
 * Renders most cards of the control page: clock, customers, mail, faults, record changes, push
 * messages and requests. Each function turns current state into HTML and changes nothing itself.
 * The forms describe their request in `data-call` and the type of their fields in `data-as`, which
 * the page's script reads to build the JSON body. Field names therefore have to match what the
 * control routes accept.
 */
import { html } from 'hono/html';
import type { Country } from '../../wire/sets';
import type { Backend } from '../core/backend';
import type { LogEntry } from '../core/log';
import type { World } from '../core/world';

/**
 * Keeps the page light, as it is fetched again every two seconds.
 */
const SHOWN_REQUESTS = 60;

/**
 * Cuts "13:10:05 GMT…" down to "13:10:05", in the time zone of the machine that runs the backend.
 */
const timeOfDay = (date: string) => new Date(date).toTimeString().slice(0, 8);

export const clockSection = ({ clock }: Backend) => {
  // Read once, so that date and time belong to the same moment even when the clock runs fast.
  const now = clock.now();
  // An empty time or speed is left out of the request. Going back to real time needs an explicit
  // null, which an empty field can't express, so a hidden field merges `{"now": null}` into the
  // body.
  return html`
<section class="card">
  <h2>Clock</h2>
  <p id="clock" data-live><b>${now.toDateString()}, ${now.toTimeString().slice(0, 8)}</b>
    <span class="soft">speed ${clock.state().speed}</span></p>
  <form data-call="PUT /control/clock" class="line">
    <label class="long">Time<input type="datetime-local" name="now" data-as="date"></label>
    <label>Speed<input type="number" name="speed" data-as="number" min="0.1" step="any" placeholder="1"></label>
    <button>Set</button>
  </form>
  <form data-call="PUT /control/clock">
    <input type="hidden" name="real" data-as="merged" value='{"now": null}'>
    <button class="second">Real time</button>
  </form>
</section>`;
};

/**
 * Keyed by the e-mail addresses of the sample customers; a renamed one needs its key changed here
 * too.
 */
const cases: Record<string, string> = {
  'ana@mail.com': 'has everything: addresses, cards, coupons, orders',
  'beto@mail.com': 'has nothing yet',
  'carla@mail.com': 'gold, birthday today',
  'sol@mail.com': 'came through Google, without phone',
  'nuevo@mail.com': 'has to enter the code',
  'clave@mail.com': 'must reset the password',
  'antiguo@mail.com': 'only in the former system',
  'leo@mail.com': 'a guest',
};

/**
 * With the default `more`, the empty text itself is printed, so no second line appears.
 */
const customer = ({ name, email }: { name: string; email: string }, more = '') => html`
<tr><td><b>${name}</b><br>${email}</td>
  <td>${cases[email]}${more && html`<br><span class="soft">${more}</span>`}</td></tr>`;

export function customersSection({ people, directory }: World) {
  // People known to the directory or the former system but without a user record. Comparing by
  // e-mail keeps someone who is in both from being listed twice.
  const others = [...directory.accounts, ...directory.legacy].filter(
    one => !people.users.some(user => user.email === one.email),
  );
  return html`
<section class="card">
  <h2>Customers</h2>
  <p class="soft">Password <code>Clave123!</code>, code <code>123456</code></p>
  <table id="customers" data-live>
    ${people.users.map(user => customer(user, `id ${user.id}, ${user.total_points} points`))}
    ${others.map(other => customer(other))}
  </table>
</section>`;
}

/**
 * `toReversed` makes a copy, so the last mail comes first on the page while the world's own list
 * keeps its order.
 */
export const mailSection = ({ mail }: World) => html`
<section class="card">
  <h2>Mail and text messages</h2>
  <table id="mail" data-live>
    ${mail.length === 0 ? html`<tr><td class="soft">Nothing sent yet</td></tr>` : ''}
    ${mail.toReversed().map(
      ({ time, to, subject, text, code }) => html`<tr><td>${timeOfDay(time)}</td>
        <td><b>${to}</b><br>${subject}: ${text} ${code ? html`<code>${code}</code>` : ''}</td></tr>`,
    )}
  </table>
</section>`;

/**
 * Each object is merged into the form's other fields, so "never answers" for GET `/stores` is sent
 * as `{"method": "GET", "path": "/stores", "hang": true}`. Times are in milliseconds: 3000 is 3 s
 * and 30,000 is 30 s.
 */
const failures: readonly (readonly [label: string, fault: object])[] = [
  ['answers 503, maintenance', { answer: { status: 503 } }],
  ['answers 500', { answer: { status: 500 } }],
  ['never answers', { hang: true }],
  ['cuts the connection', { drop: true }],
  ['answers 3 s later', { delay_ms: 3000 }],
  ['starts a job that never ends', { job: { never: true } }],
  ['starts a job of 30 s', { job: { after_ms: 30_000 } }],
  [
    'starts a job that fails',
    { job: { status: 422, body: { code: 1010, description: 'SERVICE_ERROR', message: 'Service error' } } },
  ],
];

/**
 * An empty `times` isn't sent, which leaves the fault without a limit, as the placeholder says. In
 * the list, method and path come first and the rest of the fault is shown as JSON.
 */
export const faultsSection = ({ faults }: Backend, country: Country) => html`
<section class="card">
  <h2>Failures</h2>
  <ul id="faults" data-live>
    ${faults.list(country).map(({ method, path, ...fault }) => html`<li>${method} ${path} <code>${JSON.stringify(fault)}</code></li>`)}
  </ul>
  <form data-call="POST /control/faults" class="line">
    <label>Method<select name="method">
      ${['GET', 'POST', 'PUT', 'PATCH', 'DELETE'].map(method => html`<option>${method}</option>`)}</select></label>
    <label class="long">Path<input name="path" required placeholder="/orders/*/payments/*"></label>
    <label class="long">What it does<select name="failure" data-as="merged">
      ${failures.map(([label, fault]) => html`<option value="${JSON.stringify(fault)}">${label}</option>`)}</select></label>
    <label>Times<input type="number" name="times" data-as="number" min="1" placeholder="always"></label>
    <button>Add</button>
  </form>
  <form data-call="DELETE /control/faults"><button class="second">Remove all</button></form>
</section>`;

/**
 * Offers the kinds that the PATCH route looks up, from the same `areas`; an area without
 * changeables adds none. With the id left empty, the path ends at the kind, as `settings` needs.
 * The JSON in `changes` becomes the whole body.
 */
export const dataSection = ({ areas }: Backend) => html`
<section class="card">
  <h2>Change a record</h2>
  <form data-call="PATCH /control/data/" class="line">
    <label>Kind<select name="kind">
      ${areas.flatMap(area => area.changeables ?? []).map(({ kind }) => html`<option>${kind}</option>`)}</select></label>
    <label>Id<input name="id" inputmode="numeric"></label>
    <label class="long">Fields<input name="changes" data-as="json" required placeholder='{"available": false}'></label>
    <button>Change</button>
  </form>
</section>`;

/** Examples of messages that phones receive from the push service. */
const messages = (
  country: Country,
  origin: string,
): readonly (readonly [label: string, message: object])[] => [
  ['an offer', { id: '10', type: 'marketing', message: 'Hoy 2x1', data: {} }],
  [
    'a survey',
    {
      id: '11',
      type: 'nps',
      message: country === 'pt' ? 'Como correu o teu pedido?' : '¿Cómo estuvo tu pedido?',
      url: `${origin}/nps/9001?lang=${country === 'pt' ? 'pt' : 'es'}`,
      data: {},
    },
  ],
];

/**
 * The chosen message is parsed from its option, so the body is an object with `email` and a nested
 * `message`, just what the strict schema of the push route takes. The survey link is built on
 * `origin`, so it leads back to this backend.
 */
export const messagesSection = ({ people, country }: World, origin: string) => html`
<section class="card">
  <h2>Push messages and links</h2>
  <form data-call="POST /control/push" class="line">
    <label>Customer<select name="email">
      ${people.users.map(({ email }) => html`<option>${email}</option>`)}</select></label>
    <label>Message<select name="message" data-as="json">
      ${messages(country, origin).map(([label, message]) => html`<option value="${JSON.stringify(message)}">${label}</option>`)}</select></label>
    <button>Send</button>
  </form>
  <form data-call="POST /control/link" class="line">
    <label class="long">Link<input name="url" type="url" required value="https://app.crustova.example/menu"></label>
    <button>Open in the app</button>
  </form>
</section>`;

/**
 * A request without a status yet shows "…". While one of these entries is open, the script leaves
 * the whole list alone, so it doesn't close during reading.
 */
const request = ({ time, method, path, query, headers, body, status, marks }: LogEntry) => html`
<details class="${marks.length > 0 ? 'marked' : ''}">
  <summary><span class="soft">${timeOfDay(time)}</span> <b>${status ?? '…'}</b> ${method} ${path}
    ${marks.map(mark => html`<br><mark>${mark}</mark>`)}</summary>
  <pre>${JSON.stringify({ query, headers, body }, null, 2)}</pre>
</details>`;

/**
 * Cuts first and reverses afterwards: of 75 entries, it shows the 75th down to the 16th. The other
 * way round, the oldest would remain.
 */
export const requestsSection = ({ log }: Backend, country: Country) => html`
<section class="card">
  <h2>Requests</h2>
  <div id="requests" data-live>
    ${log.list(country).slice(-SHOWN_REQUESTS).toReversed().map(request)}
  </div>
</section>`;
