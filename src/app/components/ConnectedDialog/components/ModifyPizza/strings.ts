import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    half: 'Mitad {{0}}',
    all: 'Toda',
    double: 'Doble',
    choose: 'Elige entre {{0}} y {{1}} ingredientes',
    capitalizeIngredients: 'Ingredientes',
    remove: 'Quitar {{0}}',
  },
  {
    half: 'Metade {{0}}',
    all: 'Toda',
    double: 'Duplo',
    choose: 'Escolha entre {{0}} e {{1}} ingredientes',
    capitalizeIngredients: 'Ingredientes',
    remove: 'Remover {{0}}',
  },
  { es: { all: 'Entera' } },
);
