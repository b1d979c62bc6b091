/** Builds and serves the browser's app as customers get it. */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

export const buildPage = (folder: string, keys: NodeJS.ProcessEnv = {}) => {
  const run = (...command: string[]) => {
    const env = { ...process.env, ...keys };
    const { status } = spawnSync('npx', command, { stdio: ['ignore', 'ignore', 'inherit'], env });
    if (status !== 0) process.exit(1);
  };
  run('expo', 'export', '--platform', 'web', '--output-dir', folder);
  run('tsx', 'scripts/finishPage.ts', `${folder}/index.html`);
};

/** Serves the built app. Every address that isn't a file's opens the app. */
export const servePage = (folder: string, port: number) => {
  const packed = new Map<string, Buffer>();
  return createServer((request, response) => {
    // File names never contain escaped characters, and an escaped slash could lead out of the folder.
    const wanted = join(folder, new URL(`http://localhost${request.url}`).pathname);
    const file = existsSync(wanted) && statSync(wanted).isFile() ? wanted : join(folder, 'index.html');
    const content = packed.get(file) ?? gzipSync(readFileSync(file));
    packed.set(file, content);
    response.setHeader('Content-Type', types[extname(file)] ?? 'application/octet-stream');
    response.setHeader('Content-Encoding', 'gzip');
    response.end(content);
  }).listen(port, 'localhost');
};
