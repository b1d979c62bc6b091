interface Named {
  dropdownText?: string | null;
  name?: string | null;
  title?: string | null;
}

/** Returns the name of a variant. A cart line can have a name of its own. */
export const getVariantName = (menuable: Named, item?: { variantName?: string | null }) =>
  item?.variantName || menuable.dropdownText || menuable.name || menuable.title || '';
