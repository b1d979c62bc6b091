import type { Side } from '@constants/products';
import type { Picture } from './picture';

/** One of the options that a list offers: a kind of address, a day, a size, an ingredient. */
export interface OptionItem {
  id: number;
  name?: string;
  /** What the option stands for, where its id doesn't say it. */
  option?: string | number;
  /** Of an ingredient. */
  category?: string;
  /** What it adds to the price. */
  delta?: number;
  /** It counts as one more ingredient. */
  priceModifier?: boolean;
  /** The base price includes it. */
  base?: boolean;
  /** The group of a combo that it belongs to. */
  offerGroupId?: number;
  /** It belongs to the product's own recipe. */
  isDefaultIngredient?: boolean;
  /** Chosen for the customer, who can't change it. */
  preselected?: boolean;
  /** It can only go on a whole pizza. */
  unavailableForHalves?: boolean;
  /** A picture of the app's own. */
  icon?: number;
  pictures?: readonly Picture[];
  side?: Side;
  quantity?: number;
}

/** An option that was chosen. */
export type SelectedCheckboxItem<Item extends OptionItem = OptionItem> = Item & {
  side: Side;
  /** 2 for a double portion. */
  quantity: number;
  /** Whether the price counts it. Only options that a list has chosen by itself say so. */
  calculatePrice?: boolean;
};
