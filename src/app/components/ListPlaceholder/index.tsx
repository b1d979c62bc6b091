import { ErrorState } from '@components/ErrorState';
import { LoadFailure } from '@components/LoadFailure';
import type { SourceModel } from '@components/PictureView';

interface Props {
  /** Whether the list is empty. */
  isEmpty: boolean;
  emptyPicture: SourceModel;
  emptyTitle: string;
  /** The error, if loading has failed. */
  error: unknown;
  onRetry: () => unknown;
}

/** The message in place of a customer's list that is empty or couldn't be loaded. */
export const ListPlaceholder = ({ isEmpty, emptyPicture, emptyTitle, error, onRetry }: Props) => {
  const panel = isEmpty && { asset: emptyPicture, title: emptyTitle };
  return error ? (
    <LoadFailure {...panel} error={error} onRetry={onRetry} />
  ) : (
    <ErrorState {...panel} handleError={null} />
  );
};
