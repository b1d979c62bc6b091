import { coreSettings, ordersSettings, settings } from '../../wire/settings';
import { open } from '../core/access';
import { type Area, changeable } from '../core/area';
import { endpoint } from '../core/endpoint';

export const settingsArea: Area = {
  endpoints: [
    endpoint({
      method: 'GET',
      path: '/core_settings',
      access: open,
      answer: ({ world }) => coreSettings.parse(world.settings),
    }),
    endpoint({
      method: 'GET',
      path: '/orders_settings',
      access: open,
      answer: ({ world }) => ordersSettings.parse(world.settings),
    }),
  ],
  changeables: [changeable('settings', settings, ({ world }) => world.settings)],
};
