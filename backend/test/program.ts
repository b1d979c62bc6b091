import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';

/** Starts the backend as `npm run backend` does, on free ports. `stop` ends it. */
export async function startProgram() {
  const port = 20_000 + (process.pid % 10_000) * 2;
  const program = spawn(process.execPath, ['--import', 'tsx', join(__dirname, '../main.ts')], {
    env: { ...process.env, BACKEND_PORT: String(port), WEB_PORT: String(port + 1) },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const ended = once(program, 'exit').then(([code]) => {
    throw new Error(`The backend ended with ${code}`);
  });
  await Promise.race([once(program.stdout, 'data'), ended]);
  return {
    origin: `http://localhost:${port}`,
    webOrigin: `http://localhost:${port + 1}`,
    async stop() {
      program.kill();
      await ended.catch(() => undefined);
    },
  };
}
