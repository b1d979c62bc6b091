/*
 * Supplies the menu's words for `cl` by laying local wording over the shared Spanish texts. Each
 * group first spreads its shared counterpart and then names the entries that differ, so a later
 * key wins and everything not named keeps the shared wording. Prices, sizes and ids are not
 * decided here: the keys, such as `garden` or `duo-combo`, tie a text to its product or offer and
 * have to stay as they are when a name changes.
 */
import type { MenuTexts } from '../local';
import { spanish } from '../spanish';

/**
 * Spreading goes one level deep, with two consequences. A group that is replaced needs its own
 * spread, or it would lose all the shared entries. An entry is replaced as a whole: `cola` has
 * only the name, description and options written here, and nothing is merged in from the shared
 * one. Entries that aren't replaced are the same objects as in `spanish`, so changing one in place
 * would change it there too. Names also recur inside descriptions as separate strings: `chorizo`
 * is called Longaniza both under `ingredients` and in the text of `inferno`.
 */
export const menu: MenuTexts = {
  ...spanish,
  pizzas: {
    ...spanish.pizzas,
    garden: { name: 'Vegetariana', description: 'Salsa de tomate, queso y champiñones salteados' },
    'bbq-chicken': { name: 'Pollo BBQ', description: 'Salsa BBQ, queso, pollo asado y cebolla morada' },
    'ham-and-cheese': {
      name: 'Jamón Queso',
      description: 'La de siempre: salsa de tomate, harto queso y jamón',
    },
    inferno: { name: 'Infierno', description: 'Longaniza, jalapeños y cebolla. Pica de verdad' },
    'vegan-harvest': {
      name: 'Huerto Vegano',
      description: 'Queso vegano, champiñones, pimentón y aceitunas',
    },
    'four-seasons': {
      name: 'Cuatro Estaciones',
      description: 'Jamón serrano, champiñones, aceitunas y tomate fresco',
    },
    'your-own': {
      name: 'Arma tu pizza',
      description: 'Elige la masa, la salsa y tus ingredientes: los dos primeros van por nosotros',
    },
    halves: { name: 'Mitad y mitad', description: 'Dos pizzas en una, para no pelear' },
  },
  complements: {
    ...spanish.complements,
    'dough-balls': {
      name: 'Bolitas de masa',
      description: 'Doce bocados tibios',
      options: ['Ajo y perejil', 'Canela y azúcar'],
    },
    wedges: {
      name: 'Papas rústicas',
      description: 'Con cáscara, al horno',
      options: ['Porción individual', 'Para compartir'],
    },
    cola: { name: 'Cola', description: 'Bebida', options: ['350 cc', '1,5 L'] },
    beer: { name: 'Cerveza', description: 'Lager bien helada', dropdown: 'Botella 330 cc' },
    water: { name: 'Agua mineral', description: 'Sin gas', dropdown: '500 cc' },
    lemonade: { name: 'Limonada menta jengibre', description: 'Hecha en la tienda', dropdown: '400 cc' },
    wine: { name: 'Vino tinto', description: 'Carménère del valle central', dropdown: 'Botella 187 cc' },
    'chocolate-cake': { name: 'Volcán de chocolate', description: 'Tibio y con el centro líquido' },
    cheesecake: { name: 'Cheesecake de frambuesa', description: 'Una porción' },
    'garlic-sauce': { name: 'Salsa de ajo', description: 'Para los bordes', dropdown: 'Pocillo 40 g' },
    'grated-cheese': { name: 'Queso rallado', description: null, dropdown: 'Sobre 10 g' },
    'ranch-dip': { name: 'Ranch', description: 'Cremosa, con ciboulette' },
  },
  ingredients: { ...spanish.ingredients, chorizo: 'Longaniza' },
  offers: {
    ...spanish.offers,
    'family-combo': {
      name: 'Combo Familiar',
      description: 'Pizza familiar, bebida y algo más',
      variant: 'Familiar',
    },
    'duo-combo': { name: 'Combo Once', description: 'Pizza mediana tal como viene y un bebestible' },
    'your-own-combo': { name: 'Combo a tu Pinta', description: 'Arma tu pizza y súmale un picoteo' },
    'beer-combo': { name: 'Combo After Office', description: 'Pizza mediana y algo para brindar' },
    'snack-combo': { name: 'Combo Picoteo', description: 'Para compartir mientras llega el resto' },
    'party-combo': {
      name: 'Combo Cumpleaños',
      description: 'Tres familiares, picoteo, bebidas y postre para todo el curso',
    },
    'pepperoni-day': { name: 'Pepperoni del Día', description: 'Tu Pepperoni mediana a precio de amigo' },
    'silver-treat': {
      name: 'Regalón Plata',
      description: 'Pizza mediana y volcán de chocolate para clientes Plata',
    },
    'gold-treat': { name: 'Regalón Oro', description: 'Premium familiar y picoteo para clientes Oro' },
    'sofa-night': {
      name: 'Noche de Sillón',
      description: 'Pizza familiar y postre, solo con despacho a domicilio',
    },
  },
  twoPizzas: 'Lleva dos',
  banners: {
    ...spanish.banners,
    'banner-two-pizzas': 'Lleva dos familiares',
    'banner-lemonade': 'Limonada hecha en la tienda',
    'banner-last-summer': 'Verano helado',
  },
};
