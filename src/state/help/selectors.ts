import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '../rootState';

/** Lists the articles that the search has found, each with its section and category. */
export const foundArticlesSelector = createSelector(
  ({ help }: RootState) => help.searchResults,
  ({ help }: RootState) => help.sections,
  ({ help }: RootState) => help.categories,
  (results, sections, categories) =>
    results.flatMap(result => {
      const section = sections.find(({ id }) => id === result.sectionId);
      const category = categories.find(({ id }) => id === section?.categoryId);
      return category ? [{ ...result, sectionName: section?.name, category }] : [];
    }),
);
