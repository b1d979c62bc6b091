import type { Scene } from '../../core/scene';

/** Adds points to a customer. Those for an order also count as experience, which decides the level. */
export function creditPoints({ world, clock }: Scene, userId: number, points: number, experience = 0) {
  const user = world.people.users.find(({ id }) => id === userId);
  if (!user || points <= 0) return;
  user.total_points += points;
  user.total_exp_points += experience;
  user.points.unshift({ created_at: clock.now().toISOString() });
}
