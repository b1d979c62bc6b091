import { getCookie, setCookie } from 'hono/cookie';
import { createMiddleware } from 'hono/factory';

const VISIT = 'visit';

/**
 * Protects the gateways' pages as banks do, so that nothing works here that fails at a real one. No frame shows them,
 * the window that opened them can't follow or close them, and the form at the end needs the cookie of its page.
 */
export const guardVisits = createMiddleware(async (c, next) => {
  if (c.req.path.endsWith('/end') && !getCookie(c, VISIT)) return c.text('The visit has no cookie', 403);
  await next();
  c.header('X-Frame-Options', 'DENY');
  c.header('Cross-Origin-Opener-Policy', 'same-origin');
  setCookie(c, VISIT, 'begun', { path: '/gateway', httpOnly: true, sameSite: 'Lax' });
});
