/*
 * Chooses the notification texts by the build's country; the Spanish-speaking countries share one
 * table without exceptions.
 */
import { spanishAndPortuguese } from '../tables';

export const notifications = spanishAndPortuguese(
  {
    open: 'Ver',
    close: 'Cerrar',
    leaveCartWarning: 'No te olvides de los productos en el carrito',
  },
  {
    open: 'Ver',
    close: 'Fechar',
    leaveCartWarning: 'Não te esqueças dos produtos no cesto',
  },
);
