import { ErrorState, type ErrorStateProps } from '@components/ErrorState';
import { getErrorMessage, getResponseError } from '@services/apiErrors';
import type { Problem } from '@services/http/response';

interface Props extends Omit<ErrorStateProps, 'description' | 'handleError'> {
  /** The error from the store. */
  error: unknown;
  onRetry: () => unknown;
}

/** Tells the customer why loading has failed, with a button to try again. */
export const LoadFailure = ({ error, onRetry, ...panel }: Props) => (
  <ErrorState
    {...panel}
    description={getErrorMessage(getResponseError({ ok: false, problem: error as Problem }))}
    handleError={onRetry}
  />
);
