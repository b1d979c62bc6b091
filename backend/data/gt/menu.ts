/*
 * Gives Guatemala's menu its texts by laying local wording over the shared Spanish texts that call
 * a size "Grande". Whatever isn't named here, such as sizes, changes and levels, comes from the
 * shared texts unchanged. The result reaches the rest of the backend through locals.ts, which
 * relies on the export being called menu. From there offersOf takes the names of offers and steps,
 * and uses twoPizzas as the heading of grouped offers.
 */
import type { MenuTexts } from '../local';
import { spanishWithGrande as spanish } from '../spanish';

/**
 * Spreading copies only one level, so each group has to spread its shared counterpart again before
 * its own entries; without that, the group would hold just the entries written here. Within a
 * group an entry is replaced whole, not merged. An override of a product or an offer must
 * therefore repeat any dropdown, options or variant that it should keep, and because these are
 * optional, the compiler doesn't notice one that was dropped. Options have no keys, only their
 * position: for cola, "Lata 355 ml" is the first and "1.5 L" the second.
 */
export const menu: MenuTexts = {
  ...spanish,
  pizzas: {
    ...spanish.pizzas,
    garden: { name: 'Vegetariana', description: 'Salsa de tomate, queso y champiñones frescos' },
    'bbq-chicken': {
      name: 'Pollo BBQ',
      description: 'Salsa barbacoa, queso, pollo a la parrilla y cebolla morada',
    },
    'ham-and-cheese': {
      name: 'Jamón y Queso',
      description: 'La de siempre: salsa de tomate, bastante queso y jamón',
    },
    inferno: { name: 'Infierno', description: 'Chorizo, jalapeños y cebolla. Pica de verdad' },
    'vegan-harvest': {
      name: 'Huerta Vegana',
      description: 'Queso vegano, champiñones, chile pimiento y aceitunas',
    },
    'four-seasons': {
      name: 'Cuatro Estaciones',
      description: 'Jamón serrano, champiñones, aceitunas y tomate fresco',
    },
    'your-own': {
      name: 'Armá tu pizza',
      description: 'Elegí la masa, la salsa y los ingredientes: los dos primeros van incluidos',
    },
    halves: { name: 'Mitad y mitad', description: 'Dos pizzas en una, para que nadie se pelee' },
  },
  complements: {
    ...spanish.complements,
    'dough-balls': {
      name: 'Bolitas de pan',
      description: 'Doce bocaditos calientes',
      options: ['Ajo y perejil', 'Canela y azúcar'],
    },
    cola: { name: 'Cola', description: 'Gaseosa', options: ['Lata 355 ml', '1.5 L'] },
    beer: { name: 'Cerveza', description: 'Lager bien fría', dropdown: 'Botella 350 ml' },
    water: { name: 'Agua pura', description: 'Sin gas', dropdown: '600 ml' },
    lemonade: { name: 'Limonada con soda', description: 'Hecha en el restaurante', dropdown: '470 ml' },
    wine: { name: 'Vino tinto', description: 'Malbec en botella pequeña', dropdown: 'Botella 187 ml' },
    cheesecake: { name: 'Cheesecake de fresa', description: 'Una porción' },
    'garlic-sauce': { name: 'Salsa de ajo', description: 'Para las orillas', dropdown: 'Vasito 40 g' },
    'honey-mustard-dip': { name: 'Mostaza y miel', description: 'Suave' },
  },
  ingredients: { ...spanish.ingredients, pepper: 'Chile pimiento' },
  steps: {
    ...spanish.steps,
    choosePizza: 'Elegí tu pizza',
    firstPizza: 'Elegí la primera pizza',
    secondPizza: 'Elegí la segunda pizza',
    thirdPizza: 'Elegí la tercera pizza',
    buildPizza: 'Armá tu pizza',
    addMore: 'Agregá más',
  },
  offers: {
    ...spanish.offers,
    'duo-combo': { name: 'Combo Refacción', description: 'Pizza mediana tal como viene y una bebida' },
    'your-own-combo': { name: 'Combo a tu Gusto', description: 'Armá tu pizza y sumale una entrada' },
    'beer-combo': { name: 'Combo Viernes Chapín', description: 'Pizza mediana y algo para brindar' },
    'tailored-combo': {
      name: 'Combo a tu Medida',
      description: 'Tu pizza en el tamaño y la masa que querás, con bebida',
    },
    'snack-combo': { name: 'Combo Boquitas', description: 'Para picar entre todos' },
    'party-combo': {
      name: 'Combo Piñata',
      description: 'Tres pizzas grandes, boquitas, gaseosas y postre para toda la familia',
    },
    'pepperoni-day': { name: 'Pepperoni del Día', description: 'Tu Pepperoni mediana a precio de cuate' },
    'silver-treat': {
      name: 'Antojo Plata',
      description: 'Pizza mediana y volcán de chocolate para clientes Plata',
    },
    'gold-treat': { name: 'Antojo Oro', description: 'Premium grande y una entrada para clientes Oro' },
    'sofa-night': {
      name: 'Noche de Sofá',
      description: 'Pizza grande y postre, solo con servicio a domicilio',
    },
  },
  twoPizzas: 'Llevate dos',
  banners: {
    ...spanish.banners,
    'banner-two-pizzas': 'Llevate dos grandes',
    'banner-lemonade': 'Limonada con soda',
  },
};
