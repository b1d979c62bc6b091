import { pictures } from '@assets';
import { type Side, sides } from '@constants/products';

const { ALL, LEFT, RIGHT } = sides;

const table: Record<Side, { icon: number; doubleIcon: number; disabledOptions: readonly Side[] }> = {
  [ALL]: {
    icon: pictures.circle_full,
    doubleIcon: pictures.circle_full_x2,
    disabledOptions: [LEFT, RIGHT],
  },
  [LEFT]: {
    icon: pictures.circle_half_1,
    doubleIcon: pictures.circle_half_1_x2,
    disabledOptions: [ALL, RIGHT],
  },
  [RIGHT]: {
    icon: pictures.circle_half_2,
    doubleIcon: pictures.circle_half_2_x2,
    disabledOptions: [LEFT, ALL],
  },
};

/** Returns the icon for a side of the pizza. */
export const getCheckboxSideIcon = (side: Side | undefined, double = false) =>
  side && table[side][double ? 'doubleIcon' : 'icon'];

/** Lists the sides that can't be chosen. A list for one side offers no other. */
export const getDisabledTooltipOptions = (side: Side | undefined): readonly Side[] =>
  side ? table[side].disabledOptions : [];
