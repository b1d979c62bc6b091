import { CustomCheckboxList } from '@components/CustomCheckboxList';
import { ingredientCategories } from '@constants/pizzas';
import type { Side } from '@constants/products';
import { type Composition, changeIngredients } from '@services/pizza/composition';
import { getIngredientsByCategory, isFull, type ToppingList } from './toppingLists';

export interface ToppingTilesProps {
  list: ToppingList;
  /** The title above the tiles. */
  title?: string;
  composition: Composition;
  side: Side;
  /** Whether a topping can be put on one half of a whole pizza. */
  hasHalves?: boolean;
  onChange: (step: (before: Composition) => Composition) => void;
  /** Whether presses are ignored for a moment. */
  paused?: boolean;
}

/** The toppings of one category for a side of the pizza. A long press on one doubles it. */
export const ToppingTiles = (props: ToppingTilesProps) => {
  const { list, title, composition, side, onChange, paused = false } = props;
  const { category, isSingle, isLocked, options } = list;
  const isComplete = composition.size !== null && composition.crust !== null;
  const isCounted = !isSingle && category !== ingredientCategories.NOT_INGREDIENT;
  return (
    <CustomCheckboxList
      title={title}
      items={options}
      category={category}
      multiOption={!isSingle}
      inGrid={category !== ingredientCategories.NOT_INGREDIENT}
      disabled={isLocked}
      paused={!isComplete || isLocked || paused}
      isFull={!isComplete || (isCounted && isFull(composition, side))}
      enabledTooltip={isCounted}
      enabledTooltipSide={props.hasHalves ? undefined : side}
      selected={getIngredientsByCategory(composition, category)}
      onChange={(_, chosen) => onChange(before => changeIngredients(before, category, chosen))}
    />
  );
};
