export const getTotalTaxes = (taxes: readonly { charge: number }[] | null | undefined) =>
  taxes?.reduce((sum, { charge }) => sum + charge, 0) || 0;

/** Returns the sum of the lines' totals. */
export const getSubtotal = (lines: readonly { total: number }[]) =>
  lines.reduce((sum, { total }) => sum + total, 0);

/** Returns the value if it applies, and 0 otherwise. */
export const getCalculationValue = (applies: boolean, value: number) => (applies ? value : 0);
