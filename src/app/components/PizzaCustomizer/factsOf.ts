import type { MenuEntry } from '@services/models/menu';
import { type Composition, getSelectedVariant, withVersion } from '@services/pizza/composition';

/** Returns the menu's data about a pizza in its selected size and crust. */
export const factsOf = ({ variants }: MenuEntry, composition: Composition) => {
  const { size, crust } = withVersion(composition);
  const chosen = getSelectedVariant(composition, size, crust);
  return variants?.find(({ menuableId }) => menuableId === chosen?.menuableId)?.menuable.nutritionalInfo;
};
