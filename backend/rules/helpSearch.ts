import type { HelpCentre } from './helpText';
import { wordsOf } from './words';

type Article = HelpCentre['articles'][number];

/** The minimum length of the words that are searched. Shorter ones are in most articles. */
const TELLING_LENGTH = 4;
const TITLE_WEIGHT = 5;

/** Whether one of the words begins with the other, such as "pago" and "pagos". */
const isAlike = (word: string, wanted: string) =>
  word.startsWith(wanted) || (word.length >= TELLING_LENGTH && wanted.startsWith(word));

function rate({ title, body }: Article, wanted: readonly string[]) {
  const [inTitle, inBody] = [title, body.replace(/<[^>]*>/g, '')].map(text => {
    const words = wordsOf(text);
    return wanted.filter(one => words.some(word => isAlike(word, one)));
  });
  const found = new Set([...(inTitle ?? []), ...(inBody ?? [])]).size;
  return { found, rank: found + TITLE_WEIGHT * (inTitle?.length ?? 0) };
}

/** Lists the articles that contain most of the words, the best first. */
export function searchHelp(articles: readonly Article[], query: string): Article[] {
  const typed = wordsOf(query);
  const telling = typed.filter(word => word.length >= TELLING_LENGTH);
  const rated = articles.map(article => ({ article, ...rate(article, telling.length ? telling : typed) }));
  const most = Math.max(...rated.map(({ found }) => found));
  return rated
    .filter(({ found }) => found > 0 && found === most)
    .sort((a, b) => b.rank - a.rank)
    .map(({ article }) => article);
}
