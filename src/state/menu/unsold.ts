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

/**
 * Tells why the backend refuses these lines. As a rule something has sold out since the menu was read: it is read again,
 * and what has gone from it is named.
 */
export const tellUnsold =
  (lines: readonly NewLine[], refusal: ApiError): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(refreshCatalogue());
    const gone = lines.flatMap(line => unavailableInLine(catalogueOf(getState()), line));
    const message =
      gone.length > 0
        ? errorText(UNPROCESSABLE_ITEMS, reduceDuplicates(gone).join(', '))
        : getErrorMessage(refusal, lines, getState().delivery.selectedStore);
    dispatch(showFailure(message));
  };
