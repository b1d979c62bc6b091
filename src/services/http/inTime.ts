import { noLaterThan } from '@utils/noLaterThan';
import type { ApiResponse } from './response';

/** How long the first screen waits for each thing that it shows, in milliseconds. */
export const START_PATIENCE = 8000;

/** The answer to a call, as long as somebody who has just opened the app waits for it. */
export const inTime = <Body>(answer: Promise<ApiResponse<Body>>): Promise<ApiResponse<Body>> =>
  noLaterThan<ApiResponse<Body>>(START_PATIENCE, answer, { ok: false, problem: 'TIMEOUT_ERROR' });
