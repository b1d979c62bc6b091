import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import type { Backend } from './backend';

const SAVE_EVERY_MS = 2000;

/** Starts with the records of a file, if it exists, and keeps it up to date. */
export function keepIn(file: string, backend: Backend) {
  if (existsSync(file)) backend.restore(JSON.parse(readFileSync(file, 'utf8')));
  let saved = '';
  const save = () => {
    const text = JSON.stringify(backend.save());
    if (text === saved) return;
    // Written beside it first: a crash half-way leaves the last good file.
    writeFileSync(`${file}.new`, text, { mode: 0o600 });
    renameSync(`${file}.new`, file);
    saved = text;
  };
  setInterval(save, SAVE_EVERY_MS);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => {
      save();
      process.exit();
    });
  }
}
