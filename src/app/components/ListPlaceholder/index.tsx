import { ErrorState } from '@components/ErrorState';
import { LoadFailure } from '@components/LoadFailure';
import type { SourceModel } from '@components/PictureView';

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
export const ListPlaceholder = ({ isEmpty, emptyPicture, emptyTitle, error, onRetry }: Props) => {
  const panel = isEmpty && { asset: emptyPicture, title: emptyTitle };
  return error ? (
    <LoadFailure {...panel} error={error} onRetry={onRetry} />
  ) : (
    <ErrorState {...panel} handleError={null} />
  );
};
