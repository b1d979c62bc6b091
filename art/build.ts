/** Writes every picture of the app and the typed index by which the code asks for them. */
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { toAnimatedSvg } from './animations/animatedSvg';
import { orderProgress } from './animations/orderProgress';
import { pizzaBox } from './animations/pizzaBox';
import { welcomeWorld } from './animations/welcomeWorld';
import { pictures } from './pictures';
import { toSvg } from './svg';

const folder = new URL('../src/app/assets/', import.meta.url);

mkdirSync(folder, { recursive: true });
// Without this, pictures that have been dropped from the list would stay in the folder. Only the
// SVG files go; the generated code and JSON are overwritten further down.
for (const file of readdirSync(folder)) if (file.endsWith('.svg')) rmSync(new URL(file, folder));

/**
 * Each drawing is written once but gives a pair of key and file name for itself and for each
 * alias: a drawing a with the alias b gives [a, a] and [b, a], so both names lead to a.svg.
 */
const entries = Object.entries(pictures).flatMap(([name, drawing]) => {
  writeFileSync(new URL(`${name}.svg`, folder), toSvg(drawing));
  return [name, ...(drawing.aliases ?? [])].map(key => [key, name] as const);
});

/**
 * The pictures for failures. Browsers load them with the code, because they are shown when nothing else can be loaded.
 */
const ofFailures = ['ic_error_warning', 'ic_network_error'];

const keyed = (key: string) => (/^[a-z_]\w*$/i.test(key) ? key : `'${key}'`);
const required = (file: string) => `require('./${file}.svg') as number`;
/**
 * The names in ofFailures are left out because the index spreads that object first, and a later
 * entry with the same key would replace it.
 */
const lines = entries
  .filter(([key]) => !ofFailures.includes(key))
  .sort(([one], [other]) => one.localeCompare(other))
  .map(([key, file]) => `  ${keyed(key)}: ${required(file)},`);

writeFileSync(
  new URL('index.ts', folder),
  `// Written by \`npm run pictures\`.\nimport { ofFailures } from './ofFailures';\n\nexport const pictures = {\n  ...ofFailures,\n${lines.join('\n')}\n};\n\nexport type PictureName = keyof typeof pictures;\n`,
);

const writeOfFailures = (file: string, sourceOf: (name: string) => string) => {
  const sources = ofFailures.map(name => `  ${name}: ${sourceOf(name)},`).join('\n');
  writeFileSync(
    new URL(file, folder),
    `// Written by \`npm run pictures\`.\nexport const ofFailures = {\n${sources}\n};\n`,
  );
};

/** Returns a picture as an address. Only two characters must be escaped there. */
const inCode = (name: string) => {
  // Reads the SVG back from the folder, so the pictures must be written before this runs. In an
  // address # starts a fragment and % an escape, so "#fff" becomes "%23fff".
  const svg = readFileSync(new URL(`${name}.svg`, folder), 'utf8').trim();
  return `{\n    uri: 'data:image/svg+xml,${svg.replace(/[%#]/g, encodeURIComponent)}',\n  }`;
};

// Both files export the same object with the same keys, so the index can import either one.
// Bundlers for React Native prefer the .web file for browsers.
writeOfFailures('ofFailures.ts', required);
writeOfFailures('ofFailures.web.ts', inCode);

const animations = {
  pizza_box: { animation: pizzaBox, repeats: true },
  order_progress: { animation: orderProgress, repeats: false, speed: 0.7 },
  ic_welcome_world: { animation: welcomeWorld, repeats: true },
};

for (const [name, { animation }] of Object.entries(animations)) {
  writeFileSync(new URL(`${name}.json`, folder), JSON.stringify(animation));
}

/**
 * The JSON above holds the animation alone; the speed and the repetition are passed on here.
 */
const moving = Object.entries(animations).map(
  ([name, { animation, ...options }]) => `  ${name}:\n    '${toAnimatedSvg(animation, options)}',`,
);

writeFileSync(
  new URL('animations.web.ts', folder),
  `// Written by \`npm run pictures\`. Browsers play these without a player.\nexport const animations = {\n${moving.join('\n')}\n};\n`,
);

console.log(`${Object.keys(pictures).length} pictures, ${entries.length} names`);
