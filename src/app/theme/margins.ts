/** Between the edges of the screen and what stands on it. */
export const margins = {
  list: 16,
  form: 24,
  /** Outside a card, and inside it: together as much as around a form without one. */
  card: { around: 8, within: 16 },
} as const;
