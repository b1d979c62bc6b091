import type { Drawings } from '../svg';
import { account } from './account';
import { builder } from './builder';
import { cart } from './cart';
import { delivery } from './delivery';
import { dialogs } from './dialogs';
import { help } from './help';
import { menu } from './menu';
import { orders } from './orders';
import { payment } from './payment';
import { points } from './points';
import { shell } from './shell';

/** All drawings of the app, a file for each part of it. */
export const pictures: Drawings = {
  ...shell,
  ...account,
  ...delivery,
  ...menu,
  ...builder,
  ...cart,
  ...payment,
  ...points,
  ...orders,
  ...help,
  ...dialogs,
};
