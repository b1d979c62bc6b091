/** The first bytes of the picture formats that phones use. */
const beginnings = [
  { at: 0, text: '\xff\xd8\xff' },
  { at: 0, text: '\x89PNG' },
  { at: 0, text: 'GIF8' },
  { at: 8, text: 'WEBP' },
  { at: 4, text: 'ftyp' },
];

export const isPicture = (file: Uint8Array) =>
  beginnings.some(({ at, text }) => [...text].every((letter, i) => file[at + i] === letter.charCodeAt(0)));
