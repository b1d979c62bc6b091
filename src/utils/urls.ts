export interface Query {
  [key: string]: QueryValue | undefined;
}

/** A text; a list where the key is repeated; a record where the key has brackets. */
export type QueryValue = string | Query | (string | Query)[];

const MAX_DEPTH = 5;

const decode = (text: string) => {
  const spaced = text.replace(/\+/g, ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
};

const isQuery = (value: QueryValue | undefined): value is Query =>
  typeof value === 'object' && !Array.isArray(value);

const put = (query: Query, [key = '', ...inner]: string[], value: string) => {
  const present = query[key];
  if (inner.length === 0) {
    query[key] = present === undefined ? value : [present, value].flat();
  } else if (inner[0] === '') {
    query[key] = [present ?? [], value].flat();
  } else {
    const nested = isQuery(present) ? present : emptyQuery();
    query[key] = nested;
    put(nested, inner, value);
  }
};

/** Links come from outside: without a prototype, no key can reach one. */
const emptyQuery = (): Query => Object.create(null);

const afterScheme = (address: string) => {
  const scheme = address.indexOf('://');
  return scheme < 0 ? address : address.slice(scheme + 3);
};

/** The address's query, without its fragment. */
export const getQueryParams = (address: string): Query => {
  const query = emptyQuery();
  const text = address.split('?')[1]?.split('#')[0] ?? '';
  for (const pair of text.split('&').filter(Boolean)) {
    const [key = '', ...value] = pair.split('=');
    const path = decode(key).split('[', MAX_DEPTH);
    put(
      query,
      path.map(part => part.replace(/\]$/, '')),
      decode(value.join('=')),
    );
  }
  return query;
};

/** Values as the text of a query, without those that are absent. */
export const writeQuery = (values: Readonly<Record<string, unknown>> = {}) =>
  Object.entries(values)
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');

/** The host; where no "/" follows it, with whatever does. */
export const getBaseUrl = (address: string) => afterScheme(address).split('/')[0] ?? '';

/** The segments after the host. */
export const getUrlPath = (address: string) =>
  afterScheme(address).split(/[?#]/, 1)[0]?.split('/').slice(1) ?? [];

export const getLastSlugUrl = (address: string) => address.slice(address.lastIndexOf('/') + 1);

export const getLastWordUrl = (address: string) => address.slice(address.lastIndexOf('-') + 1);
