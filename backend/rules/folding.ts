/** Finds out whether lines of a cart make up an offer, or all but one product of it. */

import { type CartLine, isGiftCardLine, isOfferLine, type ProductLine } from '../../wire/cartLines';
import type { Cart } from '../../wire/carts';
import type { Menu, Offer, OfferChoice, OfferStep } from '../data/types';

interface Use {
  step: OfferStep;
  choice: OfferChoice;
  line: ProductLine;
}

export interface Match {
  offer: Offer;
  used: readonly Use[];
  /** The required steps for which the cart has no product. */
  missing: readonly OfferStep[];
}

/** Whether a line can be moved into an offer. Lines with a special price remain as they are. */
const isFoldable = (line: CartLine): line is ProductLine =>
  !isOfferLine(line) && !isGiftCardLine(line) && !line.with_loyalty && !line.rule_id;

function match(offer: Offer, items: readonly CartLine[]): Match {
  const units = items.filter(isFoldable).flatMap(line => Array.from({ length: line.quantity }, () => line));
  const used: Use[] = [];
  const missing: OfferStep[] = [];
  for (const step of offer.steps) {
    const use = units.flatMap((line, index) => {
      const choice = step.choices.find(
        one => one.menuable_type === line.menuable_type && one.menuable_id === line.menuable_id,
      );
      return choice ? [{ index, use: { step, choice, line } }] : [];
    })[0];
    if (use) {
      units.splice(use.index, 1);
      used.push(use.use);
    } else if (!step.optional) missing.push(step);
  }
  return { offer, used, missing };
}

/**
 * Compares the cart with the offers that customers of this level can take. Without `isWanted`, these are the offers
 * that the cart suggests by itself.
 */
export const matchesOf = (
  { offers }: Menu,
  { items }: Cart,
  level: number,
  isWanted = ({ found_by_cart }: Offer) => found_by_cart,
): Match[] =>
  offers.filter(offer => isWanted(offer) && offer.from_level <= level).map(offer => match(offer, items));

/** Moves one unit of each matching line into the offer. */
export function fold(cart: Cart, { offer, used }: Match): Cart {
  const left = cart.items.flatMap(line => {
    const taken = used.filter(use => use.line === line).length;
    if (taken === 0 || !('quantity' in line)) return line;
    return line.quantity > taken ? { ...line, quantity: line.quantity - taken } : [];
  });
  const combo = {
    offer_id: offer.id,
    offer_type: offer.offer_type,
    quantity: 1,
    group_products: used.map(({ step, line }) => {
      const { with_loyalty, rule_id, ...product } = line;
      return { ...product, quantity: 1, offer_group_id: step.id };
    }),
  };
  return { ...cart, items: [...left, combo] };
}

/** Adds the product that an offer lacks, and moves the matching lines into the offer. */
export function complete(cart: Cart, found: Match, step: OfferStep, choice: OfferChoice): Cart {
  const { menuable_type, menuable_id } = choice;
  const line: ProductLine = { menuable_type, menuable_id, quantity: 1 };
  const used = [...found.used, { step, choice, line }];
  return fold({ ...cart, items: [...cart.items, line] }, { ...found, used });
}
