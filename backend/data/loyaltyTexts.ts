import type { Country } from '../schemas/sets';
import type { BenefitKey } from './structure/loyalty';

interface LoyaltyTexts {
  /** What each level is about, from 0 on. */
  levels: readonly [string, string, string, string];
  benefits: Record<BenefitKey, { name: string; description: string }>;
}

export const loyaltyTexts: Record<Country, LoyaltyTexts> = {
  cl: {
    levels: ['Crea tu cuenta y empieza a sumar', 'Tu primer nivel', 'Más beneficios', 'Lo mejor de la casa'],
    benefits: {
      'sea-discount': { name: '20% en Del Mar', description: '20% de descuento en Del Mar familiar' },
      'free-sauce': { name: 'Salsa de ajo gratis', description: 'Una salsa de ajo de regalo en cada pedido' },
      'free-delivery': { name: 'Despacho gratis', description: 'Los lunes y miércoles' },
      'birthday-pizza': {
        name: 'Pizza de cumpleaños',
        description: 'Pepperoni mediana a mitad de precio en tu día',
      },
    },
  },
  cr: {
    levels: ['Creá tu cuenta y empezá a sumar', 'Tu primer nivel', 'Más beneficios', 'Lo mejor de la casa'],
    benefits: {
      'sea-discount': { name: '20% en Del Mar', description: '20% de descuento en la Del Mar familiar' },
      'free-sauce': { name: 'Salsa de ajo gratis', description: 'Una salsa de ajo de regalo en cada pedido' },
      'free-delivery': { name: 'Express gratis', description: 'Los lunes y miércoles' },
      'birthday-pizza': {
        name: 'Pizza de cumpleaños',
        description: 'Pepperoni mediana a mitad de precio el día de tu cumple',
      },
    },
  },
  pa: {
    levels: ['Crea tu cuenta y empieza a sumar', 'Tu primer nivel', 'Más beneficios', 'Lo mejor de la casa'],
    benefits: {
      'sea-discount': { name: '20% en Del Mar', description: '20% de descuento en la Del Mar familiar' },
      'free-sauce': { name: 'Salsa de ajo gratis', description: 'Una salsa de ajo de regalo en cada pedido' },
      'free-delivery': { name: 'Delivery gratis', description: 'Los lunes y miércoles' },
      'birthday-pizza': {
        name: 'Pizza de cumpleaños',
        description: 'Pepperoni mediana a mitad de precio el día de tu cumpleaños',
      },
    },
  },
  gt: {
    levels: ['Creá tu cuenta y empezá a sumar', 'Tu primer nivel', 'Más beneficios', 'Lo mejor de la casa'],
    benefits: {
      'sea-discount': { name: '20% en Del Mar', description: '20% de descuento en la Del Mar familiar' },
      'free-sauce': { name: 'Salsa de ajo gratis', description: 'Una salsa de ajo de regalo en cada pedido' },
      'free-delivery': { name: 'Servicio a domicilio gratis', description: 'Los lunes y miércoles' },
      'birthday-pizza': {
        name: 'Pizza de cumpleaños',
        description: 'Pepperoni mediana a mitad de precio el día de tu cumpleaños',
      },
    },
  },
  es: {
    levels: ['Crea tu cuenta y empieza a sumar', 'Tu primer nivel', 'Más ventajas', 'Lo mejor de la casa'],
    benefits: {
      'sea-discount': { name: '20 % en Del Mar', description: '20 % de descuento en la Del Mar familiar' },
      'free-sauce': { name: 'Salsa de ajo gratis', description: 'Una salsa de ajo de regalo en cada pedido' },
      'free-delivery': { name: 'Envío gratis', description: 'Los lunes y los miércoles' },
      'birthday-pizza': {
        name: 'Pizza de cumpleaños',
        description: 'Pepperoni mediana a mitad de precio el día de tu cumpleaños',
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
      'free-delivery': { name: 'Entrega grátis', description: 'Às segundas e quartas-feiras' },
      'birthday-pizza': {
        name: 'Pizza de aniversário',
        description: 'Pepperoni média a metade do preço no dia dos teus anos',
      },
    },
  },
};
