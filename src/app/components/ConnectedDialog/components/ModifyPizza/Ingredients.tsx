/*
 * Arranges the ingredients as an outer section that holds one inner section per category, each
 * with a wrapping row of tiles. The composition comes from above and changes travel back up
 * through `onChange`; the open or closed state lives here, separately for each section. While
 * rendering, every option is looked up in the composition to find its portion, and the limits on
 * size, crust and number of ingredients decide which tiles can be pressed.
 */
import { CustomText } from '@components/CustomText';
import { isFull, type ToppingList } from '@components/PizzaCustomizer/toppingLists';
import { Separator } from '@components/Separator';
import { ingredientCategories } from '@constants/pizzas';
import { sides } from '@constants/products';
import type { Composition } from '@services/pizza/composition';
import { hasHalves, portionOf } from '@services/pizza/portions';
import { fonts } from '@theme/fonts';
import { useToggle } from '@utils/useToggle';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Foldable } from './Foldable';
import { IngredientCheckbox } from './IngredientCheckbox';
import { strings } from './strings';

interface Props {
  composition: Composition;
  onChange: (step: (before: Composition) => Composition) => void;
}

interface ListProps extends Props {
  list: ToppingList;
  /** Whether the section is open. Its list opens with it. */
  isShown: boolean;
}

/** Lists the ingredients of one category. */
const IngredientCheckboxList = ({ list, isShown, composition, onChange }: ListProps) => {
  const { category, title, options, isLocked } = list;
  // Each category can be folded on its own, independent of the others.
  const [isOpen, setIsOpen] = useState(true);
  // Options in this category don't count as ingredients here: a full pizza doesn't block them, and
  // they offer no portions.
  const isServing = category === ingredientCategories.NOT_INGREDIENT;
  // Without both a size and a crust, every tile is disabled.
  const isComplete = composition.size !== null && composition.crust !== null;
  // On a full pizza this disables just the tiles that aren't chosen yet. A chosen ingredient has a
  // portion, so it can still be changed or removed to make room.
  const hasRoom = isServing || !isFull(composition, sides.ALL);

  // Reopens a list that the customer had folded when the outer section opens again. It depends on
  // `isShown` alone, so folding the list while the outer section stays open isn't undone.
  useEffect(() => {
    if (isShown) setIsOpen(true);
  }, [isShown]);

  return (
    <Foldable
      title={title}
      header={<Separator text={title} />}
      isOpen={isOpen}
      onToggle={() => setIsOpen(!isOpen)}
    >
      <View style={styles.tiles}>
        {options.map(option => {
          // Undefined if the option isn't on the pizza. Its side and quantity are passed as
          // separate props, so the memoised tile compares plain values instead of an object.
          const portion = portionOf(composition, option);
          return (
            <IngredientCheckbox
              key={option.id}
              ingredient={option}
              side={portion?.side}
              quantity={portion?.quantity}
              disabled={!isComplete || isLocked || (!portion && !hasRoom)}
              hasPortions={!isServing && !option.unavailableForHalves}
              hasHalves={hasHalves(composition)}
              onChange={onChange}
            />
          );
        })}
      </View>
    </Foldable>
  );
};

/** Lists the ingredients for a pizza by category. */
export const Ingredients = ({ lists, ...props }: Props & { lists: readonly ToppingList[] }) => {
  // Used for the hint in the header that tells the customer how many ingredients to choose.
  const { minIngredients, maxIngredients } = props.composition;
  const [isOpen, toggle] = useToggle(true);
  return (
    <Foldable
      title={strings.CAPITALIZE_INGREDIENTS()}
      header={
        <>
          <CustomText textProps={{ role: 'heading' }} style={fonts.ingredientsTitle}>
            {strings.CAPITALIZE_INGREDIENTS()}
          </CustomText>
          <CustomText style={fonts.ingredientsInfoTitle}>
            {strings.CHOOSE(minIngredients, maxIngredients)}
          </CustomText>
        </>
      }
      isOpen={isOpen}
      onToggle={toggle}
    >
      {lists.map(list => (
        <IngredientCheckboxList key={list.category} {...props} list={list} isShown={isOpen} />
      ))}
    </Foldable>
  );
};

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingVertical: 8 },
});
