/*
 * Holds the menu texts for Panama as differences from the shared Spanish ones. Each group first
 * spreads its Spanish counterpart and then replaces single entries, so a key that isn't listed
 * keeps the shared text. Groups that aren't mentioned at all come from the outermost spread. The
 * keys are identifiers that the rest of the backend uses to find a text, as products.ts does with
 * `menu.pizzas[plan.key]`, so only the texts may be translated.
 */
import type { MenuTexts } from '../local';
import { spanish } from '../spanish';

/**
 * Spreads copy one level only, so a group needs its own spread: without it, `sizes` would contain
 * nothing but `extra_large`. For the same reason a replaced entry must be complete. `ranch-dip`
 * has no `dropdown` here, so it has none at all, even if the Spanish entry has one. The order of
 * `options` matters too, because products.ts pairs them with prices and numbers them by position:
 * for `cola`, 'Lata 12 oz' takes the first price and '1.5 L' the second.
 */
export const menu: MenuTexts = {
  ...spanish,
  sizes: { ...spanish.sizes, extra_large: 'extra grande' },
  pizzas: {
    ...spanish.pizzas,
    'ham-and-cheese': {
      name: 'Jamón y Queso',
      description: 'La clásica: salsa de tomate, bastante queso y jamón',
    },
    inferno: { name: 'Infierno', description: 'Chorizo, jalapeños y cebolla. Pica en serio' },
    'vegan-harvest': { name: 'Huerta Vegana', description: 'Queso vegano, hongos, pimentón y aceitunas' },
    'your-own': {
      name: 'Arma tu pizza',
      description: 'Escoge la masa, la salsa y tus ingredientes: los dos primeros van incluidos',
    },
    halves: { name: 'Mitad y mitad', description: 'Dos pizzas en una y todos contentos' },
  },
  complements: {
    ...spanish.complements,
    'dough-balls': {
      name: 'Bolitas de pan',
      description: 'Doce bocaditos calientes',
      options: ['Ajo y culantro', 'Canela y azúcar'],
    },
    wedges: {
      name: 'Papas en gajos',
      description: 'Con cáscara, al horno',
      options: ['Porción individual', 'Para compartir'],
    },
    cola: { name: 'Cola', description: 'Soda', options: ['Lata 12 oz', '1.5 L'] },
    beer: { name: 'Cerveza', description: 'Lager bien fría', dropdown: 'Botella 12 oz' },
    water: { name: 'Agua', description: 'Sin gas', dropdown: 'Botella 20 oz' },
    lemonade: { name: 'Limonada con raspadura', description: 'Hecha en el local', dropdown: 'Vaso 16 oz' },
    wine: { name: 'Vino tinto', description: 'Merlot en botella pequeña', dropdown: 'Botella 187 ml' },
    cheesecake: { name: 'Cheesecake de maracuyá', description: 'Una porción' },
    'garlic-sauce': { name: 'Salsa de ajo', description: 'Para los bordes', dropdown: 'Vasito 1.5 oz' },
    'ranch-dip': { name: 'Ranch', description: 'Cremosa, con cebollina' },
    'honey-mustard-dip': { name: 'Mostaza y miel', description: 'Suave' },
  },
  ingredients: { ...spanish.ingredients, mushroom: 'Hongos' },
  steps: {
    ...spanish.steps,
    choosePizza: 'Escoge tu pizza',
    firstPizza: 'Escoge la primera pizza',
    secondPizza: 'Escoge la segunda pizza',
    thirdPizza: 'Escoge la tercera pizza',
  },
  offers: {
    ...spanish.offers,
    'family-combo': {
      name: 'Combo Familiar',
      description: 'Pizza familiar, soda y algo más',
      variant: 'Familiar',
    },
    'duo-combo': { name: 'Combo Dúo', description: 'Pizza mediana tal como viene y una bebida' },
    'your-own-combo': { name: 'Combo a tu Gusto', description: 'Arma tu pizza y súmale una entrada' },
    'beer-combo': { name: 'Combo Viernes Chiquito', description: 'Pizza mediana y algo para brindar' },
    'snack-combo': { name: 'Combo Picadera', description: 'Para picar entre todos' },
    'party-combo': {
      name: 'Combo Parkin',
      description: 'Tres familiares, picadera, sodas y postre para el grupo entero',
    },
    'pepperoni-day': { name: 'Pepperoni del Día', description: 'Tu Pepperoni mediana a precio de quincena' },
    'two-extra-large': {
      name: 'Dúo Extra Grande',
      description: 'Dos pizzas extra grandes',
      variant: 'Extra grandes',
    },
    'silver-treat': {
      name: 'Gusto Plata',
      description: 'Pizza mediana y volcán de chocolate para clientes Plata',
    },
    'gold-treat': { name: 'Gusto Oro', description: 'Premium familiar y una entrada para clientes Oro' },
  },
  banners: { ...spanish.banners, 'banner-lemonade': 'Limonada con raspadura' },
};
