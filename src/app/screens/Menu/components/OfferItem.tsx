/*
 * Draws an offer as a picture, a price bar that overlaps the picture's lower edge, the name and
 * description, and a round add button. The press handler sits on the add button alone and
 * dispatches openOffer with the whole offer. The visible price and the button's spoken label both
 * come from priceText, so they can't differ. Memoisation compares the offer by reference, so an
 * offer changed in place would not be drawn anew.
 */
import { CustomText } from '@components/CustomText';
import { Icon } from '@components/Icon';
import { ProductPicture } from '@components/ProductPicture';
import { Touchable } from '@components/Touchable';
import type { Promotion } from '@services/models/menu';
import { useAppDispatch } from '@state/hooks';
import { openOffer } from '@state/offer/open';
import { GAP, PICTURE_HEIGHT } from '@theme/cardLook';
import { colors } from '@theme/colors';
import { shadow } from '@theme/shadows';
import { ownTexts } from '@translations/tables';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { moneyText } from '../priceText';

/**
 * The keys are read back in upper snake case, so fromPrice is called as strings.FROM_PRICE, and
 * the argument takes the place of {{0}}.
 */
const strings = ownTexts(
  { fromPrice: 'Desde {{0}}', discount: '{{0}}% Off' },
  { fromPrice: 'Desde {{0}}', discount: '{{0}}% de Desconto' },
  { es: { discount: '{{0}}% de Descuento' } },
);

/**
 * A discount wins over any price: with discount 30 and price 9990 the card says 30% and shows no
 * amount. A discount of 0 counts as none and falls through to the price.
 */
const priceText = ({ discount, variants = [], customizable, minPrice, price }: Promotion) => {
  if (discount) return strings.DISCOUNT(discount);
  // A single variant is no choice, so it takes a second one, or a customizable offer, to get the
  // "from" wording.
  const hasOptions = variants.length > 1 || customizable;
  // The ?? keeps a minPrice of 0 and turns to price only when minPrice is null or undefined.
  return hasOptions ? strings.FROM_PRICE(moneyText(minPrice ?? price)) : moneyText(price);
};

/** The card of an offer in countries where combos are put together over several screens. */
export const OfferItem = memo(({ offer }: { offer: Promotion }) => {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.card}>
      <ProductPicture pictures={offer.pictures} style={styles.picture} />
      <View style={styles.bar}>
        {Boolean(offer.dropdownText) && (
          <CustomText selector textProps={{ numberOfLines: 1 }} style={styles.short}>
            {offer.dropdownText}
          </CustomText>
        )}
        <CustomText greenNoLink center textProps={{ numberOfLines: 1 }} style={styles.price}>
          {priceText(offer)}
        </CustomText>
      </View>
      <View style={styles.bottom}>
        <View style={styles.texts}>
          <CustomText subtitle textProps={{ numberOfLines: 3 }}>
            {offer.name}
          </CustomText>
          <CustomText secondary textProps={{ numberOfLines: 4 }}>
            {offer.description}
          </CustomText>
        </View>
        <Touchable
          role="button"
          aria-label={`${offer.name}, ${priceText(offer)}`}
          onPress={() => dispatch(openOffer(offer))}
          style={styles.add}
        >
          <Icon name="add" size={18} color={colors.white} />
        </Touchable>
      </View>
    </View>
  );
});
OfferItem.displayName = 'OfferItem';

/**
 * The bar is 40 high and pulled up by 20, so its upper half covers the picture; the two numbers
 * belong together.
 */
const styles = StyleSheet.create({
  card: { marginBottom: GAP, borderRadius: 5, backgroundColor: colors.white },
  picture: { height: PICTURE_HEIGHT, borderRadius: 5 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginTop: -20,
    marginHorizontal: 12,
    borderRadius: 5,
    backgroundColor: colors.white,
    ...shadow({ y: 2, opacity: 0.2, radius: 3, elevation: 2 }),
  },
  short: { width: '62%', paddingHorizontal: 10, borderRightWidth: 1, borderRightColor: colors.alto },
  price: { flex: 1 },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  texts: { flex: 1 },
  add: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.oceanGreen,
  },
});
