import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { MenuItemDetails } from '@components/MenuItemDetails';
import { versionWithPrice } from '@components/MenuItemDetails/versions';
import { ModalDropdown } from '@components/ModalDropdown';
import { mayBuyAlcohol } from '@components/productSheets';
import { SaleHours } from '@components/SaleHours';
import { findSelectedVariant } from '@services/cart/menuLines';
import type { PromotedProduct as Promoted } from '@services/models/menu';
import { addPromotedProductToCart } from '@state/cart/promotedProducts';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { shouldShowAlcoholNotAvailableMessage } from '@state/menu/alcohol';
import { formatMoney } from '@utils/money';
import { getVariantName } from '@utils/variantName';
import { StyleSheet, View } from 'react-native';

/** A product that can be added to the cart once, in one of its variants. */
export const PromotedProduct = ({ product }: { product: Promoted }) => {
  const dispatch = useAppDispatch();
  const { menuable, variants = [] } = product;
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const isOutOfHours = useAppSelector(state => shouldShowAlcoholNotAvailableMessage(state, product));
  const variant = findSelectedVariant(product);
  const version = getVariantName(variant ?? menuable);

  const begin = (choose: () => void) => {
    if (menuable.isAlcohol && !dispatch(mayBuyAlcohol())) return undefined;
    return variants.length > 0 ? choose() : dispatch(addPromotedProductToCart(product));
  };

  return (
    <ModalDropdown
      items={variants}
      itemNameSelector={versionWithPrice}
      closeOnOverlayPress
      onSelectItem={({ id }) => dispatch(addPromotedProductToCart(product, id))}
      renderField={choose => (
        <MenuItemDetails
          item={product}
          obstacle={isOutOfHours && <SaleHours />}
          isAdded={product.isAddedPromotedProduct}
          disabled={isBusy || isOutOfHours}
          onAdd={() => begin(choose)}
        >
          <View style={styles.row}>
            <CustomText secondary style={styles.version}>
              {version === menuable.name ? '' : version}
            </CustomText>
            <DesignSystemText sHeading>{formatMoney((variant ?? product).price)}</DesignSystemText>
          </View>
        </MenuItemDetails>
      )}
    />
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  version: { flex: 1 },
});
