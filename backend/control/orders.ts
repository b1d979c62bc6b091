/*
 * Builds the card that shows the orders still under way and moves them to another status. It only
 * renders forms: the page's script sends them to the same `/control/data` route as other record
 * changes.
 */
import { html } from 'hono/html';
import { orderStatuses } from '../../wire/orders';
import type { World } from '../core/world';
import { moneyText } from '../rules/moneyText';
import { isOver } from '../rules/orderSteps';

/** Lists the active orders, with buttons to change their status. */
export function ordersSection({ orders, country }: World) {
  // An order moved to a final status disappears from the card at the next refresh.
  const active = orders.list.filter(order => !isOver(order));
  // Each option holds a whole change as JSON. Choosing a status for order 9001 sends PATCH
  // `/control/data/orders/9001` with `{"status": …}`, as the script builds the path from the
  // hidden `kind` and `id`.
  return html`
<section class="card">
  <h2>Orders</h2>
  <div id="orders" data-live>
    ${active.length === 0 ? html`<p class="soft">None is under way</p>` : ''}
    ${active.map(
      ({ id, status, user_name, total_price }) => html`
    <form data-call="PATCH /control/data/" class="line">
      <input type="hidden" name="kind" value="orders"><input type="hidden" name="id" value="${id}">
      <label class="long"><b>${id}</b> ${user_name}, ${moneyText(country, total_price)}
        <select name="changes" data-as="json">
          ${orderStatuses.map(
            one => html`<option value="${JSON.stringify({ status: one })}" ${one === status ? 'selected' : ''}>
              ${one}</option>`,
          )}
        </select></label>
      <button class="second">Move</button>
    </form>`,
    )}
  </div>
</section>`;
}
