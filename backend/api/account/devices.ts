/*
 * Remembers which customer uses which device token. A token has one entry at most, because adding
 * it first removes the entry that exists, whoever owns it.
 */
import { deviceToken, goneDeviceToken } from '../../../wire/users';
import { customer } from '../../core/access';
import type { Area } from '../../core/area';
import { endpoint } from '../../core/endpoint';

export const devicesArea: Area = {
  endpoints: [
    endpoint({
      method: 'PUT',
      path: '/users/add_device_token',
      access: customer,
      body: deviceToken,
      answer({ world: { people }, user, body: { device_token, device_type } }) {
        // A null token is accepted and changes nothing.
        if (device_token === null) return {};
        // Push messages go to the customer who has used the phone last.
        people.devices = people.devices.filter(device => device.device_token !== device_token);
        people.devices.push({ device_token, device_type, user_id: user.id });
        return {};
      },
    }),
    endpoint({
      method: 'PUT',
      path: '/users/delete_device_token',
      access: customer,
      body: goneDeviceToken,
      answer({ world: { people }, user, body }) {
        // An entry goes only if both its token and its owner match. If another customer has since
        // added the same token, that entry stays.
        people.devices = people.devices.filter(
          device => device.device_token !== body.device_token || device.user_id !== user.id,
        );
        return {};
      },
    }),
  ],
};
