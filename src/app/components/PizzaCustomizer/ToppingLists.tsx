/*
 * Renders the toppings for one side of a pizza as titled sections, one per category. toppingLists
 * works out the lists from the composition, the catalogue and the settings; they are then narrowed
 * to ingredients or serving instructions. The component keeps no choices itself: a press in the
 * tiles goes up through onChange as a step that turns the latest composition into a new one.
 */
import { ingredientCategories, pizzaOptionsOrder } from '@constants/pizzas';
import type { Side } from '@constants/products';
import type { Composition } from '@services/pizza/composition';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/pizzas';
import { StyleSheet, View } from 'react-native';
import { TaggedSectionTitle } from './TaggedSectionTitle';
import { ToppingTiles } from './ToppingTiles';
import { getIngredientsByCategory, isBaseSauceDisabled, toppingLists } from './toppingLists';

const { BASE_SAUCE, NOT_INGREDIENT } = ingredientCategories;

interface Props {
  composition: Composition;
  side: Side;
  onChange: (step: (before: Composition) => Composition) => void;
  /** Whether to show the ingredients, or instructions such as "not sliced". */
  kind: 'ingredients' | 'serving';
}

const categoryTag = (category: string) => {
  // toppingLists sets isSingle for exactly these categories, so the required tag stands on the
  // same sections that can be marked invalid.
  if (pizzaOptionsOrder.includes(category)) return strings.REQUIRED();
  return category === NOT_INGREDIENT ? strings.OPTIONAL() : undefined;
};

/** The toppings for one side of a pizza. */
export const ToppingLists = ({ composition, side, onChange, kind }: Props) => {
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const settings = useAppSelector(state => state.settings.settings);
  // Two booleans are compared: 'serving' keeps just NOT_INGREDIENT, and 'ingredients' keeps
  // everything else. A sauce fixed by the recipe is left out altogether.
  const lists = toppingLists(composition, side, catalogue, settings).filter(
    ({ category }) =>
      (category === NOT_INGREDIENT) === (kind === 'serving') &&
      !(category === BASE_SAUCE && isBaseSauceDisabled(composition, side)),
  );

  return lists.map(list => (
    <View key={list.category} style={styles.list}>
      <TaggedSectionTitle
        title={list.title}
        tag={categoryTag(list.category)}
        invalid={
          list.isSingle &&
          !getIngredientsByCategory(composition, list.category).some(each => each.side === side)
        }
      />
      <ToppingTiles list={list} composition={composition} side={side} onChange={onChange} />
    </View>
  ));
};

const styles = StyleSheet.create({ list: { marginTop: 20 } });
