/** What the customer gives for a cart or an order. */
export interface Cost {
  /** The amount to pay, with the tip. */
  total: number;
  pointsSpent?: number;
}

const HALF_A_CENT = 0.005;

export const isSameCost = (one: Cost, other: Cost) =>
  Math.abs(one.total - other.total) < HALF_A_CENT && (one.pointsSpent ?? 0) === (other.pointsSpent ?? 0);
