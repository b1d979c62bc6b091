import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';

/** The backend as `npm run backend` starts it; `stop` ends it. */
export async function startProgram(port: number) {
  const program = spawn(process.execPath, ['--import', 'tsx', join(__dirname, '../main.ts')], {
    env: { ...process.env, BACKEND_PORT: String(port), WEB_PORT: String(port + 1) },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await once(program.stdout, 'data');
  return {
    origin: `http://localhost:${port}`,
    webOrigin: `http://localhost:${port + 1}`,
    async stop() {
      program.kill();
      await once(program, 'exit');
    },
  };
}
