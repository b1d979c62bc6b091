import { getErrorMessage, getResponseError } from '@services/apiErrors';
import type { ApiResponse } from '@services/http/response';
import type { Dispatch, Thunk } from '../core/actions';
import type { RootState } from '../rootState';
import { dialogActions } from './actions';
import { getDialog } from './registry';

export const showFailure = (message: string): Thunk =>
  dialogActions.showDialog(getDialog('onFailure')(message));

/** The sentence that tells the customer why a call has failed. */
export const messageOf = (response: ApiResponse, state?: RootState) =>
  getErrorMessage(getResponseError(response), state?.cart.prices.items);

/** A fetch's `withPostFailure` that tells the customer about the failure. */
export const tellFailure = (dispatch: Dispatch, response: ApiResponse, state: RootState) =>
  dispatch(showFailure(messageOf(response, state)));
