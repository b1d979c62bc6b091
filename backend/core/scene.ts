import type { PushMessage } from '../../wire/push';
import type { Clock } from './clock';
import type { World } from './world';

/** What every rule that changes something may need: the country's records, the time, the phones. */
export interface Scene {
  world: World;
  clock: Clock;
  /** Sends a push message to all devices of a customer. */
  notify(user: { id: number }, message: PushMessage): void;
}
