import { getErrorMessage } from '@services/apiErrors';
import { unavailableInLine } from '@services/cart/availability';
import type { ApiError } from '@services/http/response';
import type { NewLine } from '@services/models/cart';
import { errorText } from '@translations/home/errorText';
import { reduceDuplicates } from '@utils/lists';
import type { Thunk } from '../core/actions';
import { showFailure } from '../dialog/failures';
import { catalogueOf, refreshCatalogue } from './catalogue';

const UNPROCESSABLE_ITEMS = 1011;

/** Tells the customer why the backend refuses these lines. Products that the loaded menu lacks are named. */
export const tellRefusedLines =
  (lines: readonly NewLine[], refusal: ApiError): Thunk =>
  (dispatch, getState) => {
    const gone = lines.flatMap(line => unavailableInLine(catalogueOf(getState()), line));
    const message =
      gone.length > 0
        ? errorText(UNPROCESSABLE_ITEMS, reduceDuplicates(gone).join(', '))
        : getErrorMessage(refusal, lines, getState().delivery.selectedStore);
    dispatch(showFailure(message));
  };

/**
 * Tells the customer why the backend refuses these lines. Usually a product has sold out since the menu was loaded, so
 * the menu is reloaded first.
 */
export const tellUnsold =
  (lines: readonly NewLine[], refusal: ApiError): Thunk<Promise<void>> =>
  async dispatch => {
    await dispatch(refreshCatalogue());
    dispatch(tellRefusedLines(lines, refusal));
  };
