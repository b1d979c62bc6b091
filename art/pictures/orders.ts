/*
 * Draws the progress steps, map markers and larger status pictures of an order. A step passes one
 * sign to steps.reached or steps.waiting, so both states keep the same shape; the keys are less
 * regular, as the waiting car is just car and the waiting scooter has ic_delivery_off as an alias.
 * The larger scenes are layered from back to front, with the steam before the box and the red
 * cross last. In the preparation scene the dough is scaled by 1.15 across and .5 down to look flat
 * on the table, which needs a transform with two factors instead of place.
 */
import { done, on24, scene, tinyIcon } from '../frames';
import { closedBox } from '../motifs/box';
import { chef, peel } from '../motifs/chef';
import { flour, oven, rawDough, rollingPin } from '../motifs/kitchen';
import { larder } from '../motifs/larder';
import { store } from '../motifs/people';
import { lines } from '../motifs/signs';
import * as steps from '../motifs/steps';
import { phone } from '../motifs/tiny';
import { palette } from '../palette';
import { drawing, place } from '../svg';

/**
 * Shows a sign made on the 24-unit grid at 20 by 20. The reached and waiting pictures all pass
 * through here, so they have equal size and can replace each other in a row without shifting it.
 */
const step = (content: string) => drawing(20, 20, content, on24);

/** A picture for the status of an order, in the same size as `img_success_pizzaInBox`. */
const stage = (content: string) => drawing(150, 120, content);

/** The pictures for active and past orders. */
export const orders = {
  ic_check_on: done(20, palette.success500),
  ic_time_verde: step(steps.reached(steps.stopwatch)),
  ic_cooking_on: step(steps.reached(steps.cooking)),
  ic_cooking_off: step(steps.waiting(steps.cooking)),
  ic_oven_on: step(steps.reached(steps.oven)),
  ic_oven_off: step(steps.waiting(steps.oven)),
  ic_pickup_on: step(steps.reached(steps.paperBag)),
  ic_pickup_off: step(steps.waiting(steps.paperBag)),
  car_on: step(steps.reached(steps.car)),
  car: step(steps.waiting(steps.car)),
  ic_delivery_on: step(steps.reached(steps.scooter)),
  ic_delivery: { ...step(steps.waiting(steps.scooter)), aliases: ['ic_delivery_off'] },

  marker_store: drawing(
    60,
    60,
    `<circle cx="30" cy="30" r="29" fill="${palette.basil500}"/>${place(lines(store, palette.white), 12, 12, 1.5)}`,
  ),
  marker_courier: drawing(
    35,
    35,
    `<circle cx="17.5" cy="17.5" r="17" fill="${palette.oceanGreen}"/>${place(steps.reached(steps.scooter, palette.white, palette.oceanGreen), 6.5, 6.5, 0.95)}`,
  ),
  marker_end: drawing(
    20,
    20,
    `<circle cx="10" cy="10" r="8" fill="${palette.white}" stroke="${palette.basil500}" stroke-width="3"/><circle cx="10" cy="10" r="3" fill="${palette.basil500}"/>`,
  ),
  ic_chef_no_orders: scene(place(peel, 122, 142, 1.06) + place(chef, 66, 98)),
  order_in_preparation: stage(
    `<g transform="translate(75 86) scale(1.150 .5)">${rawDough}</g>` +
      flour(75, 88, 0.9) +
      place(rollingPin, 75, 62, 0.95, -14) +
      place(larder.tomatoSauce, 20, 96, 1.6) +
      place(larder.cheese, 132, 98, 1.6),
  ),
  order_in_oven: stage(place(oven, 75, 62, 1.08)),
  order_ready: stage(
    `<path d="M52 44c-5-6 5-11 0-19M75 42c-6-8 6-14 0-25M98 44c-5-6 5-11 0-19" stroke="${palette.dough700}" stroke-width="4" stroke-linecap="round"/>` +
      place(closedBox, 20, 12, 1.1),
  ),
  canceled_notice: scene(
    `<path d="M54 72c-6-7 4-11 1-19-2-7 9-9 11-1M75 70c-6-8 4-13 1-22-2-8 10-10 12-1M97 72c-6-7 4-11 1-19-2-7 9-9 11-1" stroke="${palette.dough700}" stroke-width="4" stroke-linecap="round"/>` +
      place(closedBox, 27, 32, 0.96) +
      `<circle cx="113" cy="112" r="19" fill="${palette.white}"/><circle cx="113" cy="112" r="16" fill="${palette.crimson}"/><path d="m107 106 12 12M119 106l-12 12" stroke="${palette.white}" stroke-width="4.5" stroke-linecap="round"/>`,
  ),
  ic_phone_active: tinyIcon(phone, 16, palette.success500),
  gift_sent: done(32, palette.success500),
};
