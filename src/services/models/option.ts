import type { Side } from '@constants/products';
import type { Picture } from './picture';

/** An option of a list, such as a kind of address, a day, a size or an ingredient. */
export interface OptionItem {
  id: number;
  name?: string;
  /** The option's value, if it differs from the id. */
  option?: string | number;
  /** The category of an ingredient. */
  category?: string;
  /** The surcharge for this option. */
  delta?: number;
  /** Whether the ingredient counts towards the pizza's number of toppings. */
  priceModifier?: boolean;
  /** Whether the base price includes the ingredient. */
  base?: boolean;
  /** The id of the combo's step. */
  offerGroupId?: number;
  /** Whether the ingredient belongs to the product's recipe. */
  isDefaultIngredient?: boolean;
  /** Whether the option is selected for the customer, who can't change it. */
  preselected?: boolean;
  /** Whether the ingredient is only available for whole pizzas. */
  unavailableForHalves?: boolean;
  /** A picture from the app's own files. */
  icon?: number;
  pictures?: readonly Picture[];
  side?: Side;
  quantity?: number;
}

/** A selected option. */
export type SelectedCheckboxItem<Item extends OptionItem = OptionItem> = Item & {
  side: Side;
  /** The number of portions: 1 or 2. */
  quantity: number;
  /** Whether the option affects the price. Only options that a list has selected by itself have this field. */
  calculatePrice?: boolean;
};
