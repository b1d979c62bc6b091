import type { Country } from '@constants/countries';
import { playStory, tellStory } from '../../../test/oneMeal';

/** Seeds whose stories reveal faults in the rules. To run others: COUNTRY=es SEED=1 STORIES=500 npx jest oneMeal */
const telling = [2, 8, 64, 84, 88, 155, 176, 194, 222, 1029, 1830, 2276, 2359, 3485, 3741, 50722];
const { COUNTRY, SEED = '1', STORIES } = process.env;

const country = (COUNTRY ?? 'cl') as Country;
const seeds = STORIES ? Array.from({ length: Number(STORIES) }, (_, index) => Number(SEED) + index) : telling;

afterEach(() => jest.useRealTimers());

test.each(seeds)('one meal is ordered once, paid once and told, whatever happens: story %s', async seed => {
  const story = tellStory(country, seed);
  expect({ story, faults: await playStory(story) }).toEqual({ story, faults: [] });
});
