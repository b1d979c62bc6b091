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

/** Pictures are kept by their path; whoever asks reaches them at the host that it asked. */
export function toResponse({ status, body, headers }: Reply, origin: string) {
  if (body === undefined) return new Response(null, { status, headers });
  const text = JSON.stringify(body).replaceAll('"/pictures/', `"${origin}/pictures/`);
  return new Response(text, {
    status,
    headers: { 'content-type': 'application/json; charset=utf-8', ...headers },
  });
}
