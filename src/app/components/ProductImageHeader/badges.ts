import { pictures } from '@assets';
import { ownTexts } from '@translations/tables';

const strings = ownTexts(
  {
    mild: 'Ligeramente picante',
    spicy: 'Condimentado',
    hot: 'Picante',
    vegetarian: 'Vegetariano',
    vegan: 'Vegano',
  },
  {
    mild: 'Ligeiramente picante',
    spicy: 'Apimentado',
    hot: 'Picante',
    vegetarian: 'Vegetariano',
    vegan: 'Vegano',
  },
);

export interface Badge {
  icon: number;
  text: string;
  color: string;
}

const NUTRITIONAL_BADGE = new Map<string, Badge>([
  ['spicy', { icon: pictures.ic_spicy, text: strings.SPICY(), color: '#D42A2A' }],
  ['hot', { icon: pictures.ic_hot, text: strings.HOT(), color: '#B50000' }],
  ['mild', { icon: pictures.ic_mild, text: strings.MILD(), color: '#8C723D' }],
  ['vegan', { icon: pictures.ic_vegan, text: strings.VEGAN(), color: '#487257' }],
  ['vegetarian', { icon: pictures.ic_vegetarian, text: strings.VEGETARIAN(), color: '#487257' }],
]);

/** The width and height of the icon. */
export const BADGE_ICON_SIZE = 15;

/** Returns the icon and text of a product's tag; undefined if the app doesn't know it. */
export const badgeOf = (tag: string | undefined) => NUTRITIONAL_BADGE.get(tag ?? '');
