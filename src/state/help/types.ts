import { actionTypes } from '../core/actionTypes';

export const helpTypes = actionTypes('@@HELP', ['SEND_CONTACT_FORM']);
