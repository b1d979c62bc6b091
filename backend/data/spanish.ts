import type { MenuTexts } from './local';

/** The menu's words in most Spanish-speaking countries. Each country can replace some of them. */
export const spanish = {
  sizes: {
    personal: 'personal',
    individual: 'individual',
    regular: 'regular',
    medium: 'mediana',
    family: 'familiar',
    extra_large: 'gigante',
  },
  pizzas: {
    pepperoni: { name: 'Pepperoni', description: 'Salsa de tomate, queso y pepperoni' },
    garden: { name: 'Vegetariana', description: 'Salsa de tomate, queso y hongos frescos' },
    'bbq-chicken': {
      name: 'Pollo BBQ',
      description: 'Salsa BBQ, queso, pollo a la parrilla y cebolla morada',
    },
    sea: { name: 'Del Mar', description: 'Camarones y queso' },
    'four-seasons': {
      name: 'Cuatro Estaciones',
      description: 'Jamón serrano, hongos, aceitunas y tomate fresco',
    },
  },
  complements: {
    'garlic-bread': {
      name: 'Palitos de ajo',
      description: 'Recién horneados, con mantequilla de ajo',
      dropdown: '8 unidades',
    },
    wings: { name: 'Alitas', description: 'Doradas al horno, con salsa a elección', dropdown: '6 unidades' },
    wedges: {
      name: 'Papas gajo',
      description: 'Con cáscara, al horno',
      options: ['Porción personal', 'Para compartir'],
    },
    'chocolate-cake': { name: 'Volcán de chocolate', description: 'Caliente y con el centro líquido' },
    'grated-cheese': { name: 'Queso en polvo', description: null, dropdown: 'Sobre 10 g' },
    'bbq-dip': { name: 'BBQ', description: 'Ahumada y dulce' },
    'ranch-dip': { name: 'Ranch', description: 'Cremosa, con cebollín' },
    'honey-mustard-dip': { name: 'Mostaza miel', description: 'Suave' },
  },
  ingredients: {
    'tomato-sauce': 'Tomate',
    'bbq-sauce': 'BBQ',
    'normal-sauce': 'Normal',
    'extra-sauce': 'Extra salsa',
    cheese: 'Queso',
    'double-cheese': 'Doble queso',
    'vegan-cheese': 'Queso vegano',
    'pepperoni-slice': 'Pepperoni',
    ham: 'Jamón',
    chicken: 'Pollo',
    bacon: 'Tocino',
    chorizo: 'Chorizo',
    mushroom: 'Champiñón',
    olive: 'Aceituna',
    onion: 'Cebolla',
    pepper: 'Pimentón',
    jalapeno: 'Jalapeño',
    pineapple: 'Piña',
    'fresh-tomato': 'Tomate fresco',
    'blue-cheese': 'Queso azul',
    shrimp: 'Camarón',
    'cured-ham': 'Jamón serrano',
    'cream-cheese-shot': 'Shot de queso crema',
    uncut: 'Sin cortar',
  },
  steps: {
    choosePizza: 'Elige tu pizza',
    firstPizza: 'Elige la primera pizza',
    secondPizza: 'Elige la segunda pizza',
    thirdPizza: 'Elige la tercera pizza',
    buildPizza: 'Arma tu pizza',
    addMore: 'Agrega más',
  },
  offers: {
    'family-combo': {
      name: 'Combo Familiar',
      description: 'Pizza familiar, gaseosa y algo más',
      variant: 'Familiar',
    },
    'tailored-combo': {
      name: 'Combo a tu Medida',
      description: 'Tu pizza en el tamaño y la masa que quieras, con bebida',
    },
    'two-medium': { name: 'Dúo Mediano', description: 'Dos pizzas medianas', variant: 'Medianas' },
    'two-family': { name: 'Dúo Familiar', description: 'Dos pizzas familiares', variant: 'Familiares' },
    'two-extra-large': { name: 'Dúo Gigante', description: 'Dos pizzas gigantes', variant: 'Gigantes' },
    'premium-discount': { name: '20% en Premium', description: 'Las premium familiares con descuento' },
    'sofa-night': {
      name: 'Noche de Sofá',
      description: 'Pizza familiar y postre, solo con entrega a domicilio',
    },
    'last-chance': {
      name: 'Última Oportunidad',
      description: 'Pizza mediana a mitad de precio, por pocos días',
    },
  },
  twoPizzas: 'Llévate dos',
  changes: { added: 'con', removed: 'sin' },
  levels: ['Invitado', 'Bronce', 'Plata', 'Oro'],
  banners: {
    'banner-pepperoni': 'Pepperoni familiar',
    'banner-family-combo': 'Combo Familiar',
    'banner-two-pizzas': 'Llévate dos familiares',
    'banner-lemonade': 'Limonada con hierbabuena',
    'banner-last-summer': 'Verano bien frío',
  },
} satisfies { [Section in keyof MenuTexts]?: Partial<MenuTexts[Section]> };

/** The same words where the family size is called "Grande". */
export const spanishWithGrande = {
  ...spanish,
  sizes: { ...spanish.sizes, family: 'grande' },
  offers: {
    ...spanish.offers,
    'family-combo': {
      name: 'Combo Familiar',
      description: 'Pizza grande, gaseosa y algo más',
      variant: 'Grande',
    },
    'two-family': { name: 'Dúo Grande', description: 'Dos pizzas grandes', variant: 'Grandes' },
    'premium-discount': { name: '20% en Premium', description: 'Las premium grandes con descuento' },
    'sofa-night': {
      name: 'Noche de Sofá',
      description: 'Pizza grande y postre, solo con entrega a domicilio',
    },
  },
  banners: { ...spanish.banners, 'banner-pepperoni': 'Pepperoni grande' },
};
