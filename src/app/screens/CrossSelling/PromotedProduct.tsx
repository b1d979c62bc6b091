import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { ModalDropdown } from '@components/ModalDropdown';
import { mayBuyAlcohol } from '@components/productSheets';
import { MenuItemDetails } from '@screens/Menu/components/MenuItemDetails';
import { versionWithPrice } from '@screens/Menu/components/MenuItemDetails/versions';
import { SaleHours } from '@screens/Menu/components/SaleHours';
import { findSelectedVariant } from '@services/cart/menuLines';
import type { MenuEntry } from '@services/models/menu';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { canSellAlcohol } from '@state/menu/alcohol';
import { formatMoney } from '@utils/money';
import { getVariantName } from '@utils/variantName';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  entry: MenuEntry;
  /** Tells whether it is in the cart now. */
  onAdd: (entry: MenuEntry) => Promise<boolean>;
}

/** A product that can be added once, in one of its versions. */
export const PromotedProduct = ({ entry, onAdd }: Props) => {
  const dispatch = useAppDispatch();
  const { menuable, variants = [] } = entry;
  const [selectedVariantId, setSelectedVariantId] = useState(variants[0]?.id);
  const [isAdded, setIsAdded] = useState(false);
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const isOutOfHours = useAppSelector(state => menuable.isAlcohol && !canSellAlcohol(state));
  const item = { ...entry, selectedVariantId };
  const variant = findSelectedVariant(item);

  const add = async (variantId?: number) => {
    if (variantId !== undefined) setSelectedVariantId(variantId);
    if (await onAdd({ ...entry, selectedVariantId: variantId })) setIsAdded(true);
  };

  const begin = (choose: () => void) => {
    if (menuable.isAlcohol && !dispatch(mayBuyAlcohol())) return undefined;
    return variants.length > 0 ? choose() : add();
  };

  return (
    <ModalDropdown
      items={variants}
      itemNameSelector={versionWithPrice}
      closeOnOverlayPress
      onSelectItem={({ id }) => add(id)}
      renderField={choose => (
        <MenuItemDetails
          item={item}
          obstacle={isOutOfHours && <SaleHours />}
          isAdded={isAdded}
          disabled={isBusy || isOutOfHours}
          onAdd={() => begin(choose)}
        >
          <View style={styles.row}>
            <CustomText secondary style={styles.version}>
              {getVariantName(variant ?? menuable)}
            </CustomText>
            <DesignSystemText sHeading>{formatMoney((variant ?? entry).price)}</DesignSystemText>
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
