/*
 * Merges the shared tables into one object, where a later table wins if a key occurs twice, and
 * exports it in two forms. The default export holds the entries for the registry, with keys such
 * as `app:close`. `strings` holds functions that look up those keys at each call, so they return a
 * `[missing …]` mark until the entries are loaded.
 */
import { BUILD_COUNTRY } from '@constants/countries';
import { exampleAddresses } from '../exampleAddresses';
import { buildConstants, buildTranslations } from '../tables';
import { categories } from './categories';
import { labels } from './labels';
import { notifications } from './notifications';
import { ratePrompt } from './ratePrompt';
import { routeTitles } from './routeTitles';
import { sizesAndCrusts } from './sizesAndCrusts';
import { validationMessages } from './validationMessages';
import { weekdays } from './weekdays';

/** Texts that many screens share. The server can replace the names of sizes and crusts. */
const texts = {
  ...routeTitles,
  ...validationMessages,
  ...sizesAndCrusts,
  ...categories,
  ...labels,
  addressPlaceholder: exampleAddresses[BUILD_COUNTRY],
  ...weekdays,
  ...notifications,
  ...ratePrompt,
};

export default buildTranslations(texts, 'app');
export const strings = buildConstants(texts, 'app');
