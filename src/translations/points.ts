/*
 * Puts a star before the shared text for a number of points.
 */
import { strings } from './app';

export const formatCrustoPoints = (points: number) => `★ ${strings.CRUSTO_POINTS_NUMBER(points)}`;
