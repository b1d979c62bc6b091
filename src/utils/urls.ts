export interface Query {
  [key: string]: QueryValue | undefined;
}

/** A value of a query: a text, a list if the key is repeated, or a record if the key has brackets. */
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

/** The record has no prototype, because a link's keys come from outside and could change it. */
const emptyQuery = (): Query => Object.create(null);

const afterScheme = (address: string) => {
  const scheme = address.indexOf('://');
  return scheme < 0 ? address : address.slice(scheme + 3);
};

/** Reads the query of an address, without the fragment. */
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

/** Writes a query. Absent values are left out. */
export const writeQuery = (values: Readonly<Record<string, unknown>> = {}) =>
  Object.entries(values)
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');

/** Returns the host. If no "/" follows it, the rest of the address is included. */
export const getBaseUrl = (address: string) => afterScheme(address).split('/')[0] ?? '';

/** Returns the path's segments. */
export const getUrlPath = (address: string) =>
  afterScheme(address).split(/[?#]/, 1)[0]?.split('/').slice(1) ?? [];

export const getLastSlugUrl = (address: string) => address.slice(address.lastIndexOf('/') + 1);

export const getLastWordUrl = (address: string) => address.slice(address.lastIndexOf('-') + 1);
