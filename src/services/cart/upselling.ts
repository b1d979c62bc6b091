import {
  type GroupProduct,
  isOfferLine,
  type NewOfferLine,
  type NewProductLine,
  type OfferLine,
  type ProductLine,
  type UpsellingVariant,
} from '../models/cart';

type UpgradableProduct = Pick<GroupProduct, 'menuableId' | 'size' | 'crust'>;

const changed = <Product extends UpgradableProduct>(
  product: Product,
  { menuableId, size, crust }: UpsellingVariant,
) => ({
  ...product,
  menuableId,
  ...(size && { size }),
  ...(crust && { crust }),
});

/** The reverse of an upgrade: the variant that the product had before. */
const downgradeTo = (
  product: UpgradableProduct,
  { size, crust, deltaPrice }: UpsellingVariant,
): UpsellingVariant => ({
  menuableId: product.menuableId,
  deltaPrice: -deltaPrice,
  ...(size && { size: product.size }),
  ...(crust && { crust: product.crust }),
});

/** Finds the product of a combo for which an upgrade is offered. */
export const upgradedProduct = (
  { groupProducts }: Pick<OfferLine, 'groupProducts'>,
  { groupProduct }: UpsellingVariant,
) =>
  groupProducts.find(
    ({ menuableId, offerGroupId }) =>
      menuableId === groupProduct?.menuableId && offerGroupId === groupProduct.offerGroupId,
  );

const changeOffer = (line: OfferLine, variant: UpsellingVariant): NewOfferLine => {
  const product = upgradedProduct(line, variant);
  const groupProducts = line.groupProducts.map(each => (each === product ? changed(each, variant) : each));
  return { ...line, groupProducts };
};

const undoOf = (line: ProductLine | OfferLine, variant: UpsellingVariant): UpsellingVariant | undefined => {
  if (!isOfferLine(line)) return downgradeTo(line, variant);
  const product = upgradedProduct(line, variant);
  return (
    product && {
      ...downgradeTo(product, variant),
      groupProduct: { menuableId: variant.menuableId, offerGroupId: product.offerGroupId },
    }
  );
};

/** Switches a line to its offered upgrade, or back to the variant before it. */
export const switchVariant = (line: ProductLine | OfferLine): NewProductLine | NewOfferLine => {
  const { upsellingVariant, upsellingVariantUndo } = line;
  const variant = upsellingVariantUndo?.undo ?? upsellingVariant;
  if (!variant) return line;
  const undo = upsellingVariantUndo ? undefined : undoOf(line, variant);
  return {
    ...(isOfferLine(line) ? changeOffer(line, variant) : changed(line, variant)),
    upsellingVariantUndo: undo && { variant, undo },
  };
};
