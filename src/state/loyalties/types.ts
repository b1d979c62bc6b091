import { actionTypes } from '../core/actionTypes';

export const loyaltiesTypes = actionTypes('@@LOYALTIES', [], ['UPDATE_UNCONFIRMED_POINTS']);
