import { ErrorState } from '@components/ErrorState';
import type { SourceModel } from '@components/PictureView';
import { getErrorMessage, getResponseError } from '@services/apiErrors';
import type { Problem } from '@services/http/response';

interface Props {
  /** Nothing of the list is there, or has been before it failed to load. */
  isEmpty: boolean;
  emptyPicture: SourceModel;
  emptyTitle: string;
  /** What went wrong with loading it. */
  error: unknown;
  onRetry: () => unknown;
}

/** Stands in place of a customer's list that is empty or couldn't be loaded. */
export const ListPlaceholder = ({ isEmpty, emptyPicture, emptyTitle, error, onRetry }: Props) => (
  <ErrorState
    {...(isEmpty && { asset: emptyPicture, title: emptyTitle })}
    description={
      error ? getErrorMessage(getResponseError({ ok: false, problem: error as Problem })) : undefined
    }
    handleError={error ? onRetry : null}
  />
);
