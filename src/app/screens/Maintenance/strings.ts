/*
 * Holds the two texts of the maintenance screen, first in Spanish and then in Portuguese, under
 * the same keys, which the screen reads as `strings.TITLE()` and `strings.SUBTITLE()`.
 */
import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    title: 'Estamos trabajando para mejorar nuestros servicios',
    subtitle:
      'No te preocupes, pronto estaremos de vuelta para que puedas seguir disfrutando de las mejores pizzas',
  },
  {
    title: 'Estamos a trabalhar para melhorar os nossos serviços',
    subtitle:
      'Não te preocupes, voltaremos o quanto antes para que possamos continuar a disponibilizar as melhores pizzas',
  },
);
