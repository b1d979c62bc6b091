import { buildConstants, buildTranslations } from '../tables';
import { dialogs } from './dialogs';
import { errorMessages } from './errorMessages';
import { freePizza } from './freePizza';
import { quickOrder } from './quickOrder';

/** Texts that several features share: dialogs, cart lines and errors. */
const texts = {
  ...quickOrder,
  ...dialogs,
  ...errorMessages,
  ...freePizza,
};

export default buildTranslations(texts, 'home');
export const strings = buildConstants(texts, 'home');
