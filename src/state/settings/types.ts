import { actionTypes } from '../core/actionTypes';

export const settingsTypes = actionTypes(
  '@@SETTINGS',
  ['GET_SETTINGS', 'GET_ORDER_SETTINGS'],
  ['SET_REMOTE_CONFIG_VALUES', 'SET_LOCAL_SETTINGS'],
);
