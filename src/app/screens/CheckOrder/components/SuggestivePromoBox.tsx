import { pictures } from '@assets';
import { Collapsible } from '@components/Collapsible';
import { CustomText } from '@components/CustomText';
import { Icon } from '@components/Icon';
import { PictureView } from '@components/PictureView';
import { SimpleCheckbox } from '@components/SimpleCheckbox';
import { Touchable } from '@components/Touchable';
import type { OfferProposal } from '@services/models/cart';
import { selectedPromoLine } from '@state/cart/selectors';
import {
  addPromoSellingOfferToCart,
  clearCurrentSelectedPromo,
  getSuggestivePromo,
} from '@state/cart/suggestivePromos';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { formatMoneyNoSpace } from '@utils/money';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Lists promotions for the products in the cart. A press accepts or removes one. */
export const SuggestivePromoBox = () => {
  const dispatch = useAppDispatch();
  const items = useAppSelector(({ cart }) => cart.prices.items);
  const suggested = useAppSelector(({ cart }) => cart.suggestivePromo);
  const isLoading = useAppSelector(({ cart }) => cart.suggestivePromoLoading);
  const selected = useAppSelector(({ cart }) => cart.selectedPromo);
  const isSelected = useAppSelector(selectedPromoLine) !== null;
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const [folded, setFolded] = useState<typeof suggested | null>(null);
  // New proposals are shown unfolded.
  const isFolded = folded === suggested;
  const promos =
    isSelected && selected
      ? [suggested.find(({ id }) => id === selected.id) ?? { ...selected, saving: 0 }]
      : suggested;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another cart has other promotions
  useEffect(() => {
    dispatch(getSuggestivePromo());
  }, [dispatch, items]);

  if (promos.length === 0) return null;
  // The proposals for the former cart may need products that were just removed. They stay visible, because the products
  // below would otherwise move under the customer's finger.
  const press = (promo: OfferProposal) =>
    !isLoading && dispatch(isSelected ? clearCurrentSelectedPromo() : addPromoSellingOfferToCart(promo));
  return (
    <View style={styles.box}>
      <Touchable
        aria-expanded={!isFolded}
        onPress={() => setFolded(isFolded ? null : suggested)}
        style={styles.header}
      >
        <CustomText bold style={styles.title}>
          {strings.SUGGESTION_MESSAGE()}
        </CustomText>
        <Icon name={isFolded ? 'chevron-down' : 'chevron-up'} size={18} color={colors.basil500} />
      </Touchable>
      <Collapsible collapsed={isFolded} shouldAnimate={false}>
        {promos.map(promo => (
          <View key={promo.id} style={styles.row}>
            <PictureView source={pictures.promo_badge} style={styles.badge} />
            <View style={styles.texts}>
              <CustomText bold>{promo.name}</CustomText>
              <CustomText secondary>{strings.SAVES_QUANTITY(formatMoneyNoSpace(promo.saving))}</CustomText>
            </View>
            <SimpleCheckbox
              selected={isSelected}
              loading={isBusy || isLoading}
              accessibilityLabel={promo.name}
              onPress={() => press(promo)}
            />
          </View>
        ))}
      </Collapsible>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { margin: 12, borderRadius: 6, backgroundColor: colors.success50 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 12,
  },
  title: { color: colors.basil500 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12, paddingBottom: 12 },
  badge: { width: 32, height: 32 },
  texts: { flex: 1 },
});
