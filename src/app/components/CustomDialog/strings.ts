/*
 * Supplies the dialog's default button labels, read through upper-case functions such as
 * `strings.CONFIRM_DEFAULT()`.
 */
import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    confirmDefault: 'Sí',
    denyDefault: 'No',
  },
  {
    confirmDefault: 'Sim',
    denyDefault: 'Não',
  },
);
