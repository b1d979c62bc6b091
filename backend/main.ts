import { serve } from '@hono/node-server';
import { keepIn } from './core/savedFile';
import { returnPages } from './pages/returns';
import { createBackend } from './server';

const port = Number(process.env.BACKEND_PORT ?? 4010);
const webPort = Number(process.env.WEB_PORT ?? port + 1);
const hostname = process.env.BACKEND_HOST ?? '127.0.0.1';
const file = process.env.BACKEND_DATA;

const { app, backend } = createBackend({ webPort });
if (file) keepIn(file, backend);

serve({ fetch: returnPages().fetch, port: webPort, hostname });
serve({ fetch: app.fetch, port, hostname }, () => {
  console.log(`The backend answers; its switches are at http://localhost:${port}/control`);
});
setInterval(() => backend.tick(), 500);
