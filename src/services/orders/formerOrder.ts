import type { Sighting } from '.';
import { outcomeOfOrder } from './outcome';
import type { OrderUnderWay } from './underWay';

/** The order that is being confirmed, by what tells it from others. */
export interface Wish extends Pick<OrderUnderWay, 'lines' | 'wishes' | 'method'> {
  /** When the customer confirmed it, in milliseconds. */
  confirmedAt: number;
  /** The orders whose money may still come, as the customer knows; by their moments. */
  besides?: readonly number[];
}

/** Whether an order decides anything here. One that has been told does where it came of the same wish in another window. */
export const concerns = ({ isTold, sentAt, lines }: OrderUnderWay, wish: Wish) =>
  !isTold || (sentAt > wish.confirmedAt && lines === wish.lines);

/**
 * What an order that was sent before means for the one that is being confirmed:
 * - `done`: it has come about; the customer is told, and nothing is sent
 * - `same`: it waits for its money, and is paid in place of a second one
 * - `open`: its money may still come, though something else is wanted now; the customer decides
 * - `unclear`: nobody knows yet what becomes of it; nothing is sent until that is known
 * - `beside`: the customer wants another one all the same
 * - `over`: nothing more will come of it
 */
export type Meaning = 'done' | 'same' | 'open' | 'unclear' | 'beside' | 'over';

export const meaningOf = (sent: OrderUnderWay, sighting: Sighting, wish: Wish): Meaning => {
  if (sighting === 'unknown') return 'unclear';
  const outcome = sighting === 'none' ? 'refused' : outcomeOfOrder(sighting);
  if (outcome !== 'open') return outcome === 'done' ? 'done' : 'over';
  if (sent.money === 'expected') return 'unclear';
  const isSame = sent.lines === wish.lines && sent.wishes === wish.wishes;
  if (sent.money === undefined) return isSame ? 'same' : 'over';
  if (isSame && sent.method === wish.method) return 'same';
  if (!wish.besides?.includes(sent.sentAt)) return 'open';
  return isSame ? 'same' : 'beside';
};
