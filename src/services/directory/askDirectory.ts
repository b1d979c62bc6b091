import { apiConstants } from '@constants/apiErrors';
import { loadLater } from '@platform/laterCode';
import { noLaterThan } from '@utils/noLaterThan';
import { persist } from '@utils/persist';
import type { ApiResponse } from '../http/response';

export type Pool = typeof import('./pool');

const loadPool = () => loadLater(() => import('./pool'));

/** Loads the library early. */
export const preloadPool = () => persist(loadPool);

/** The limit for any operation, in milliseconds. */
const TIMEOUT = 60_000;

/**
 * Runs an operation with the user directory's library, and returns the same kind of result as a backend call. The
 * library is only loaded here, because most starts of the app don't need it.
 */
export const attemptWithPool = async <Data>(
  operation: (pool: Pool) => Promise<Data>,
): Promise<ApiResponse<Data>> => {
  try {
    return { ok: true, data: await operation(await loadPool()) };
  } catch (error) {
    const { name, message } = error instanceof Error ? error : new Error(String(error));
    // After some wrong passwords, the directory refuses the right one as well for a while, under the same name.
    const isLocked = message === 'Password attempts exceeded';
    return { ok: false, problem: { code: isLocked ? apiConstants.LimitExceededException : name, message } };
  }
};

/** Runs an operation of the user directory. If it takes too long, it counts as a connection error. */
export const askDirectory = <Data>(operation: (pool: Pool) => Promise<Data>): Promise<ApiResponse<Data>> =>
  noLaterThan<ApiResponse<Data>>(TIMEOUT, attemptWithPool(operation), {
    ok: false,
    problem: { code: apiConstants.NetworkError, message: 'The user directory doesn’t answer.' },
  });
