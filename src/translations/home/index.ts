import { buildConstants, buildTranslations, forEachCountry } from '../tables';
import { codeNames } from './codeNames';
import { dialogs } from './dialogs';
import { errorMessages } from './errorMessages';
import { freePizza } from './freePizza';
import { quickOrder } from './quickOrder';

/** What several features share: dialogs, cart lines, and all that can fail. */
const table = forEachCountry(country => ({
  ...quickOrder[country],
  ...dialogs[country],
  ...codeNames,
  ...errorMessages[country],
  ...freePizza[country],
}));

export default buildTranslations(table, 'home');
export const strings = buildConstants(table, 'home');
