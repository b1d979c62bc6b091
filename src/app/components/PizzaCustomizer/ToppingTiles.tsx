import { CustomCheckboxList } from '@components/CustomCheckboxList';
import { ingredientCategories } from '@constants/pizzas';
import type { Side } from '@constants/products';
import { type Composition, changeIngredients } from '@services/pizza/composition';
import { getIngredientsByCategory, isFull, type ToppingList } from './toppingLists';

export interface ToppingTilesProps {
  list: ToppingList;
  /** Stands above the tiles, with a line. */
  title?: string;
  composition: Composition;
  side: Side;
  /** What goes on a whole pizza can also go on one half of it. */
  hasHalves?: boolean;
  onChange: (step: (before: Composition) => Composition) => void;
  /** Takes no presses for a moment. */
  paused?: boolean;
}

/** What of one kind can be put on a side of the pizza. A long press on an ingredient doubles it. */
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
