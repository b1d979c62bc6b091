import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    title: 'Tu orden',
    continue: 'Continuar al pago',
    delete: 'Eliminar todo',
    addMoreProducts: 'Agregar más productos',
  },
  {
    title: 'Seu pedido',
    continue: 'Continue com o pagamento',
    delete: 'Remover tudo',
    addMoreProducts: 'Adicionar mais produtos',
  },
);
