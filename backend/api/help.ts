/*
 * Answers the questions of the help centre and takes the pictures for help requests. The reading
 * services take the content of the world's country from `helpOf` and narrow it down. The upload
 * checks the bytes and leaves a token in `world.help.uploads`, the only state that is changed
 * here.
 */
import {
  type HelpArticle,
  type HelpCategory,
  type HelpSearchResult,
  type HelpSection,
  searchQuery,
  type Upload,
  uploadBody,
  uploadQuery,
} from '../../wire/help';
import type { Area } from '../core/area';
import { found, refuseField } from '../core/refusal';
import { Reply } from '../core/reply';
import { service } from '../core/service';
import { newId } from '../core/world';
import { helpOf } from '../data/help';
import { helpDeskTexts } from '../data/helpDesk';
import { searchHelp } from '../rules/helpSearch';
import { isPicture } from '../rules/pictureFiles';

const MAXIMUM_BYTES = 5 * 1024 * 1024;

/**
 * Gives refusals the body that the app reads here, such as a `description` of "El archivo es muy
 * grande".
 */
const problem = (description: string) => ({ description });

export const helpArea: Area = {
  services: [
    service({
      method: 'GET',
      path: '/help/help_center/es/categories.json',
      problem,
      // The path says `es` for every country, while the content follows the world's country.
      answer: ({ world }): { categories: HelpCategory[] } => ({
        categories: helpOf(world.country).categories,
      }),
    }),
    service({
      method: 'GET',
      path: '/help/help_center/es/sections.json',
      problem,
      answer: ({ world }): { sections: HelpSection[] } => ({ sections: helpOf(world.country).sections }),
    }),
    service({
      method: 'GET',
      path: '/help/help_center/es/categories/:id/articles.json',
      problem,
      answer({ world, params }): { articles: HelpArticle[] } {
        const { categories, sections, articles } = helpOf(world.country);
        // Path parameters are text, so the id is turned into text for the comparison.
        const { id } = found(
          categories.find(category => String(category.id) === params.id),
          'category',
        );
        // Articles know their section but not their category, so the way leads from the category
        // through its sections to the articles.
        const own = sections.filter(section => section.category_id === id).map(section => section.id);
        return { articles: articles.filter(article => own.includes(article.section_id)) };
      },
    }),
    service({
      method: 'GET',
      path: '/help/help_center/articles/search.json',
      query: searchQuery,
      problem,
      // Each hit still carries its article's `body`, which is picked out here only to leave it out
      // of the answer.
      answer: ({ world, query }): { results: HelpSearchResult[] } => ({
        results: searchHelp(helpOf(world.country).articles, query.query).map(({ body, ...result }) => result),
      }),
    }),
    service({
      method: 'POST',
      path: '/help/uploads.json',
      query: uploadQuery,
      body: uploadBody,
      problem,
      answer({ world, query, body }) {
        const texts = helpDeskTexts(world.country);
        // The size is checked first, so a file that is too large and no picture either is refused
        // for its size. Exactly `MAXIMUM_BYTES` is still accepted.
        if (body.length > MAXIMUM_BYTES) refuseField(texts.tooLarge, 422);
        if (!isPicture(body)) refuseField(texts.notAPicture, 422);
        // Only the token and the file name are kept. The bytes are not needed after the check.
        const upload = { token: `up-${newId(world)}`, file_name: query.filename };
        world.help.uploads.push(upload);
        const answer: Upload = {
          upload: { token: upload.token, attachment: { file_name: upload.file_name } },
        };
        return new Reply(201, answer);
      },
    }),
  ],
};
