import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    title: 'Agrégale más sabor a tu pedido',
    noPromotedProducts: 'No se han encontrado productos promocionados',
    continue: 'Continuar al pago',
    noThank: 'No, gracias',
  },
  {
    title: 'Não fiques com fome',
    noPromotedProducts: 'Nenhum produto promovido encontrado',
    continue: 'Continue com o pagamento',
    noThank: 'Não, obrigado',
  },
  { es: { title: 'No te quedes con hambre' } },
);
