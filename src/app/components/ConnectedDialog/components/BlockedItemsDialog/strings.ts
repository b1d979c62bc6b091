/*
 * Holds the Spanish and Portuguese texts for sold-out items, each in a singular and a plural form.
 */
import { ownTexts } from '@translations/tables';

/**
 * The dialog switches title, description and button label with a single flag, so the two forms of
 * each must stay in step. A text added in one number needs its counterpart in the other, and in
 * both languages.
 */
export const strings = ownTexts(
  {
    titleSingular: 'Producto no disponible',
    titlePlural: 'Productos no disponibles',
    descriptionSingular:
      'Este producto dejó de estar disponible mientras realizabas la compra. Te invitamos a seleccionar otro de nuestros productos en el menú',
    descriptionPlural:
      'Estos productos dejaron de estar disponibles mientras realizabas la compra. Te invitamos a seleccionar otro de nuestros productos en el menú',
    removeProduct: 'Remover producto',
    removeProducts: 'Remover productos',
  },
  {
    titleSingular: 'Produto não disponível',
    titlePlural: 'Produtos não disponíveis',
    descriptionSingular:
      'Este produto deixou de estar disponível enquanto você fazia a compra. Convidamos você a selecionar outro de nossos produtos no menu',
    descriptionPlural:
      'Estes produtos deixaram de estar disponíveis enquanto você fazia a compra. Convidamos você a selecionar outro de nossos produtos no menu',
    removeProduct: 'Remover produto',
    removeProducts: 'Remover produtos',
  },
);
