/** Writes every picture of the app and the typed index by which the code asks for them. */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { toAnimatedSvg } from './animations/animatedSvg';
import { orderProgress } from './animations/orderProgress';
import { pizzaBox } from './animations/pizzaBox';
import { welcomeWorld } from './animations/welcomeWorld';
import { pictures } from './pictures';
import { toSvg } from './svg';

const folder = new URL('../src/app/assets/', import.meta.url);

mkdirSync(folder, { recursive: true });
for (const file of readdirSync(folder)) if (file.endsWith('.svg')) rmSync(new URL(file, folder));

const entries = Object.entries(pictures).flatMap(([name, drawing]) => {
  writeFileSync(new URL(`${name}.svg`, folder), toSvg(drawing));
  return [name, ...(drawing.aliases ?? [])].map(key => [key, name] as const);
});

const keyed = (key: string) => (/^[a-z_]\w*$/i.test(key) ? key : `'${key}'`);
const lines = entries
  .sort(([one], [other]) => one.localeCompare(other))
  .map(([key, file]) => `  ${keyed(key)}: require('./${file}.svg') as number,`);

writeFileSync(
  new URL('index.ts', folder),
  `// Written by \`npm run pictures\`.\nexport const pictures = {\n${lines.join('\n')}\n};\n\nexport type PictureName = keyof typeof pictures;\n`,
);
const animations = {
  pizza_box: { animation: pizzaBox, repeats: true },
  order_progress: { animation: orderProgress, repeats: false, speed: 0.7 },
  ic_welcome_world: { animation: welcomeWorld, repeats: true },
};

for (const [name, { animation }] of Object.entries(animations)) {
  writeFileSync(new URL(`${name}.json`, folder), JSON.stringify(animation));
}

const moving = Object.entries(animations).map(
  ([name, { animation, ...options }]) => `  ${name}:\n    '${toAnimatedSvg(animation, options)}',`,
);

writeFileSync(
  new URL('animations.web.ts', folder),
  `// Written by \`npm run pictures\`. Browsers play these without a player.\nexport const animations = {\n${moving.join('\n')}\n};\n`,
);

console.log(`${Object.keys(pictures).length} pictures, ${entries.length} names`);
