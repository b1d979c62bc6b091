/*
 * Converts the help centre's marked-up text into linked lists of categories, sections and
 * articles. readHelp goes through the headings from top to bottom and gives each record the next
 * id of its kind. A section belongs to the latest category and an article to the latest section,
 * so the order of the text decides the links. Only articles keep their content, which toHtml turns
 * into HTML block by block.
 */
import type { HelpArticle, HelpCategory, HelpSection } from '../../wire/help';

export interface HelpCentre {
  categories: HelpCategory[];
  sections: HelpSection[];
  articles: (HelpArticle & { section_id: number })[];
}

const FIRST_CATEGORY = 11;
const FIRST_SECTION = 21;
const FIRST_ARTICLE = 31;

const bullet = /^- /;
const step = /^\d+\. /;

const listItems = (lines: readonly string[], mark: RegExp) =>
  lines.map(line => `<li>${line.replace(mark, '')}</li>`).join('\n');

/**
 * A block is a list only if all its lines have the same mark; a mixed block becomes a paragraph
 * with its marks left in.
 */
function blockToHtml(block: string) {
  const lines = block.split('\n');
  if (lines.every(line => bullet.test(line))) return `<ul>${listItems(lines, bullet)}</ul>`;
  if (lines.every(line => step.test(line))) return `<ol>${listItems(lines, step)}</ol>`;
  return `<p>${block}</p>`;
}

/**
 * Bold text is replaced last, in the joined HTML, so it works in lists and paragraphs alike, but
 * only within one line.
 */
const toHtml = (text: string) =>
  text
    .trim()
    .split(/\n{2,}/)
    .map(blockToHtml)
    .join('\n\n')
    .replace(/\*\*(.+?)\*\*/g, '<b>$1</b>');

/** Reads the help centre's text. Its headings are categories, sections and articles, depending on their level. */
export function readHelp(text: string): HelpCentre {
  const centre: HelpCentre = { categories: [], sections: [], articles: [] };
  const { categories, sections, articles } = centre;
  for (const [, marks, name = '', content = ''] of text.matchAll(/^(#+) (.+)\n([^#]*)/gm)) {
    if (marks === '#') categories.push({ id: FIRST_CATEGORY + categories.length, name });
    else if (marks === '##') {
      // The latest category has the highest id so far: after two categories, 11 + 2 - 1 = 12.
      const category_id = FIRST_CATEGORY + categories.length - 1;
      sections.push({ id: FIRST_SECTION + sections.length, category_id, name });
    } else {
      const section_id = FIRST_SECTION + sections.length - 1;
      articles.push({
        id: FIRST_ARTICLE + articles.length,
        section_id,
        title: name,
        body: toHtml(content),
      });
    }
  }
  return centre;
}
