import { apiConstants } from '@constants/apiErrors';
import { loadLater } from '@platform/laterCode';
import { noLaterThan } from '@utils/noLaterThan';
import type { ApiResponse } from '../http/response';

export type Pool = typeof import('./pool');

/** As long as for any other call, in milliseconds. */
const TIMEOUT = 60_000;

/**
 * Something that needs the user directory's library, answered as all other calls are. The library is loaded here, since
 * most starts of the app do without it.
 */
export const attemptWithPool = async <Data>(
  operation: (pool: Pool) => Promise<Data>,
): Promise<ApiResponse<Data>> => {
  try {
    return { ok: true, data: await operation(await loadLater(() => import('./pool'))) };
  } catch (error) {
    const { name, message } = error instanceof Error ? error : new Error(String(error));
    return { ok: false, problem: { code: name, message } };
  }
};

/** An operation of the user directory. One that is never answered counts as one without a connection. */
export const askDirectory = <Data>(operation: (pool: Pool) => Promise<Data>): Promise<ApiResponse<Data>> =>
  noLaterThan<ApiResponse<Data>>(TIMEOUT, attemptWithPool(operation), {
    ok: false,
    problem: { code: apiConstants.NetworkError, message: 'The user directory doesn’t answer.' },
  });
