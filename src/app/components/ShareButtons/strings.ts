/*
 * Holds the sharing texts in Spanish and Portuguese; the key `inviteFriends` is read as
 * `strings.INVITE_FRIENDS()`.
 */
import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    inviteFriends: 'Invitar amigos',
    shareError: 'Hubo un problema al compartir tu código, intenta de nuevo.',
  },
  {
    inviteFriends: 'Convide amigos',
    shareError: 'Ocorreu um problema ao compartilhar seu código, tente novamente.',
  },
);
