import type { Country, Crust, Size } from '../../wire/sets';
import { locals } from './locals';

const spanish: Record<Crust, string> = {
  traditional: 'Tradicional',
  thin: 'Delgada',
  stuffed: 'Borde de queso',
  parmesan: 'Borde de parmesano',
  philadelphia: 'Borde philadelphia',
  original: 'Original',
  cauliflower: 'Masa de coliflor',
  parmesan_base: 'Base parmesano',
  pepperoni: 'Borde de pepperoni',
};

const portuguese: Record<Crust, string> = {
  traditional: 'Original',
  thin: 'Fina',
  stuffed: 'Rebordo de queijo',
  parmesan: 'Rebordo de parmesão',
  philadelphia: 'Rebordo philadelphia',
  original: 'Original',
  cauliflower: 'Massa de couve-flor',
  parmesan_base: 'Base de parmesão',
  pepperoni: 'Rebordo de pepperoni',
};

/** "Familiar, Tradicional", as a receipt says it. */
export function doughName(country: Country, size: Size, crust: Crust) {
  const sizeName = locals[country].menu.sizes[size];
  const crusts = country === 'pt' ? portuguese : { ...spanish, ...(country === 'es' && { thin: 'Fina' }) };
  return `${sizeName.charAt(0).toUpperCase()}${sizeName.slice(1)}, ${crusts[crust]}`;
}
