/** Part of a line: plain, or a link. */
export interface Span {
  text: string;
  href?: string;
}

export interface Block {
  kind: 'heading' | 'paragraph' | 'item';
  /** Of a heading, from 1 to 4. */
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

/** The little that our documents use of Markdown: headings, lists, links and a paragraph for each line. */
export const parseMarkdown = (text: string): Block[] =>
  text
    .split('\n')
    .map(line => line.trim())
    .filter(line => line !== '')
    .map(blockOf);

/** Where a link leads. Web addresses stand without their scheme. */
export const addressOf = (href: string) =>
  /^(tel:|mailto:|https?:\/\/)/.test(href) ? href : `https://${href}`;
