import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    tipDescription: 'Sin los repartidores, tu pedido no llegaría a ti. ¡Agradéceles con una propina!',
    notNow: 'No ahora',
    anotherAmount: 'Otro monto',
  },
  {
    tipDescription: 'Sem os entregadores, seu pedido não chegaria até você. Agradeça-lhes com uma gorjeta!',
    notNow: 'Não agora',
    anotherAmount: 'Outra quantia',
  },
);
