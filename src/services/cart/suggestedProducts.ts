import type { SuggestedProduct } from '@wire/suggestions';
import type { MenuEntry, PromotedProduct, Suggestion } from '../models/menu';
import { findMenuEntryForLine } from './availability';
import { menuItemToCartItem } from './menuLines';

/** Finds the suggested products on the menu, and leaves out those that this customer may not buy. */
export const normalizeSuggestionsResponse = (
  products: readonly SuggestedProduct[],
  menu: readonly MenuEntry[],
  mayHave: (entry: MenuEntry) => boolean,
): Suggestion[] =>
  products.map(product => {
    const sold = findMenuEntryForLine(menu, {
      menuableId: product.menuable_id,
      menuableType: product.menuable_type,
    });
    const entry = sold && mayHave(sold) ? sold : undefined;
    return {
      id: product.id,
      name: product.product_name || product.name,
      description: product.product_description || product.description,
      pictures: product.pictures ?? [],
      price: (entry && menuItemToCartItem(entry).price) ?? product.price,
      pointsSpent: product.points,
      entry,
    };
  });

/** Finds the products that are offered before the checkout on the menu. Products that the menu lacks are left out. */
export const normalizePromotedProductsResponse = (
  products: readonly { id: number }[],
  menu: readonly MenuEntry[],
): PromotedProduct[] =>
  products.flatMap(({ id }) => {
    const entry = menu.find(({ menuableId }) => menuableId === id);
    if (!entry) return [];
    return { ...entry, selectedVariantId: entry.variants?.[0]?.id, isAddedPromotedProduct: false };
  });
