import { type GetItemRef, MenuItemDetails } from '@components/MenuItemDetails';
import type { MenuEntry, MenuVariant } from '@services/models/menu';
import type { PizzaDiscount } from '@state/loyalties/pizzaDiscount';
import { useState } from 'react';
import { MenuItemDescription } from './MenuItemDescription';
import { PointsOrPriceSelector } from './PointsOrPriceSelector';
import { Portions } from './Portions';

interface Props {
  item: MenuEntry & {
    /** The product's price in points. */
    pointsSpent?: number;
    isEnabled?: boolean;
  };
  /** Whether the customer can't pay with points. */
  pointsDisabled?: boolean;
  loading?: boolean;
  benefitsByUserLevel?: readonly PizzaDiscount[];
  getItemRef?: GetItemRef;
  onAddItemToCart: (isPriceChosen: boolean, variant?: MenuVariant) => unknown;
}

/** A suggested product, which is paid with points or money. */
export const SuggestedItem = (props: Props) => {
  const { item, pointsDisabled = false, loading = false, onAddItemToCart } = props;
  const [isPriceChosen, setIsPriceChosen] = useState(pointsDisabled);
  const [variant, setVariant] = useState(item.variants?.[0]);
  return (
    <MenuItemDetails
      item={item}
      getItemRef={props.getItemRef}
      control={
        <PointsOrPriceSelector
          points={item.pointsSpent}
          price={item.price}
          isPriceSelected={isPriceChosen}
          onSelectPrice={() => setIsPriceChosen(true)}
          onSelectPoints={() => setIsPriceChosen(false)}
          pointsDisabled={pointsDisabled}
          variants={item.variants}
          selectedVariant={variant}
          onSelectVariant={setVariant}
        />
      }
      note={<Portions item={item} />}
      disabled={loading || !item.isEnabled}
      onAdd={() => onAddItemToCart(isPriceChosen, variant)}
    >
      <MenuItemDescription item={item} benefitsByUserLevel={props.benefitsByUserLevel} />
    </MenuItemDetails>
  );
};
