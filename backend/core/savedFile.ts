import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { z } from 'zod';
import { countries } from '../../wire/sets';
import type { Backend, Saved } from './backend';
import { createWorld } from './world';

const SAVE_EVERY_MS = 2000;

/** Whether records have the build of fresh ones. Lists have to be there, anything else may be missing. */
function isLike(saved: unknown, fresh: unknown): boolean {
  if (fresh === undefined) return true;
  if (Array.isArray(fresh)) return Array.isArray(saved);
  if (typeof fresh !== 'object' || fresh === null) return typeof saved === typeof fresh;
  if (typeof saved !== 'object' || saved === null) return false;
  const parts = new Map(Object.entries(saved));
  return Object.entries(fresh).every(
    ([name, part]) => isLike(parts.get(name), part) || (!parts.has(name) && !Array.isArray(part)),
  );
}

const worlds = countries.map(country => [
  country,
  z
    .custom<Saved['cl']>(world => isLike(world, createWorld(country, new Date())), 'holds no such records')
    .optional(),
]);

const clock = z.object({
  now: z.iso
    .datetime()
    .transform(text => new Date(text))
    .nullable(),
  speed: z.number().positive(),
});

const savedRecords: z.ZodType<Saved> = z.strictObject({
  clock: clock.optional(),
  ...Object.fromEntries(worlds),
});

function read(file: string) {
  try {
    return savedRecords.parse(JSON.parse(readFileSync(file, 'utf8')));
  } catch (error) {
    const reason = error instanceof z.ZodError ? z.prettifyError(error) : error;
    throw new Error(`${file} can't be read: ${reason}\nMove it away to begin with the sample records.`);
  }
}

/** Starts with the records of a file, if it exists, and keeps it up to date. */
export function keepIn(file: string, backend: Backend) {
  if (existsSync(file)) backend.restore(read(file));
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
