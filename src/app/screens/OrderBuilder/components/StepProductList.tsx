import { mayBuyAlcohol, openProductSheet } from '@components/productSheets';
import type { GroupProduct } from '@services/models/cart';
import { asSide, isAlcoholicDrink, saucesFor } from '@services/offer/menu';
import { choicesOf, type Offer, type OfferStep, pickOf, type StepChoice } from '@services/offer/steps';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { canSellAlcohol } from '@state/menu/alcohol';
import { strings } from '@translations/menu';
import { useRest } from '@utils/useRest';
import { FlatList, StyleSheet } from 'react-native';
import { hasQuestions, StepSheet } from '../StepSheet';
import { StepProductCard } from './StepProductCard';

interface Props {
  offer: Offer;
  step: OfferStep;
  /** Runs when a product is selected. `isFromSheet` is true if a sheet has asked for details. */
  onChoose: (item: GroupProduct, isFromSheet: boolean) => void;
  onTakeOut: (item: GroupProduct) => void;
}

/** Lists the products of a step. A press selects one, or opens its sheet first; another press removes it. */
export const StepProductList = ({ offer, step, onChoose, onTakeOut }: Props) => {
  const dispatch = useAppDispatch();
  const takesPresses = useRest();
  const pick = useAppSelector(state => state.offer.selectedOfferItems[step.id]);
  const menu = useAppSelector(state => state.menu.menuList);
  const sellsAlcohol = useAppSelector(canSellAlcohol);
  const { openingAlcoholTime, closingAlcoholTime } = useAppSelector(({ settings }) => settings.settings);

  const press = (choice: StepChoice) => {
    if (choice.isChosen && pick) return onTakeOut(pick);
    if (isAlcoholicDrink(menu, choice.product) && !dispatch(mayBuyAlcohol())) return;
    const sauces = saucesFor(menu, choice.product);
    if (!hasQuestions(choice, sauces)) {
      const [sauce] = sauces;
      return onChoose(pickOf(choice.product, sauce && asSide(sauce)), false);
    }
    dispatch(
      openProductSheet(
        choice.product,
        <StepSheet offer={offer} step={step} choice={choice} onChoose={item => onChoose(item, true)} />,
      ),
    );
  };

  return (
    <FlatList
      data={choicesOf(step, pick)}
      keyExtractor={({ product }) => String(product.menuable.productId)}
      renderItem={({ item }) => (
        <StepProductCard
          step={step}
          choice={item}
          pick={item.isChosen ? pick : undefined}
          note={
            isAlcoholicDrink(menu, item.product) && !sellsAlcohol
              ? strings.ALCOHOL_MESSAGE(openingAlcoholTime, closingAlcoholTime)
              : undefined
          }
          onPress={() => press(item)}
        />
      )}
      bounces={false}
      persistentScrollbar
      style={[styles.list, !takesPresses && styles.untouchable]}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  untouchable: { pointerEvents: 'box-only' },
  content: { gap: 10, padding: 16, paddingTop: 8 },
});
