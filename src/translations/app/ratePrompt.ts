/*
 * Chooses the texts that ask the customer to rate the app. Chile and Spain replace only
 * `rateConfirm`: a Chilean build shows 'Calificar a Crustova' and takes the other four texts from
 * the Spanish table.
 */
import { spanishAndPortuguese } from '../tables';

export const ratePrompt = spanishAndPortuguese(
  {
    rateConfirm: 'Valorar Crustova',
    rateDenied: 'No, gracias',
    rateLater: 'Recordarme luego',
    rateSubtitle: 'Tu opinión nos importa mucho.\n¿Quieres evaluarla ahora?',
    rateTitle: '¿Disfrutando la aplicación?',
  },
  {
    rateConfirm: 'Avaliar Crustova',
    rateDenied: 'Não, obrigado',
    rateLater: 'Lembrar-me mais tarde',
    rateSubtitle: 'A opinião dos nossos clientes é para nós fundamental!\nQueres dar-nos a tua agora?',
    rateTitle: 'Estás a gostar da aplicação?',
  },
  {
    cl: {
      rateConfirm: 'Calificar a Crustova',
    },
    es: {
      rateConfirm: 'Calificar a Crustova',
    },
  },
);
