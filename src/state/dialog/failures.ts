import { getErrorMessage, getResponseError } from '@services/apiErrors';
import type { Failure } from '@services/http/response';
import type { Dispatch, Thunk } from '../core/actions';
import type { RootState } from '../rootState';
import { dialogActions } from './actions';
import { messageDialogs } from './entries/messages';

export const showFailure = (message: string): Thunk =>
  dialogActions.showDialog(messageDialogs.onFailure(message));

/** The sentence that tells the customer why a call has failed. */
export const messageOf = (response: Failure, state?: RootState) =>
  getErrorMessage(getResponseError(response), state?.cart.prices.items);

/** A fetch's `withPostFailure` that tells the customer about the failure. */
export const tellFailure = (dispatch: Dispatch, response: Failure, state: RootState) => {
  dispatch(showFailure(messageOf(response, state)));
};
