import { CustomCheckboxList } from '@components/CustomCheckboxList';
import { TaggedTitle } from '@components/TaggedTitle';
import { ingredientCategories } from '@constants/pizzas';
import type { Side } from '@constants/products';
import { type Composition, changeToppings } from '@services/pizza/composition';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/pizzas';
import { StyleSheet, View } from 'react-native';
import { chosenOf, isFull, type ToppingList, toppingLists } from './toppingLists';

const { NOT_INGREDIENT } = ingredientCategories;

interface Props {
  composition: Composition;
  side: Side;
  onChange: (step: (before: Composition) => Composition) => void;
  /** What is eaten, or how the pizza is served. */
  kind: 'ingredients' | 'serving';
}

const tagOf = ({ isSingle, category }: ToppingList) => {
  if (isSingle) return strings.REQUIRED();
  return category === NOT_INGREDIENT ? strings.OPTIONAL() : undefined;
};

/** What can be put on a side of the pizza. A long press on an ingredient doubles it. */
export const ToppingLists = ({ composition, side, onChange, kind }: Props) => {
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const settings = useAppSelector(state => state.settings.settings);
  const lists = toppingLists(composition, side, catalogue, settings).filter(
    ({ category }) => (category === NOT_INGREDIENT) === (kind === 'serving'),
  );
  const isComplete = composition.size !== null && composition.crust !== null;

  return lists.map(list => (
    <View key={list.category} style={styles.list}>
      <TaggedTitle
        title={list.title}
        tag={tagOf(list)}
        invalid={list.isSingle && !chosenOf(composition, list.category).some(each => each.side === side)}
      />
      <CustomCheckboxList
        items={list.options}
        category={list.category}
        multiOption={!list.isSingle}
        disabled={list.isLocked}
        paused={!isComplete || list.isLocked}
        isFull={!isComplete || (!list.isSingle && kind === 'ingredients' && isFull(composition, side))}
        enabledTooltip={!list.isSingle && kind === 'ingredients'}
        enabledTooltipSide={side}
        selected={chosenOf(composition, list.category)}
        onChange={(_, chosen) => onChange(before => changeToppings(before, list.category, chosen))}
      />
    </View>
  ));
};

const styles = StyleSheet.create({ list: { marginTop: 20 } });
