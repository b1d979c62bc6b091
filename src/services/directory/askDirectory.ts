import type { ApiResponse } from '../http/response';

export type Pool = typeof import('./pool');

/**
 * An operation of the user directory, answered as all other calls are. The sign-in library is loaded here,
 * since most starts of the app do without it.
 */
export const askDirectory = async <Data>(
  operation: (pool: Pool) => Promise<Data>,
): Promise<ApiResponse<Data>> => {
  try {
    return { ok: true, data: await operation(await import('./pool')) };
  } catch (error) {
    const { name, message } = error instanceof Error ? error : new Error(String(error));
    return { ok: false, problem: { code: name, message } };
  }
};
