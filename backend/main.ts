import { serve } from '@hono/node-server';
import { Hono } from 'hono';
import { createBackend } from './server';

const port = Number(process.env.BACKEND_PORT ?? 4010);
const webPort = Number(process.env.WEB_PORT ?? port + 1);
const hostname = process.env.BACKEND_HOST ?? '127.0.0.1';

const { app, backend } = createBackend({ webPort });
const returns = new Hono().all('*', c => c.text('Vuelve a la app para seguir.'));

serve({ fetch: returns.fetch, port: webPort, hostname });
serve({ fetch: app.fetch, port, hostname }, () => {
  console.log(`Backend: http://localhost:${port}/control`);
});
setInterval(() => backend.tick(), 500);
