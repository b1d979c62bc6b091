import type { Drawings } from '../svg';
import { shell } from './shell';

/** All drawings of the app, a file for each part of it. */
export const pictures: Drawings = {
  ...shell,
};
