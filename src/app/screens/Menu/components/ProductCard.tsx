/*
 * Connects a menu entry to CardFrame: it reads the quantity in the cart, the customer's level
 * benefit and the alcohol hours from the store, and turns them into texts and a disabled state. A
 * press dispatches openProduct with the entry. The level tag and the food icons are passed as
 * children of the frame.
 */
import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { openProduct } from '@components/productSheets';
import type { MenuEntry } from '@services/models/menu';
import { quantityOfProduct } from '@state/cart/selectors';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { canSellAlcohol } from '@state/menu/alcohol';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { priceText } from '../priceText';
import { heights } from '../rows';
import { strings } from '../strings';
import { useLevelBenefit } from '../useLevelBenefit';
import { CardFrame } from './CardFrame';
import { LevelTag } from './LevelTag';

/**
 * Maps a food type to its picture. A type without an entry here is skipped when the card is drawn,
 * so an unknown one does no harm.
 */
const tags = new Map<string, number>([
  ['mild', pictures.ic_mild],
  ['spicy', pictures.ic_spicy],
  ['hot', pictures.ic_hot],
  ['vegetarian', pictures.ic_vegetarian],
  ['vegan', pictures.ic_vegan],
]);

/** A product of the menu. A press puts it into the cart, or asks first how the customer wants it. */
export const ProductCard = memo(({ entry }: { entry: MenuEntry }) => {
  const dispatch = useAppDispatch();
  const { menuable } = entry;
  const quantity = useAppSelector(state => quantityOfProduct(state, entry));
  // This flag changes at the start and end of each pricing, so every mounted card is drawn anew
  // both times.
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const { discountNote, isFree } = useLevelBenefit(entry.menuableId, menuable.name);
  // The hours are checked only for alcohol; for any other product the selector stops at isAlcohol.
  const isOutOfHours = useAppSelector(state => menuable.isAlcohol && !canSellAlcohol(state));
  const { openingAlcoholTime, closingAlcoholTime } = useAppSelector(({ settings }) => settings.settings);
  return (
    <CardFrame
      height={heights.card}
      name={menuable.name}
      description={menuable.description}
      descriptionLines={2}
      pictures={menuable.pictures}
      multiplier={menuable.loyaltyMultiplier}
      quantity={quantity}
      note={isOutOfHours ? strings.ALCOHOL_MESSAGE(openingAlcoholTime, closingAlcoholTime) : undefined}
      buttonText={isFree ? strings.FREE().toUpperCase() : priceText(entry)}
      disabled={isBusy || isOutOfHours}
      onPress={() => dispatch(openProduct(entry))}
    >
      {discountNote !== null && <LevelTag text={discountNote} />}
      {menuable.foodType.map(tag => {
        // Compared with undefined and not by truthiness, since pictures are numbers here and 0
        // would count as missing.
        const icon = tags.get(tag);
        return icon !== undefined && <PictureView key={tag} source={icon} style={styles.tag} />;
      })}
    </CardFrame>
  );
});
ProductCard.displayName = 'ProductCard';

const styles = StyleSheet.create({ tag: { width: 15, height: 15 } });
