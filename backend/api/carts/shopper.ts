import type { Scene } from '../../core/scene';
import type { World } from '../../core/world';
import { levelOf } from '../../rules/levels';
import type { Redeemable, Shopper } from '../../rules/terms';
import type { User } from '../../state/people';

export const redeemablesOf = (_world: World): Redeemable[] => [];

export const hasOrdered = (_world: World, _user: User) => false;

export function shopperOf(_scene: Scene, user: User | undefined): Shopper {
  if (!user) return { level: 0, points: 0, benefits: [] };
  return { level: levelOf(user), points: user.total_points, benefits: [] };
}
