/*
 * Supplies the help desk's refusals, in Portuguese for pt and in Spanish for the other countries.
 */
import type { Country } from '../../wire/sets';

/**
 * Both languages need the same keys, because callers receive either object and can read only the
 * keys that both have.
 */
const texts = {
  es: {
    tooLarge: 'El archivo es muy grande',
    notAPicture: 'El archivo no es una imagen',
    email: 'El email no es válido',
    lostUpload: 'No encontramos uno de los archivos adjuntos. Agrégalo de nuevo',
    failed: 'No pudimos enviar tu solicitud. Inténtalo de nuevo',
  },
  pt: {
    tooLarge: 'O ficheiro é demasiado grande',
    notAPicture: 'O ficheiro não é uma imagem',
    email: 'O e-mail não é válido',
    lostUpload: 'Não encontrámos um dos ficheiros anexos. Junta-o outra vez',
    failed: 'Não conseguimos enviar o teu pedido. Tenta outra vez',
  },
};

/** Returns the texts with which the help desk refuses a request. */
export const helpDeskTexts = (country: Country) => texts[country === 'pt' ? 'pt' : 'es'];
