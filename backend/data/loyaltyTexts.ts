/*
 * Describes the loyalty levels and benefits in each country's words. Most countries start from one
 * Spanish set and change what differs: withDelivery swaps the word for a delivery, and
 * centralAmerican changes the levels and the size in one discount. Spain overrides more entries by
 * hand, and Portugal has a complete set of its own. Percentages and days are part of the
 * sentences, not computed, so a change to a benefit's terms has to be made in each set that
 * mentions them.
 */
import type { Country } from '../../wire/sets';
import type { BenefitKey } from './structure/loyalty';

/**
 * Levels are found by position, and the tuple makes the compiler insist on exactly four. Each set
 * must also describe every benefit key.
 */
interface LoyaltyTexts {
  /** A description of each level, starting with level 0. */
  levels: readonly [string, string, string, string];
  /** The names and descriptions of benefits. The app shows a description without the name. */
  benefits: Record<BenefitKey, { name: string; description: string }>;
}

/**
 * Used unchanged for pa, and the default for withDelivery. An edit here also reaches the countries
 * that spread these benefits, except where they override the entry.
 */
const spanish: LoyaltyTexts = {
  levels: ['Crea tu cuenta y empieza a sumar', 'Tu primer nivel', 'Más beneficios', 'Lo mejor de la casa'],
  benefits: {
    'sea-discount': { name: '20% en Del Mar', description: '20% de descuento en la Del Mar familiar' },
    'free-sauce': { name: 'Salsa de ajo gratis', description: 'Una salsa de ajo de regalo en cada pedido' },
    'free-delivery': { name: 'Delivery gratis', description: 'Delivery gratis los lunes y miércoles' },
    'birthday-pizza': {
      name: 'Pizza de cumpleaños',
      description: 'Pepperoni mediana a mitad de precio el día de tu cumpleaños',
    },
    'premium-discount': {
      name: '10% en premium',
      description: '10% de descuento en las pizzas premium de todos los tamaños',
    },
    'anniversary-pizza': {
      name: 'Pizza de aniversario',
      description: '30% de descuento en la Pollo BBQ el día que cumples años con nosotros',
    },
  },
};

/** Returns the texts with the country's word for a delivery, which is the main difference between countries. */
const withDelivery = (name: string, texts = spanish): LoyaltyTexts => ({
  ...texts,
  benefits: { ...texts.benefits, 'free-delivery': { name, description: `${name} los lunes y miércoles` } },
});

/** Costa Rica and Guatemala say "vos", and call the family size "Grande". */
const centralAmerican: LoyaltyTexts = {
  levels: ['Creá tu cuenta y empezá a sumar', 'Tu primer nivel', 'Más beneficios', 'Lo mejor de la casa'],
  benefits: {
    ...spanish.benefits,
    'sea-discount': { name: '20% en Del Mar', description: '20% de descuento en la Del Mar grande' },
  },
};

/**
 * For cl, withDelivery makes the name "Despacho gratis" and the description "Despacho gratis los
 * lunes y miércoles". The cr and gt entries must go through it too, because centralAmerican still
 * has the "Delivery gratis" of the shared set. In es the delivery text is written out, as its
 * sentence differs ("los lunes y los miércoles"), and its percentages have a space before the
 * sign. Only free-sauce and birthday-pizza remain there from the shared benefits.
 */
export const loyaltyTexts: Record<Country, LoyaltyTexts> = {
  cl: withDelivery('Despacho gratis'),
  cr: withDelivery('Express gratis', centralAmerican),
  pa: spanish,
  gt: withDelivery('Servicio a domicilio gratis', centralAmerican),
  es: {
    levels: ['Crea tu cuenta y empieza a sumar', 'Tu primer nivel', 'Más ventajas', 'Lo mejor de la casa'],
    benefits: {
      ...spanish.benefits,
      'sea-discount': { name: '20 % en Del Mar', description: '20 % de descuento en la Del Mar familiar' },
      'free-delivery': { name: 'Envío gratis', description: 'Envío gratis los lunes y los miércoles' },
      'premium-discount': {
        name: '10 % en premium',
        description: '10 % de descuento en las pizzas premium de todos los tamaños',
      },
      'anniversary-pizza': {
        name: 'Pizza de aniversario',
        description: '30 % de descuento en la Pollo Barbacoa el día que cumples años con nosotros',
      },
    },
  },
  pt: {
    levels: [
      'Cria a tua conta e começa a somar',
      'O teu primeiro nível',
      'Mais vantagens',
      'O melhor da casa',
    ],
    benefits: {
      'sea-discount': { name: '20% na Do Mar', description: '20% de desconto na Do Mar familiar' },
      'free-sauce': {
        name: 'Molho de alho grátis',
        description: 'Um molho de alho de oferta em cada pedido',
      },
      'free-delivery': { name: 'Entrega grátis', description: 'Entrega grátis às segundas e quartas-feiras' },
      'birthday-pizza': {
        name: 'Pizza de aniversário',
        description: 'Pepperoni média a metade do preço no dia dos teus anos',
      },
      'premium-discount': {
        name: '10% nas premium',
        description: '10% de desconto nas pizzas premium de todos os tamanhos',
      },
      'anniversary-pizza': {
        name: 'Pizza de anos connosco',
        description: '30% de desconto na Frango BBQ no dia em que fazes anos connosco',
      },
    },
  },
};
