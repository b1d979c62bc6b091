import { exampleAddresses } from '../exampleAddresses';
import { buildConstants, buildTranslations, forEachCountry } from '../tables';
import { categories } from './categories';
import { labels } from './labels';
import { notifications } from './notifications';
import { ratePrompt } from './ratePrompt';
import { routeTitles } from './routeTitles';
import { sizesAndCrusts } from './sizesAndCrusts';
import { validationMessages } from './validationMessages';
import { weekdays } from './weekdays';

/** What many screens share. The server may put its own names of sizes and crusts over these. */
const table = forEachCountry(country => ({
  ...routeTitles[country],
  ...validationMessages[country],
  ...sizesAndCrusts[country],
  ...categories[country],
  ...labels[country],
  addressPlaceholder: exampleAddresses[country],
  ...weekdays[country],
  ...notifications[country],
  ...ratePrompt[country],
}));

export default buildTranslations(table, 'app');
export const strings = buildConstants(table, 'app');
