/** What a handler answers when it is more than a body with status 200. */
export class Reply {
  constructor(
    readonly status: number,
    readonly body?: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

export const noContent = new Reply(204);

/** `undefined` is an answer without a body. */
export const toReply = (answer: unknown) =>
  answer instanceof Reply ? answer : answer === undefined ? noContent : new Reply(200, answer);

/** Creates the response. Records contain pictures by their paths, which get the host that the sender has used. */
export function toResponse({ status, body, headers }: Reply, origin: string) {
  if (body === undefined) return new Response(null, { status, headers });
  const text = JSON.stringify(body).replaceAll('"/pictures/', `"${origin}/pictures/`);
  return new Response(text, {
    status,
    headers: { 'content-type': 'application/json; charset=utf-8', ...headers },
  });
}
