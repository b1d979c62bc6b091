import type { Middleware } from 'redux';
import type { RootState } from '../rootState';
import type { Dispatch } from './actions';

export const thunkMiddleware: Middleware<unknown, RootState, Dispatch> =
  ({ dispatch, getState }) =>
  next =>
  action =>
    typeof action === 'function' ? action(dispatch, getState) : next(action);
