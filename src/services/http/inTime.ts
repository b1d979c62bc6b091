import { noLaterThan } from '@utils/noLaterThan';
import type { ApiResponse } from './response';

/** How long the first screen waits for each of its parts, in milliseconds. */
export const START_PATIENCE = 8000;

/** Limits the time of a call whose result the app's first screen shows. */
export const inTime = <Body>(answer: Promise<ApiResponse<Body>>): Promise<ApiResponse<Body>> =>
  noLaterThan<ApiResponse<Body>>(START_PATIENCE, answer, { ok: false, problem: 'TIMEOUT_ERROR' });
