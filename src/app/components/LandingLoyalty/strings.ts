/*
 * Holds the texts of the points programme's page in Spanish and Portuguese, as two tables with the
 * same keys. Components don't read the tables but call functions named after the keys in capitals:
 * `headerTitle` becomes `strings.HEADER_TITLE()`. Numbered placeholders stand for the values that
 * a text needs.
 */
import { ownTexts } from '@translations/tables';

/**
 * A key has to be in both tables, and its placeholders must mean the same in both, because the
 * caller passes the same values whatever the language. In `shareMessage`, {{0}} is who invites,
 * {{1}} the percentage and {{2}} the code. A placeholder with two words chooses between singular
 * and plural by its value: in `usedTimes`, 1 gives "1 vez" and 3 gives "3 veces". `shareCode` ends
 * without a full stop because its sentence goes on in `crustoPointsToWin`, so a change to one must
 * still read well with the other.
 */
export const strings = ownTexts(
  {
    headerTitle: 'Regístrate, compra y acumula',
    headerInfo:
      'Únete y acumula puntos con tus compras para canjearlos por productos, obtener ofertas especiales y participar en eventos exclusivos.',
    howWorksTitle: '¿Cómo funciona Crusto Puntos?',
    isVeryEasy: '¡Es muy fácil!',
    howWorksStepOne: 'Compra tus productos favoritos de siempre.',
    howWorksStepTwo: 'Por cada {{0}} en compras que realices ganarás {{1}} {{1|Punto|Puntos}}.',
    howWorksStepThree: 'Canjea tus puntos por productos y beneficios exclusivos según tu nivel y progreso.',
    accumulatePoints: 'Acumula Crusto Puntos',
    benefitsForLevel: 'Beneficios por cada nivel',
    inviteAndWin: 'Invita y gana',
    shareCode:
      'Comparte el código con tus amig@s para darles un {{0}}% de descuento en su primera compra y tú ganas',
    crustoPointsToWin: '{{0}} Crusto Puntos.',
    yourCrustoCode: 'Tu Crusto Código:',
    copyCode: 'Cópialo',
    sendYourCode: 'Puedes enviar tu código por:',
    usedTimes: 'Tu código ha sido utilizado {{0}} {{0|vez|veces}}.',
    noUsedTimes: 'Tu código no ha sido utilizado todavía.',
    shareTitle: '¡Descuento en tu primera compra!',
    shareMessage:
      '¡{{0}} quiere que conozcas Crustova y te regaló un {{1}}% de descuento!\nDescarga la app e ingresa el código \n\n{{2}}\n\n* No aplicable sobre otras promociones\n',
    clipboardToast: 'Código copiado',
    frequentQuestions: 'Preguntas frecuentes',
  },
  {
    headerTitle: 'Regista-te, compra e acumula',
    headerInfo:
      'Junta-te e acumula pontos com as tuas compras para os trocares por produtos, teres ofertas especiais e participares em eventos exclusivos.',
    howWorksTitle: 'Como funciona o Crusto Pontos?',
    isVeryEasy: 'É muito fácil!',
    howWorksStepOne: 'Compra os teus produtos favoritos de sempre.',
    howWorksStepTwo: 'Por cada {{0}} em compras ganhas {{1}} {{1|Ponto|Pontos}}.',
    howWorksStepThree:
      'Troca os teus pontos por produtos e benefícios exclusivos, de acordo com o teu nível e progresso.',
    accumulatePoints: 'Acumula Crusto Pontos',
    benefitsForLevel: 'Benefícios de cada nível',
    inviteAndWin: 'Convida e ganha',
    shareCode:
      'Partilha o código com os teus amigos para lhes dares {{0}}% de desconto na primeira compra e tu ganhas',
    crustoPointsToWin: '{{0}} Crusto Pontos.',
    yourCrustoCode: 'O teu Crusto Código:',
    copyCode: 'Copia-o',
    sendYourCode: 'Podes enviar o teu código por:',
    usedTimes: 'O teu código foi utilizado {{0}} {{0|vez|vezes}}.',
    noUsedTimes: 'O teu código ainda não foi utilizado.',
    shareTitle: 'Desconto na tua primeira compra!',
    shareMessage:
      '{{0}} quer que conheças a Crustova e oferece-te {{1}}% de desconto!\nDescarrega a app e introduz o código \n\n{{2}}\n\n* Não aplicável a outras promoções\n',
    clipboardToast: 'Código copiado',
    frequentQuestions: 'Perguntas frequentes',
  },
);
