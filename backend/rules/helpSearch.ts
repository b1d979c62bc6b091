import type { HelpCentre } from './helpText';
import { wordsOf } from './words';

type Article = HelpCentre['articles'][number];

/** Shorter words say nothing about what somebody looks for. */
const TELLING_LENGTH = 4;
const TITLE_WEIGHT = 5;

/** Also finds "pagos" in "pago", and the reverse. */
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

/** The articles that hold the most of the words, best first. */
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
