import { refuseField } from './refusal';

const DEEPEST = 50;

/** Limits how deeply a body can be nested, because functions that walk through it would fail otherwise. */
const isWithin = (value: unknown, levels: number): boolean =>
  typeof value !== 'object' ||
  value === null ||
  (levels > 0 && Object.values(value).every(inner => isWithin(inner, levels - 1)));

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return refuseField('body: not JSON');
  }
}

/** The body by its type: a form as a record, a file as bytes, anything else as JSON. */
export async function readBody(request: Request): Promise<unknown> {
  if (request.method === 'GET' || request.method === 'HEAD') return undefined;
  const type = request.headers.get('content-type') ?? '';
  if (type.includes('form')) return Object.fromEntries(await request.formData());
  if (type.includes('octet')) return new Uint8Array(await request.arrayBuffer());
  const text = await request.text();
  if (text === '') return undefined;
  const body = parse(text);
  return isWithin(body, DEEPEST) ? body : refuseField(`body: nested deeper than ${DEEPEST} levels`);
}
