import { ProductImageHeader } from '@components/ProductImageHeader';
import { getLargeProductImage } from '@services/menu/productImages';
import type { MenuEntry } from '@services/models/menu';
import { type Composition, getSelectedVariant, withVersion } from '@services/pizza/composition';

interface Props {
  entry: MenuEntry;
  composition: Composition;
}

/** What is known of the pizza in its size and crust. */
export const factsOf = ({ variants }: MenuEntry, composition: Composition) => {
  const { size, crust } = withVersion(composition);
  const chosen = getSelectedVariant(composition, size, crust);
  return variants?.find(({ menuableId }) => menuableId === chosen?.menuableId)?.menuable.nutritionalInfo;
};

/** The top of the sheet of a pizza of the menu. What it is made of scrolls with what can be chosen. */
export const ProductHeader = ({ entry, composition }: Props) => {
  const { name, pictures, foodType } = entry.menuable;
  return (
    <ProductImageHeader
      title={name}
      image={getLargeProductImage(pictures)}
      foodType={foodType?.[0]}
      nutritionalInfo={factsOf(entry, composition)}
    />
  );
};
