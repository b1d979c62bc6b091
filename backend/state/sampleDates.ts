import { LAST_SAMPLE_ID, type World } from '../core/world';
import { birthdayOn } from '../data/people';

/** Lets the dates of sample records go along when the clock jumps, so that "eight hours ago" still holds. */
export function moveSampleDates({ people, orders, codes }: World, from: Date, to: Date) {
  const moved = (date: string) => new Date(Date.parse(date) + to.getTime() - from.getTime()).toISOString();
  for (const user of people.users) {
    if (user.subscription_at) user.subscription_at = moved(user.subscription_at);
    if (user.birthdate === birthdayOn(from)) user.birthdate = birthdayOn(to);
    user.points = user.points.map(({ created_at }) => ({ created_at: moved(created_at) }));
  }
  for (const coupon of codes.coupons) {
    if (coupon.expires_at) coupon.expires_at = moved(coupon.expires_at);
  }
  for (const order of orders.list) {
    // One that was moved on from the control page counts from then.
    if (order.id > LAST_SAMPLE_ID || order.counts_from !== order.created_at) continue;
    order.created_at = moved(order.created_at);
    order.counts_from = order.created_at;
  }
}
