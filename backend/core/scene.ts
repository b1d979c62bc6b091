import type { PushMessage } from '../../wire/push';
import type { Clock } from './clock';
import type { World } from './world';

/** What rules need that change records: the country's records, the time, and the phones. */
export interface Scene {
  world: World;
  clock: Clock;
  /** Sends a push message to all devices of a customer. */
  notify(user: { id: number }, message: PushMessage): void;
}
