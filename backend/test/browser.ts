/** A page in the browser: its address, its content, and the cookie that it has set. */
interface Page {
  url: string;
  html: string;
  cookie?: string;
}

const attribute = (tag: string, name: string) => new RegExp(`\\s${name}="([^"]*)"`).exec(tag)?.[1];

const plain = (text: string) =>
  text
    .replaceAll('&quot;', '"')
    .replaceAll('&#39;', "'")
    .replaceAll('&lt;', '<')
    .replaceAll('&gt;', '>')
    .replaceAll('&amp;', '&');

/** Follows redirects until a page is shown, or until `end` says that the app continues at an address. */
export async function open(
  url: string,
  end: (url: string) => boolean,
  form?: URLSearchParams,
  cookie = '',
): Promise<Page> {
  if (end(url)) return { url, html: '' };
  const response = await fetch(url, {
    method: form ? 'POST' : 'GET',
    headers: { cookie },
    body: form,
    redirect: 'manual',
  });
  const location = response.headers.get('location');
  if (location) return open(new URL(location, url).href, end);
  const html = await response.text();
  if (!response.ok) throw new Error(`${url}: ${response.status} ${html}`);
  return { url, html, cookie: response.headers.get('set-cookie')?.split(';')[0] };
}

/** Presses the button with this text. Without a text, it sends the first form, as some pages do by themselves. */
export function press({ url, html, cookie }: Page, end: (url: string) => boolean, text?: string) {
  const forms = html.match(/<form[\s\S]*?<\/form>/g) ?? [];
  const buttons = (form: string) => form.match(/<button[\s\S]*?<\/button>/g) ?? [];
  const isMeant = (button: string) => text !== undefined && button.includes(text);
  const form = forms.find(one => text === undefined || buttons(one).some(isMeant));
  if (!form) throw new Error(`No button "${text}" at ${url}`);
  const fields = [...(form.match(/<input[^>]*>/g) ?? []), ...buttons(form).filter(isMeant)];
  const sent = fields.flatMap(field => {
    const name = attribute(field, 'name');
    return name ? [[name, plain(attribute(field, 'value') ?? '')]] : [];
  });
  const [opening = ''] = form.split('>');
  const action = new URL(plain(attribute(opening, 'action') ?? url), url).href;
  return open(action, end, new URLSearchParams(sent), cookie);
}
