import { html, raw } from 'hono/html';

export { html };

const style = `
  :root { --green: #2d5d2a; --leaf: #e8f0e4; --ink: #1f2a1e; --soft: #5d6b5a; --red: #b3261e; }
  * { box-sizing: border-box; }
  body { margin: 0; background: #f6f5f0; color: var(--ink); font: 16px/1.5 system-ui, sans-serif; }
  header { background: var(--green); color: #fff; padding: 16px 20px; font-weight: 700; letter-spacing: .02em; }
  main { max-width: 480px; margin: 0 auto; padding: 20px; }
  main.wide { max-width: 1100px; }
  h1 { font-size: 22px; line-height: 1.25; margin: 4px 0 12px; }
  h2 { font-size: 17px; margin: 0 0 10px; }
  p { margin: 0 0 12px; }
  .card { background: #fff; border-radius: 16px; padding: 20px; margin-bottom: 16px; box-shadow: 0 1px 4px #0002; }
  .amount { font-size: 32px; font-weight: 700; }
  .soft { color: var(--soft); font-size: 14px; }
  label { display: block; margin: 0 0 12px; font-size: 14px; color: var(--soft); }
  input, select, textarea { width: 100%; margin-top: 4px; padding: 11px 12px; border: 1px solid #b9c2b5; border-radius: 10px;
    background: #fff; color: var(--ink); font: inherit; }
  button, a.button { display: block; width: 100%; margin: 0 0 10px; padding: 13px 16px; border: 2px solid var(--green);
    border-radius: 999px; background: var(--green); color: #fff; font: inherit; font-weight: 600; text-align: center;
    text-decoration: none; cursor: pointer; }
  button.second, a.second { background: #fff; color: var(--green); }
  button.danger { background: #fff; border-color: var(--red); color: var(--red); }
  button.row { display: flex; flex-direction: column; align-items: flex-start; border: 0; border-radius: 10px;
    background: none; color: var(--ink); padding: 10px 8px; margin: 0; }
  button.row:hover { background: var(--leaf); }
  :focus-visible { outline: 3px solid #e0a100; outline-offset: 2px; }
`;

type Html = ReturnType<typeof html>;

interface Layout {
  title: string;
  content: Html;
  /** The language of the texts. */
  lang?: 'es' | 'pt' | 'en';
  /** The name in the bar at the top. */
  brand?: string;
  wide?: boolean;
}

/** Every page of this backend; `html` escapes what is put into its template. */
export const layout = ({ title, content, lang = 'es', brand = 'Crustova', wide = false }: Layout) =>
  html`<!doctype html>
<html lang="${lang}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<link rel="icon" href="data:,">
<style>${raw(style)}</style>
</head>
<body>
<header>${brand}</header>
<main class="${wide ? 'wide' : ''}">${content}</main>
</body>
</html>`;

/** A page as the answer of a service; `page({...})` does it by itself. */
export const showPage = async (content: Html, headers: Record<string, string> = {}) =>
  new Response(String(await content), {
    headers: { 'content-type': 'text/html; charset=utf-8', ...headers },
  });
