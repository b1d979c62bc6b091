import { ownTexts } from './tables';

/** What is said of a product wherever it can be added. */
export const strings = ownTexts(
  {
    add: 'Agregar',
    from: 'Desde',
    alcoholMessage: 'Disponible entre {{0}} - {{1}} hrs.',
    alcoholLimitExceeded: 'El máximo permitido para bebidas alcohólicas es de {{0}} unidades',
  },
  {
    add: 'Adicionar',
    from: 'Desde os',
    alcoholMessage: 'Disponível entre {{0}} - {{1}} hrs.',
    alcoholLimitExceeded: 'O máximo permitido para bebidas alcoólicas é {{0}} unidades',
  },
);
