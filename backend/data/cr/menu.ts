/*
 * Supplies the menu's words for `cr`, again as local wording laid over shared Spanish texts. The
 * base is `spanishWithGrande`, imported under the short name `spanish`, and the texts written here
 * follow it: the party combo, the gold treat and the banner for two pizzas all speak of "grande"
 * where `cl` says "familiar". The steps are worded anew because this country addresses the reader
 * with "vos", as in "Escogé" and "Armá".
 */
import type { MenuTexts } from '../local';
import { spanishWithGrande as spanish } from '../spanish';

/**
 * The spreads come first in each group, since a later key wins; moved to the end, they would undo
 * the local wording. Ingredient names and descriptions are separate strings that have to agree:
 * `mushroom` and `pepper` are Hongos and Chile dulce under `ingredients`, and `vegan-harvest` uses
 * the same words. Listing `options` doesn't mean that they are sold: `cr` has no
 * `sidesHaveOptions`, so `menuableOf` turns any side into a plain complement.
 */
export const menu: MenuTexts = {
  ...spanish,
  pizzas: {
    ...spanish.pizzas,
    'ham-and-cheese': {
      name: 'Jamón y Queso',
      description: 'La que nunca falla: salsa de tomate, queso y jamón',
    },
    inferno: { name: 'Infierno', description: 'Chorizo, jalapeños y cebolla. Pica duro' },
    'vegan-harvest': { name: 'Huerta Vegana', description: 'Queso vegano, hongos, chile dulce y aceitunas' },
    'your-own': {
      name: 'Armá tu pizza',
      description: 'Escogé la masa, la salsa y los ingredientes: los dos primeros van incluidos',
    },
    halves: { name: 'Mitad y mitad', description: 'Dos pizzas en una, para quedar bien con todos' },
  },
  complements: {
    ...spanish.complements,
    'dough-balls': {
      name: 'Bolitas de pan',
      description: 'Doce boquitas calientes',
      options: ['Ajo y culantro', 'Canela y azúcar'],
    },
    cola: { name: 'Cola', description: 'Gaseosa', options: ['355 ml', '1,5 L'] },
    beer: { name: 'Cerveza', description: 'Lager bien fría', dropdown: 'Botella 330 ml' },
    water: { name: 'Agua', description: 'Sin gas', dropdown: '600 ml' },
    lemonade: { name: 'Limonada con hierbabuena', description: 'Hecha en el local', dropdown: '470 ml' },
    wine: { name: 'Vino tinto', description: 'Cabernet en botella pequeña', dropdown: 'Botella 187 ml' },
    cheesecake: { name: 'Cheesecake de maracuyá', description: 'Una porción' },
    'garlic-sauce': { name: 'Salsa de ajo', description: 'Para los bordes', dropdown: 'Copita 40 g' },
  },
  ingredients: { ...spanish.ingredients, bacon: 'Tocineta', mushroom: 'Hongos', pepper: 'Chile dulce' },
  steps: {
    ...spanish.steps,
    choosePizza: 'Escogé tu pizza',
    firstPizza: 'Escogé la primera pizza',
    secondPizza: 'Escogé la segunda pizza',
    thirdPizza: 'Escogé la tercera pizza',
    buildPizza: 'Armá tu pizza',
    addMore: 'Agregá más',
  },
  offers: {
    ...spanish.offers,
    'duo-combo': { name: 'Combo Cafecito', description: 'Pizza mediana tal como viene y una bebida' },
    'your-own-combo': { name: 'Combo a tu Gusto', description: 'Armá tu pizza y sumale una entrada' },
    'beer-combo': { name: 'Combo Salida del Brete', description: 'Pizza mediana y algo para brindar' },
    'tailored-combo': {
      name: 'Combo a tu Medida',
      description: 'Tu pizza en el tamaño y la masa que querás, con bebida',
    },
    'snack-combo': { name: 'Combo Boquitas', description: 'Para picar entre todos' },
    'party-combo': {
      name: 'Combo Fiestón',
      description: 'Tres pizzas grandes, boquitas, gaseosas y postre para toda la barra',
    },
    'pepperoni-day': { name: 'Pepperoni del Día', description: 'Tu Pepperoni mediana a precio pura vida' },
    'silver-treat': {
      name: 'Gustito Plata',
      description: 'Pizza mediana y volcán de chocolate para clientes Plata',
    },
    'gold-treat': { name: 'Gustito Oro', description: 'Premium grande y una entrada para clientes Oro' },
  },
  twoPizzas: 'Llevate dos',
  banners: { ...spanish.banners, 'banner-two-pizzas': 'Llevate dos grandes' },
};
