/*
 * Sums up a customer for the pricing rules as level, points and today's benefits; a visitor counts
 * as level 0 without points.
 */
import type { Scene } from '../../core/scene';
import { benefitsToday } from '../../rules/benefits';
import { levelOf } from '../../rules/levels';
import type { Shopper } from '../../rules/terms';
import type { User } from '../../state/people';

export function shopperOf({ clock }: Scene, user: User | undefined): Shopper {
  const level = user ? levelOf(user) : 0;
  return { level, points: user?.total_points ?? 0, benefits: benefitsToday(level, user, clock.now()) };
}
