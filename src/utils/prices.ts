export const getTotalTaxes = (taxes: readonly { charge: number }[] | null | undefined) =>
  taxes?.reduce((sum, { charge }) => sum + charge, 0) || 0;

/** What the lines cost together. */
export const getSubtotal = (lines: readonly { total: number }[]) =>
  lines.reduce((sum, { total }) => sum + total, 0);

/** What counts of a value that doesn't always apply. */
export const getCalculationValue = (applies: boolean, value: number) => (applies ? value : 0);
