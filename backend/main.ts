import { serve } from '@hono/node-server';
import { keepIn } from './core/savedFile';
import { returnPages } from './pages/returns';
import { createBackend } from './server';

const port = Number(process.env.BACKEND_PORT ?? 4010);
const webPort = Number(process.env.WEB_PORT ?? port + 1);
const hostname = process.env.BACKEND_HOST || '127.0.0.1';
const file = process.env.BACKEND_DATA;

const { app, backend } = createBackend({ webPort });

try {
  if (file) keepIn(file, backend);
} catch (error) {
  console.error(`BACKEND_DATA: ${error instanceof Error ? error.message : error}`);
  process.exit(1);
}

const giveUp = ({ message }: Error) => {
  console.error(`${message}. BACKEND_PORT chooses another port; the next one is used too.`);
  process.exit(1);
};

serve({ fetch: returnPages().fetch, port: webPort, hostname }).on('error', giveUp);
serve({ fetch: app.fetch, port, hostname }, () => {
  console.log(`The backend answers; its switches are at http://localhost:${port}/control`);
}).on('error', giveUp);
setInterval(() => backend.tick(), 500);
