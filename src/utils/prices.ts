export const getTotalTaxes = (taxes: readonly { charge: number }[] | null | undefined) =>
  taxes?.reduce((sum, { charge }) => sum + charge, 0) || 0;
