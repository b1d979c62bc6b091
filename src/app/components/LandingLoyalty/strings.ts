import { ownTexts } from '@translations/tables';

const texts = {
  headerTitle: 'Regístrate, compra y acumula',
  headerInfo:
    'Únete y acumula puntos con tus compras para canjearlos por productos, obtener ofertas especiales y participar en eventos exclusivos.',
  howWorksTitle: '¿Cómo funciona Crusto Puntos?',
  isVeryEasy: '¡Es muy fácil!',
  howWorksStepOne: 'Compra tus productos favoritos de siempre.',
  howWorksStepTwo: 'Por cada {{0}} en compras que realices ganarás {{1}}',
  oneCrustoPoint: ' Punto.',
  multipleCrustoPoints: ' Puntos.',
  howWorksStepThree: 'Canjea tus puntos por productos y beneficios exclusivos según tu nivel y progreso.',
  accumulatePoints: 'Acumula Crusto Puntos',
  benefitsForLevel: 'Beneficios por cada nivel',
  inviteAndWin: 'Invita y gana',
  shareCode:
    'Comparte el código con tus amig@s para darles un {{0}}% de descuento en su primera compra y tu ganas',
  crustoPointsToWin: '{{0}} Crusto Puntos.',
  yourCrustoCode: 'Tú Crusto Código:',
  copyCode: 'Cópialo',
  sendYourCode: 'Puedes enviar tu código por:',
  usedTimes: 'Tu código ha sido utilizado {{0}} veces.',
  singleUsedTimes: 'Tu código ha sido utilizado 1 vez.',
  noUsedTimes: 'Tu código no ha sido utilizado todavía.',
  shareTitle: '¡Descuento en tu primer compra!',
  shareMessage:
    '{{0}} quiere que conozcas Crustova y te regaló un {{1}}% de descuento!\nDescarga la app e ingresa el código \n\n{{2}}\n\n* No aplicable sobre otras promociones\n',
  clipboardToast: 'Código copiado',
  frequentQuestions: 'Preguntas frecuentes',
};

export const strings = ownTexts(texts, {
  ...texts,
  howWorksTitle: '¿Cómo funciona Crusto Pontos?',
  oneCrustoPoint: ' Punto',
  multipleCrustoPoints: ' Puntos',
  accumulatePoints: 'Acumula Crusto Pontos',
  crustoPointsToWin: '{{0}} Crusto Puntos',
});
