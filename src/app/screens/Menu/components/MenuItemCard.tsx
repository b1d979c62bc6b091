import { pictures } from '@assets';
import { NutritionalTagIcons } from '@components/NutritionalTagIcons';
import { PictureView } from '@components/PictureView';
import { openProduct } from '@components/productSheets';
import { SaleHours } from '@components/SaleHours';
import type { MenuEntry } from '@services/models/menu';
import { cartItemQuantitySelector } from '@state/cart/selectors';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { shouldShowAlcoholNotAvailableMessage } from '@state/menu/alcohol';
import { useIsRebranded } from '@theme/cardLook';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { getDefaultVariantWithPrice } from '../priceText';
import { strings } from '../strings';
import { useLevelBenefit } from '../useLevelBenefit';
import { CardFrame } from './CardFrame';
import { LevelTag } from './LevelTag';

/** A product on the menu. A press adds it to the cart, or opens its sheet if there is something to choose. */
export const MenuItemCard = memo(({ entry }: { entry: MenuEntry }) => {
  const dispatch = useAppDispatch();
  const { menuable } = entry;
  const quantity = useAppSelector(state => cartItemQuantitySelector(state, entry));
  const { discountNote, isFree } = useLevelBenefit(entry);
  const isOutOfHours = useAppSelector(state => shouldShowAlcoholNotAvailableMessage(state, entry));
  // The older design doesn't show the hours of sale, so a press has no effect then.
  const tellsHours = useIsRebranded() && isOutOfHours;
  return (
    <CardFrame
      name={menuable.name}
      description={menuable.description}
      mostLines={2}
      pictures={menuable.pictures}
      multiplier={menuable.loyaltyMultiplier}
      quantity={quantity}
      obstacle={tellsHours && <SaleHours />}
      buttonText={isFree ? strings.FREE().toUpperCase() : getDefaultVariantWithPrice(entry)}
      disabled={tellsHours}
      onPress={() => dispatch(openProduct(entry))}
    >
      {Boolean(menuable.foodType?.length) && <NutritionalTagIcons tags={menuable.foodType} />}
      {discountNote !== null && <LevelTag text={discountNote} />}
      {tellsHours && <PictureView source={pictures.ban} style={styles.ban} />}
    </CardFrame>
  );
});
MenuItemCard.displayName = 'MenuItemCard';

const styles = StyleSheet.create({
  ban: { width: 20, height: 20 },
});
