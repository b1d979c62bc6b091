import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** A file imports only from its own folder and from those before it in this list. */
const folders = [
  'platform',
  'constants',
  'utils',
  'translations',
  'services',
  'state',
  'app/assets',
  'app/theme',
  'app/components',
  'app/screens',
  'app/navigation',
];

const source = join(__dirname, '../src');

const aliasOf = (folder: string) => `@${folder.replace('app/', '')}`;

test.each(folders)('%s only imports from itself and the folders before it', folder => {
  const below = folders.slice(folders.indexOf(folder) + 1).map(aliasOf);
  const wrong = readdirSync(join(source, folder), { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!\.test)\.tsx?$/.test(file))
    .filter(file => {
      const imports = readFileSync(join(source, folder, file), 'utf8').matchAll(/from '(@\w+)/g);
      return [...imports].some(([, alias = '']) => below.includes(alias));
    });
  expect(wrong).toEqual([]);
});
