import { CustomText } from '@components/CustomText';
import { type Version, versionWithPrice } from '@components/MenuItemDetails/versions';
import { ModalDropdown } from '@components/ModalDropdown';
import { strings } from '@screens/Menu/strings';
import { findSelectedVariant } from '@services/cart/menuLines';
import type { MenuEntry, Promotion } from '@services/models/menu';
import { selectComboVariants } from '@services/offer/promotionVariants';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { menuSlice } from '@state/menu/slice';
import { offerSlice } from '@state/offer/slice';
import { colors } from '@theme/colors';
import { formatMoney } from '@utils/money';
import { getVariantName } from '@utils/variantName';
import { StyleSheet, View } from 'react-native';

/** The owner of the variants: a product on the menu, or a group of promotions. */
type Owner = { isCombo?: false; menuId: number } | { isCombo: true; offerId: number };

type Props = Owner & {
  variants?: readonly Version[];
  isFreeProduct?: boolean;
};

const shownOfProduct = (entry: MenuEntry) => {
  const variant = findSelectedVariant(entry);
  return variant
    ? { name: getVariantName(variant), price: variant.price }
    : { name: getVariantName(entry.menuable), price: entry.price };
};

const shownOfPromotion = (promotion: Promotion) => {
  const shown = selectComboVariants(promotion) ?? promotion;
  return { name: getVariantName(shown), price: shown.price };
};

/**
 * Lets the customer select a variant, which then applies wherever the product is shown. If the store doesn't sell the
 * product, nothing is shown.
 */
export const VariantDropdown = ({ variants = [], isFreeProduct = false, ...owner }: Props) => {
  const dispatch = useAppDispatch();
  const entry = useAppSelector(({ menu }) =>
    owner.isCombo ? undefined : menu.menuList.find(({ id }) => id === owner.menuId),
  );
  const promotion = useAppSelector(({ offer }) =>
    owner.isCombo ? offer.promotions.find(({ id }) => id === owner.offerId) : undefined,
  );
  const shown = (entry && shownOfProduct(entry)) ?? (promotion && shownOfPromotion(promotion));
  if (!shown) return null;

  const choose = ({ id: variantId }: Version) =>
    dispatch(
      owner.isCombo
        ? offerSlice.actions.CHANGE_PROMOTION_VARIANT({ key: owner.offerId, value: variantId })
        : menuSlice.actions.CHANGE_MENU_VARIANT({ key: owner.menuId, value: variantId }),
    );

  return (
    <View style={styles.row}>
      <View style={styles.variant}>
        {variants.length > 1 ? (
          <ModalDropdown
            items={variants}
            itemNameSelector={versionWithPrice}
            selectedOption={shown.name}
            closeOnOverlayPress
            onSelectItem={choose}
          />
        ) : (
          <CustomText style={styles.name}>{shown.name}</CustomText>
        )}
      </View>
      <CustomText greenNoLink center textProps={{ numberOfLines: 1 }} style={styles.price}>
        {isFreeProduct ? strings.FREE().toUpperCase() : formatMoney(shown.price).trim()}
      </CustomText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  variant: { flex: 7, borderRightWidth: 1, borderRightColor: colors.alto },
  name: { paddingHorizontal: 10 },
  price: { flex: 3 },
});
