import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    deleteAccountButton: 'Lo entiendo, deseo eliminar mi cuenta',
    warningMessage:
      'Lamentamos que quieras irte, pues nos esforzamos día a día en entregarte lo mejor de nuestras pizzas. Antes de continuar con la eliminación te recordamos que:',
    warningMessageFirst: 'Perderás todos tus Crusto Puntos acumulados en tu cuenta y no podrás recuperarlos.',
    warningMessageSecond: 'Se desvincularán todos tus datos asociados (nombre, email, número de teléfono).',
    warningMessageThird: 'Se eliminará todo tu historial de compras que hayas realizado.',
  },
  {
    deleteAccountButton: 'Compreendo, quero apagar a minha conta',
    warningMessage:
      'Lamentamos que queira partir, pois esforçamo-nos todos os dias para lhe entregar o melhor das nossas pizzas. Antes de continuarmos com a eliminação, recordamos-lhe que:',
    warningMessageFirst:
      'Perderá todos os seus Pontos Crusto acumulados na sua conta e não os conseguirá recuperar.',
    warningMessageSecond:
      'Todos os seus dados associados (nome, e-mail, número de telefone) serão desvinculados.',
    warningMessageThird: 'Todo o seu histórico de compras será apagado.',
  },
);
