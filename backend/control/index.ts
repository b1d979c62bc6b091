import { Hono } from 'hono';
import type { Backend } from '../core/backend';

/** Switches for whoever runs or tests the app. */
export function control(backend: Backend) {
  const app = new Hono();
  app.post('/reset', c => {
    backend.reset();
    return c.json({});
  });
  return app;
}
