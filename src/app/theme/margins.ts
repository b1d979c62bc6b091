/** The distances between the screen's edges and its content. */
export const margins = {
  list: 16,
  form: 24,
  /** The distances outside and inside a card. Their sum is the margin of a form without a card. */
  card: { around: 8, within: 16 },
} as const;
