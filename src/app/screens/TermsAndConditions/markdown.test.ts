import { addressOf, parseMarkdown } from './markdown';

test('a document falls into headings, items and paragraphs, with their links', () => {
  // Two of these eight lines are empty and yield no block, so six remain and the paragraph is at
  // index 1.
  const blocks = parseMarkdown(
    '# Uno\n\nLee [esto](a.cl/b) y más.\n\n#### Cuatro\n- Primero\n* Segundo\n3. Tercero',
  );
  expect(blocks.map(({ kind, level }) => [kind, level])).toEqual([
    ['heading', 1],
    ['paragraph', 0],
    ['heading', 4],
    ['item', 0],
    ['item', 0],
    ['item', 0],
  ]);
  expect(blocks[1]?.spans).toEqual([{ text: 'Lee ' }, { text: 'esto', href: 'a.cl/b' }, { text: ' y más.' }]);
});

test.each([
  ['a.cl/b', 'https://a.cl/b'],
  ['https://a.cl', 'https://a.cl'],
  ['mailto:a@b.cl', 'mailto:a@b.cl'],
])('%s leads to %s', (href, address) => {
  expect(addressOf(href)).toBe(address);
});
