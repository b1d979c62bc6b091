/*
 * Names a pizza's dough in each country's words, as a size and a crust joined by a comma. Shared
 * tables of sizes and crusts are spread into one flat record per country, where a later entry
 * replaces an earlier one, and doughName reads both words from that record. Sizes and crusts share
 * its keys, so a size may not have the same key as a crust.
 */
import type { Country, Crust, Size } from '../../wire/sets';

const sizes: Record<Size, string> = {
  personal: 'Personal',
  individual: 'Individual',
  regular: 'Regular',
  medium: 'Mediana',
  family: 'Familiar',
  extra_large: 'Gigante',
};

const crusts: Record<Crust, string> = {
  traditional: 'Tradicional',
  thin: 'Delgada',
  stuffed: 'Borde de queso mozzarella',
  parmesan: 'Masa parmesano',
  philadelphia: 'Borde de queso cheddar',
  original: 'Original',
  cauliflower: 'Masa de Coliflor',
  parmesan_base: 'Base Parmesano',
  pepperoni: 'Borde de pepperoni',
};

/**
 * The order matters: the five crusts written here win over the shared ones, while philadelphia,
 * cauliflower, parmesan_base and pepperoni keep the shared words.
 */
const central = {
  ...sizes,
  ...crusts,
  traditional: 'Tradicional Gruesa',
  thin: 'Delgada / Thin Crust',
  stuffed: 'Borde relleno de queso',
  parmesan: 'Borde Crujiente',
  original: 'Original Delgada',
};

/**
 * For cr and gt, so that family with thin reads "Grande, Delgada / Thin Crust". In pa, which
 * builds on central directly, family stays "Familiar".
 */
const inTenInches = { ...central, regular: 'Pizza 10”', family: 'Grande' };

/** The app's names of sizes and crusts, so that an order uses the same words as the menu. */
const names: Record<Country, Record<Size | Crust, string>> = {
  cl: { ...sizes, ...crusts },
  cr: inTenInches,
  pa: { ...central, extra_large: 'XLarge' },
  gt: inTenInches,
  es: {
    ...sizes,
    ...crusts,
    extra_large: 'XXL',
    traditional: 'Original',
    thin: 'Fina',
    parmesan: 'Borde gratinado parmesano',
    philadelphia: 'Borde de queso philadelphia',
  },
  pt: {
    ...sizes,
    medium: 'Média',
    extra_large: 'XXL',
    traditional: 'Original',
    thin: 'Fina',
    stuffed: 'Rebordo de queijo mozzarella',
    parmesan: 'Rebordo Gratinado de Parmesão',
    philadelphia: 'Rebordo de philadelphia',
    original: 'Original',
    cauliflower: 'Massa de couve-flor',
    parmesan_base: 'Base de parmesão',
    pepperoni: 'Rebordo de pepperoni',
  },
};

/** Returns a dough's name as receipts show it: "Familiar, Tradicional". */
export const doughName = (country: Country, size: Size, crust: Crust) =>
  `${names[country][size]}, ${names[country][crust]}`;
