import { actionTypes } from '../core/actionTypes';

export const pushNotificationsTypes = actionTypes(
  '@@PUSH_NOTIFICATIONS',
  ['UPDATE_TOKEN', 'DELETE_TOKEN'],
  ['REGISTER', 'NOTIFICATION_RECEIVED'],
);
