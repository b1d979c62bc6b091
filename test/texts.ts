/**
 * Loads the shared texts of the module graph at hand:
 * `inCountry('pt', () => { loadSharedTexts(); return require('./x') as typeof import('./x'); })`.
 */
export const loadSharedTexts = () => {
  require('../src/app/loadTranslations');
};
