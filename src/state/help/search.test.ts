/*
 * Checks that a search makes up for an earlier failure to load the categories, without which
 * foundArticlesSelector leaves out every result.
 */
import { helpService } from '@services/help';
import { answerFromBackend } from '../../../test/backend';
import { createTestStore } from '../../../test/store';
import { helpActions } from './actions';
import { foundArticlesSelector } from './selectors';

answerFromBackend();

test('a search finds articles though their categories couldn’t be loaded before', async () => {
  // Only the first call fails, so the reload that the search starts gets a normal answer.
  jest
    .spyOn(helpService, 'getCategories')
    .mockResolvedValueOnce({ ok: false, status: 500, problem: 'SERVER_ERROR', data: undefined });
  const { dispatch, getState } = createTestStore();
  await Promise.all([dispatch(helpActions.getSections()), dispatch(helpActions.getCategories())]);
  await dispatch(helpActions.search('pizza'));
  expect(foundArticlesSelector(getState())).not.toEqual([]);
});
