/** A part of a line: plain text or a link. */
export interface Span {
  text: string;
  href?: string;
}

export interface Block {
  kind: 'heading' | 'paragraph' | 'item';
  /** The heading's level from 1 to 4. */
  level: number;
  spans: readonly Span[];
}

const link = /\[([^\]]+)\]\(([^)]+)\)/g;

const spansOf = (line: string): Span[] => {
  const spans: Span[] = [];
  let end = 0;
  for (const { 0: whole, 1: text = '', 2: href, index } of line.matchAll(link)) {
    if (index > end) spans.push({ text: line.slice(end, index) });
    spans.push({ text, href });
    end = index + whole.length;
  }
  if (end < line.length) spans.push({ text: line.slice(end) });
  return spans;
};

const blockOf = (line: string): Block => {
  const [, marks = '', heading = ''] = /^(#{1,4}) (.*)$/.exec(line) ?? [];
  if (marks) return { kind: 'heading', level: marks.length, spans: spansOf(heading) };
  const [, item] = /^(?:[-*+]|\d+\.) (.*)$/.exec(line) ?? [];
  return item
    ? { kind: 'item', level: 0, spans: spansOf(item) }
    : { kind: 'paragraph', level: 0, spans: spansOf(line) };
};

/** Parses the parts of Markdown that our documents use: headings, lists, links, and one paragraph per line. */
export const parseMarkdown = (text: string): Block[] =>
  text
    .split('\n')
    .map(line => line.trim())
    .filter(line => line !== '')
    .map(blockOf);

/** Returns a link's address. The documents write web addresses without "https://". */
export const addressOf = (href: string) =>
  /^(tel:|mailto:|https?:\/\/)/.test(href) ? href : `https://${href}`;
