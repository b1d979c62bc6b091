import type { Drawings } from '../svg';
import { account } from './account';
import { builder } from './builder';
import { cart } from './cart';
import { menu } from './menu';
import { payment } from './payment';
import { points } from './points';
import { shell } from './shell';

/** All drawings of the app, a file for each part of it. */
export const pictures: Drawings = {
  ...shell,
  ...account,
  ...menu,
  ...builder,
  ...cart,
  ...payment,
  ...points,
};
