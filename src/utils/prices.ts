type PricedLine = { total: number };

export const getSubtotal = (lines: readonly PricedLine[] | undefined) =>
  lines?.reduce((sum, { total }) => sum + total, 0);

/** The value if it counts, else 0. */
export const getCalculationValue = (counts: boolean, value: number) => (counts ? value : 0);

/** A past order's line as the cart knows it, where the variant's name is in a field of its own. */
export const descriptionAsVariantName = <Line extends { description?: string; variantName?: string }>(
  line: Line,
): Line => ({ ...line, variantName: line.variantName || line.description });

export const getTotalTaxes = (taxes: readonly { charge: number }[] | null | undefined) =>
  taxes?.reduce((sum, { charge }) => sum + charge, 0) || 0;
