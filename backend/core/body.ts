import { refuseField } from './refusal';

/** The body by its type: a form as a record, a file as bytes, anything else as JSON. */
export async function readBody(request: Request): Promise<unknown> {
  if (request.method === 'GET' || request.method === 'HEAD') return undefined;
  const type = request.headers.get('content-type') ?? '';
  if (type.includes('form')) return Object.fromEntries(await request.formData());
  if (type.includes('octet')) return new Uint8Array(await request.arrayBuffer());
  const text = await request.text();
  if (text === '') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return refuseField('body: not JSON');
  }
}
