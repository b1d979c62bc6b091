import { ownTexts } from './tables';

/** Texts about products, for all places where they can be added to the cart. */
export const strings = ownTexts(
  {
    createYourPizza: 'Arma tu Pizza',
    createHalfPizza: 'Pizza por mitades',
    add: 'Agregar',
    from: 'Desde',
    discountPizza: 'Tienes un {{0}}% de descuento en tamaño {{1}}',
    alcoholMessage: 'Disponible entre {{0}} - {{1}} hrs.',
    alcoholLimitExceeded: 'El máximo permitido para bebidas alcohólicas es de {{0}} unidades',
  },
  {
    createYourPizza: 'Cria a tua Pizza',
    createHalfPizza: 'Pizza por metades',
    add: 'Adicionar',
    from: 'Desde os',
    discountPizza: 'Tens {{0}}% de desconto no tamanho {{1}}',
    alcoholMessage: 'Disponível entre {{0}} - {{1}} hrs.',
    alcoholLimitExceeded: 'O máximo permitido para bebidas alcoólicas é {{0}} unidades',
  },
  { es: { createYourPizza: 'Crea tu Pizza' } },
);
