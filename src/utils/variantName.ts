interface Named {
  dropdownText?: string | null;
  name?: string | null;
  title?: string | null;
}

/** What a variant of a product or an offer is called; a line of the cart can name it itself. */
export const getVariantName = (menuable: Named, item?: { variantName?: string | null }) =>
  item?.variantName || menuable.dropdownText || menuable.name || menuable.title || '';
