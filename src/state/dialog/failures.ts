import { getErrorMessage, getResponseError } from '@services/apiErrors';
import type { ApiResponse, Failure } from '@services/http/response';
import type { Thunk } from '../core/actions';
import type { RootState } from '../rootState';
import { dialogActions } from './actions';
import { messageDialogs } from './entries/messages';

export const showFailure = (message: string): Thunk =>
  dialogActions.showDialog(messageDialogs.onFailure(message));

/** Returns the sentence that tells the customer why a call failed. */
export const messageOf = (response: Failure, state?: RootState) =>
  getErrorMessage(getResponseError(response), state?.cart.prices.items);

/** Tells the customer why a call failed. If it didn't fail, nothing happens. */
export const tellFailure =
  (answer: ApiResponse | null): Thunk =>
  (dispatch, getState) => {
    if (answer?.ok === false) dispatch(showFailure(messageOf(answer, getState())));
  };
