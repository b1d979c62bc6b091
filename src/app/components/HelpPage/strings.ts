/*
 * Holds the title, subtitle and search placeholder of the help pages in Spanish and Portuguese.
 */
import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    title: 'Bienvenido al Centro de ayuda',
    subtitle: '¿En qué te podemos ayudar?',
    search: 'Buscar...',
  },
  {
    title: 'Bem-vindo ao centro de ajuda',
    subtitle: 'Em que te podemos ajudar?',
    search: 'Procurar...',
  },
);
